/*
 * Draws a fixed map in a space of 300 by 200 units: blocks first, then the roads, the consumer's
 * spot and the pins, since later shapes cover earlier ones. It scales evenly to its parent, so a
 * parent with an aspect ratio of 1.5 is filled exactly.
 */
import { Circle, Ellipse, G, Path, Rect, Svg } from 'react-native-svg';
import { palette } from '../../ui/theme/theme';

const { black, white, primary, primaryDark, secondary, accessory1, accessory3 } = palette;

/**
 * The tip of the pin is its origin, so `x` and `y` name the point it stands on, and scaling leaves
 * that point in place. The head reaches 53 units up: at y 76 and scale 1.1 its top is at about
 * 17.7, still inside the map.
 */
const Pin = ({ x, y, scale }: { x: number; y: number; scale: number }) => (
  <G transform={`translate(${x} ${y}) scale(${scale})`}>
    <Ellipse rx={11} ry={3} fill={black} opacity={0.15} />
    <Path d="M0 0C-7-10-19-21-19-34a19 19 0 0 1 38 0C19-21 7-10 0 0z" fill={black} />
    <Path d="M-8-38h16l1.500 14h-19z" fill={primary} />
    <Path d="M-4-36v-5a4 4 0 0 1 8 0v5" stroke={primary} strokeWidth={2} />
  </G>
);

/** Shops on a map, round the place where the consumer stands. */
export const LocationPicture = () => (
  <Svg width="100%" height="100%" viewBox="0 0 300 200" fill="none">
    <Rect width={300} height={200} rx={20} fill={accessory3} />
    <Rect x={16} y={128} width={66} height={56} rx={10} fill={primary} />
    <Rect x={214} y={16} width={70} height={44} rx={10} fill={accessory1} />
    <Circle cx={38} cy={150} r={7} fill={primaryDark} />
    <Circle cx={60} cy={166} r={7} fill={primaryDark} />
    <Path
      d="M0 112l300-34M104 0l-6 200M196 0l14 200M100 160l200-8M0 48l102-8"
      stroke={white}
      strokeWidth={11}
    />
    <Circle cx={152} cy={132} r={30} fill={secondary} opacity={0.15} />
    <Circle cx={152} cy={132} r={9} fill={secondary} stroke={white} strokeWidth={3} />
    <Pin x={56} y={92} scale={0.85} />
    <Pin x={150} y={76} scale={1.1} />
    <Pin x={252} y={136} scale={0.85} />
  </Svg>
);
