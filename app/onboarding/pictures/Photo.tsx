/*
 * Draws one of the `photos` as a picture: ground, floor, shadow, and on top the outlines of its
 * goods. The goods' square of 100 is moved down by 16, so its lower edge lies at 116, the middle
 * of the shadow.
 */
import { Fragment } from 'react';
import { Ellipse, G, Path, Rect, Svg } from 'react-native-svg';
import { atoms, palette } from '../../ui/theme/theme';
import { goods } from './goods';
import { type PhotoName, photos } from './photos';

/** Fills its box; what does not fit is cut off. */
export function Photo({ name }: { name: PhotoName }) {
  const { good, color, ground } = photos[name];
  return (
    <Svg
      width="100%"
      height="100%"
      viewBox="0 0 180 140"
      preserveAspectRatio="xMidYMid slice"
      style={atoms.absolute_fill}
    >
      <Rect width={180} height={140} fill={ground} />
      <Rect y={96} width={180} height={44} fill={color} opacity={0.15} />
      <Ellipse cx={80} cy={116} rx={58} ry={5} opacity={0.15} />
      <G transform="translate(30 16)">
        {goods[good].map(([outline, tone, width]) => {
          // With a width the outline becomes a line, without one it is filled.
          const draw = (ink: string, opacity = 1) => (
            <Path
              d={outline}
              opacity={opacity}
              fill={width ? 'none' : ink}
              stroke={width ? ink : 'none'}
              strokeWidth={width}
              strokeLinecap="round"
            />
          );
          // A dark part is painted twice: in the photo's colour, then with black at 0.3 over it,
          // so it follows any colour.
          return (
            <Fragment key={outline}>
              {draw(tone === 'light' ? palette.white : color)}
              {tone === 'dark' && draw(palette.black, 0.3)}
            </Fragment>
          );
        })}
      </G>
    </Svg>
  );
}
