/*
 * Draws a padlock from a stroked shackle and a filled body, both in the same colour. The keyhole
 * is a second outline within the body, kept empty by the even-odd rule.
 */
import { Path } from 'react-native-svg';
import { palette } from '../../ui/theme/theme';
import { BoxedIcon } from '../BoxedIcon';
import type { IconProps } from '../IconProps';

export const LockIcon = ({ color = palette.black, size, style, testID }: IconProps) => (
  <BoxedIcon size={size} style={style} testID={testID}>
    <Path d="M7 11V7a5 5 0 0 1 10 0v4" fill="none" stroke={color} strokeWidth="2" />
    <Path
      d="M5 10h14a2 2 0 0 1 2 2v9a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2v-9a2 2 0 0 1 2-2zM11 15v3a1 1 0 0 0 2 0v-3a1 1 0 0 0-2 0"
      fill={color}
      fillRule="evenodd"
    />
  </BoxedIcon>
);
