/*
 * Paints the drawing from back to front, so later shapes cover earlier ones: the badge with its
 * tick has to follow the receipt. The view box matches the drawn size, so a path unit is one
 * layout unit. The receipt's torn edge is eight strokes of 6.5, which add up to its width of 52;
 * changing one means changing the other.
 */
import { Circle, Ellipse, Path, Rect, Svg } from 'react-native-svg';
import { palette } from '../../../ui/theme/theme';

/**
 * Picked once when the module loads, not at each drawing.
 */
const { black, white, primary, primaryDark, secondary, accessory2, accessory3, gray80 } = palette;

/** A receipt with nothing left to pay. */
export const AllPaidUpIllustration = () => (
  <Svg width={150} height={120} viewBox="0 0 150 120" fill="none">
    <Ellipse cx={75} cy={62} rx={68} ry={50} fill={accessory3} />
    <Ellipse cx={75} cy={111} rx={40} ry={4} fill={gray80} />
    <Path
      d="M46 14h52v94l-6.500-6-6.500 6-6.500-6-6.500 6-6.500-6-6.500 6-6.500-6-6.500 6z"
      fill={white}
      stroke={black}
      strokeWidth={2}
      strokeLinejoin="round"
    />
    <Rect x={54} y={23} width={20} height={6} rx={3} fill={secondary} />
    <Path
      d="M56 40h20M56 52h14M56 64h18M56 76h12M84 40h5M84 52h5"
      stroke={gray80}
      strokeWidth={3}
      strokeLinecap="round"
    />
    <Circle cx={99} cy={78} r={20} fill={primary} stroke={black} strokeWidth={2} />
    <Path
      d="M90 79l6.500 6.500L109 72"
      stroke={black}
      strokeWidth={4}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
    <Path
      d="M26 36l5 5M31 36l-5 5M118 26v8M114 30h8"
      stroke={secondary}
      strokeWidth={2.5}
      strokeLinecap="round"
    />
    <Circle cx={30} cy={74} r={3} fill={accessory2} />
    <Circle cx={125} cy={52} r={3} fill={primaryDark} />
  </Svg>
);
