import { Ellipse, Path, Rect, Svg } from 'react-native-svg';
import { palette } from '../../../ui/theme/theme';

const { black, white, primary, primaryDark, secondary, accessory3, gray80 } = palette;

/** A shopping bag, with a receipt on which nothing stands yet. */
export const OrdersEmptyIllustration = () => (
  <Svg width={150} height={120} viewBox="0 0 150 120" fill="none">
    <Ellipse cx={75} cy={62} rx={68} ry={50} fill={accessory3} />
    <Ellipse cx={77} cy={111} rx={46} ry={4} fill={gray80} />
    <Path
      d="M84 18l27 6-11 51-27-6z"
      fill={white}
      stroke={black}
      strokeWidth={2}
      strokeLinejoin="round"
    />
    <Path
      d="M89 28l15 3.300M87.500 35l15 3.300"
      stroke={gray80}
      strokeWidth={3}
      strokeLinecap="round"
    />
    <Path
      d="M44 46h62l6 58a6 6 0 0 1-6 6H44a6 6 0 0 1-6-6z"
      fill={primary}
      stroke={black}
      strokeWidth={2}
      strokeLinejoin="round"
    />
    <Path d="M38.800 97h72.400l.8 7a6 6 0 0 1-6 6H44a6 6 0 0 1-6-6z" fill={primaryDark} />
    <Path d="M60 58V41a15 15 0 0 1 30 0v17" stroke={black} strokeWidth={3} strokeLinecap="round" />
    <Rect x={57} y={56} width={6} height={6} rx={3} fill={black} />
    <Rect x={87} y={56} width={6} height={6} rx={3} fill={black} />
    <Path d="M66 80q9 8 18 0" stroke={secondary} strokeWidth={3} strokeLinecap="round" />
  </Svg>
);
