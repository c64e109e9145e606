/*
 * Draws three dots in a row. Their centres are 8 units apart and the radius is 2, which leaves
 * gaps of 4 units.
 */
import { Circle } from 'react-native-svg';
import { palette } from '../../ui/theme/theme';
import { BoxedIcon } from '../BoxedIcon';
import type { IconProps } from '../IconProps';

export const ThreeDotsHorizontalIcon = ({
  color = palette.black,
  size,
  style,
  testID,
}: IconProps) => (
  <BoxedIcon size={size} style={style} testID={testID}>
    <Circle cx="4" cy="12" r="2" fill={color} />
    <Circle cx="12" cy="12" r="2" fill={color} />
    <Circle cx="20" cy="12" r="2" fill={color} />
  </BoxedIcon>
);
