/*
 * Draws a ring with a coloured quarter and lets Turning rotate the two together. The radius of 25
 * in a view box of 52 leaves room for the stroke at the rim.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Circle, Path, Svg } from 'react-native-svg';
import { ratioBox } from '../theme/ratioBox';
import { atoms, palette } from '../theme/theme';
import { Turning } from './Turning';

interface Props {
  /**
   * Of the quarter only; the ring keeps its gray.
   */
  color?: string;
  accessibilityLabel?: string;
  /**
   * Goes to the outer box, so it can't disturb the rotation on the inner one.
   */
  style?: StyleProp<ViewStyle>;
}

/** A thin ring with a quarter that runs round. */
export const TLActivityIndicator = ({
  color = palette.secondary,
  accessibilityLabel = 'loadingIndicator',
  style,
}: Props) => (
  <View style={ratioBox(1, style, 60)}>
    <Turning
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={accessibilityLabel}
      style={atoms.flx_i}
    >
      <Svg width="100%" height="100%" viewBox="0 0 52 52" fill="none">
        <Circle cx={26} cy={26} r={25} stroke={palette.strokeGray} />
        <Path d="M51 26a25 25 0 0 1-25 25" stroke={color} strokeLinecap="round" />
      </Svg>
    </Turning>
  </View>
);
