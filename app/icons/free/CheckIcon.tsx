/*
 * Draws a tick on a filled disc. The disc comes first so that the tick lies on top, and the two
 * colours are set separately, black and white by default.
 */
import { Circle, Path } from 'react-native-svg';
import { palette } from '../../ui/theme/theme';
import { BoxedIcon } from '../BoxedIcon';
import type { IconProps } from '../IconProps';

export const CheckIcon = ({
  color = palette.black,
  checkColor = palette.white,
  size,
  style,
  testID,
}: IconProps) => (
  <BoxedIcon size={size} style={style} testID={testID}>
    <Circle cx="12" cy="12" r="11" fill={color} />
    <Path
      d="M7 12.5l3.5 3.5 6.5-7.5"
      fill="none"
      stroke={checkColor}
      strokeWidth="2"
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </BoxedIcon>
);
