/*
 * Draws the filled and the outlined heart, each in a current and a classic form. The two exports
 * choose just the colours; `GrowingHeart` picks the shape by `iconV2` and wraps it in the
 * animation.
 */
import { Easing } from 'react-native';
import Svg, { Path, type PathProps } from 'react-native-svg';
import { GrowIn } from '../../platform/GrowIn';
import { palette } from '../../ui/theme/theme';

interface Props {
  iconV2?: boolean;
}

export const FavoritesIconFilledAnimated = ({ iconV2 }: Props) => (
  <GrowingHeart
    iconV2={iconV2}
    fill={palette.accessory5}
    stroke={iconV2 ? palette.white : palette.accessory5}
  />
);

export const FavoritesIconOutlinedAnimated = ({ iconV2 }: Props) =>
  iconV2 ? (
    <GrowingHeart iconV2 fill={palette.black} fillOpacity={0.4} stroke={palette.white} />
  ) : (
    <GrowingHeart fill={palette.white} stroke={palette.accessory5} />
  );

const current = {
  side: 24,
  viewBox: '0 0 24 24',
  strokeWidth: 1.6,
  d: 'M12 21C7 17.2 2 13.6 2 8.8A5.3 5.3 0 0 1 12 6.3a5.3 5.3 0 0 1 10 2.5c0 4.8-5 8.4-10 12.2z',
};
const classic = {
  side: 18,
  viewBox: '0 0 16 16',
  strokeWidth: 1,
  d: 'M8 14C4.7 11.5 1.3 9.1 1.3 5.9A3.55 3.55 0 0 1 8 4.2a3.55 3.55 0 0 1 6.7 1.7c0 3.2-3.4 5.6-6.7 8.1z',
};

const elastic = Easing.elastic(1);

/** Grows from nothing, once. By its scale, so that a grid full of hearts needs no layout for it. */
function GrowingHeart({ iconV2, ...colours }: Props & PathProps) {
  // Size and view box go to the `Svg`, and what is left, the line's width and its path, goes to
  // the `Path`.
  const { side, viewBox, ...outline } = iconV2 ? current : classic;
  return (
    <GrowIn duration={300} easing={elastic}>
      <Svg width={side} height={side} viewBox={viewBox}>
        <Path {...outline} {...colours} strokeLinejoin="round" />
      </Svg>
    </GrowIn>
  );
}
