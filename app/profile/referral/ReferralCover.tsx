/*
 * Draws the picture above the referral text from plain shapes. Later shapes cover earlier ones, so
 * the order counts: background and dots first, then the friends, then the box with its lid, ribbon
 * and bow. The outer view has the same proportions as the viewBox, 390 to 200, so the drawing
 * fills any width without gaps. It is hidden from screen readers.
 */
import { View } from 'react-native';
import { Circle, Path, Rect, Svg } from 'react-native-svg';
import { palette } from '../../ui/theme/theme';

/**
 * Each row holds centre x, centre y, radius and colour, in viewBox units. The x is also the React
 * key, so no two dots may share one. `as const` keeps the rows as tuples; otherwise each value
 * would be typed as number or string.
 */
const confetti = [
  [48, 40, 5, palette.accessory2],
  [150, 28, 4, palette.secondary],
  [238, 36, 6, palette.primaryDark],
  [344, 52, 4, palette.accessory2],
  [26, 128, 4, palette.secondary],
  [366, 134, 5, palette.primaryDark],
] as const;

/** Two friends with a present between them. */
export const ReferralCover = () => (
  <View aria-hidden style={{ aspectRatio: 390 / 200 }}>
    <Svg width="100%" height="100%" viewBox="0 0 390 200">
      <Rect width={390} height={200} fill={palette.accessory3} />
      {confetti.map(([cx, cy, r, fill]) => (
        <Circle key={cx} cx={cx} cy={cy} r={r} fill={fill} />
      ))}
      <Friend x={96} colour={palette.accessory4} />
      <Friend x={294} colour={palette.secondary} />
      <Rect x={160} y={106} width={70} height={58} rx={6} fill={palette.primaryDark} />
      <Rect x={154} y={92} width={82} height={20} rx={5} fill={palette.mossGem} />
      <Rect x={189} y={92} width={12} height={72} fill={palette.accessory2} />
      <Path
        d="M195 91c-8-24-32-20-24-6 3 5 14 6 24 6zM195 91c8-24 32-20 24-6-3 5-14 6-24 6z"
        fill="none"
        stroke={palette.accessory2}
        strokeWidth={6}
        strokeLinejoin="round"
      />
    </Svg>
  </View>
);

/**
 * `x` is the middle of the figure and the body reaches 48 to either side: 48 to 144 for the left
 * friend, 246 to 342 for the right one. The present takes up 154 to 236, so it touches neither.
 */
const Friend = ({ x, colour }: { x: number; colour: string }) => (
  <>
    <Path d={`M${x - 48} 200v-26a48 48 0 0 1 96 0v26z`} fill={colour} />
    <Circle cx={x} cy={90} r={29} fill={palette.white} stroke={colour} strokeWidth={4} />
    <Path
      d={`M${x - 10} 84v2M${x + 10} 84v2M${x - 11} 98q11 11 22 0`}
      fill="none"
      stroke={colour}
      strokeWidth={4}
      strokeLinecap="round"
    />
  </>
);
