/*
 * Draws a solid triangle pointing down. The stroke has the colour of the fill and is there to
 * round the corners.
 */
import { Path } from 'react-native-svg';
import { palette } from '../../ui/theme/theme';
import { BoxedIcon } from '../BoxedIcon';
import type { IconProps } from '../IconProps';

export const ChevronIconFilled = ({ color = palette.black, size, style, testID }: IconProps) => (
  <BoxedIcon size={size} style={style} testID={testID}>
    <Path d="M6 9.5h12l-6 6z" fill={color} stroke={color} strokeWidth="2" strokeLinejoin="round" />
  </BoxedIcon>
);
