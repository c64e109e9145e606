/*
 * Draws an arrow on a rounded tile, both scaled together from a square of 32 units. The tile is
 * painted first so that the arrow lies over it. RoundedLeftArrowIcon reuses this drawing turned
 * round.
 */
import { Path, Rect } from 'react-native-svg';
import { palette } from '../../ui/theme/theme';
import { BoxedIcon } from '../BoxedIcon';
import type { IconProps } from '../IconProps';

export const RoundedRightArrowIcon = ({
  lineColor = palette.black,
  backgroundColor = palette.deprecated_secondary,
  size = 32,
  style,
  testID,
}: IconProps) => (
  <BoxedIcon viewBox="0 0 32 32" size={size} style={style} testID={testID}>
    <Rect width="32" height="32" rx="12" fill={backgroundColor} />
    <Path
      d="M8 16h16M18.5 10.5L24 16l-5.5 5.5"
      fill="none"
      stroke={lineColor}
      strokeWidth="1.5"
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </BoxedIcon>
);
