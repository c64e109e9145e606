/*
 * Draws a filled triangle as an SVG path, pointing down unless told otherwise.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { Path, Svg } from 'react-native-svg';
import { palette } from '../theme/theme';

interface Props {
  color?: string;
  height?: number;
  /** Half of its base. */
  width?: number;
  /**
   * Picks another path rather than rotating. With the default sizes, down runs (0,0), (24,0),
   * (12,6) and up runs (0,6), (12,0), (24,6).
   */
  pointUp?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The pointer of a tip. */
export const TooltipTriangle = ({
  color = palette.primary,
  height = 6,
  width = 12,
  pointUp = false,
  style,
}: Props) => (
  <Svg width={2 * width} height={height} style={style}>
    <Path
      fill={color}
      d={
        pointUp
          ? `M0 ${height}L${width} 0 ${2 * width} ${height}`
          : `M0 0H${2 * width}L${width} ${height}`
      }
    />
  </Svg>
);
