/*
 * Two small line drawings, a passport and a licence, that share one pen style and take no props.
 */
import { Circle, Ellipse, Path, Rect, Svg } from 'react-native-svg';
import { palette } from '../../ui/theme/theme';

/**
 * Spread before a shape's own props, so a `fill` given after it replaces `none`. `as const` keeps
 * `round` a literal type instead of a plain string, as the SVG prop expects.
 */
const outline = {
  fill: 'none',
  stroke: palette.black,
  strokeWidth: 2,
  strokeLinecap: 'round',
} as const;

export const PassportPicture = () => (
  <Svg width={48} height={48} viewBox="0 0 48 48">
    <Rect {...outline} x={9} y={3} width={30} height={42} rx={4} fill={palette.primary} />
    <Circle {...outline} cx={24} cy={20} r={9} />
    <Ellipse {...outline} cx={24} cy={20} rx={3.5} ry={9} />
    <Path {...outline} d="M15 20h18M17 37h14" />
  </Svg>
);

export const LicencePicture = () => (
  <Svg width={48} height={48} viewBox="0 0 48 48">
    <Rect {...outline} x={2} y={9} width={44} height={30} rx={4} fill={palette.primary} />
    <Circle {...outline} cx={15} cy={20} r={4} />
    <Path {...outline} d="M8 33a7 6 0 0 1 14 0M28 19h12M28 25h12M28 31h7" />
  </Svg>
);
