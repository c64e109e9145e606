/*
 * Draws a gift box in two parts: the loops of the bow are stroked, the lid and the box are filled.
 * The filled pieces stop at 11 and start again at 13, and that gap shows as the ribbon.
 */
import { Path } from 'react-native-svg';
import { palette } from '../../ui/theme/theme';
import { BoxedIcon } from '../BoxedIcon';
import type { IconProps } from '../IconProps';

export const GiftboxIcon = ({ color = palette.black, size, style, testID }: IconProps) => (
  <BoxedIcon size={size} style={style} testID={testID}>
    <Path
      d="M12 7H7.5a2.5 2.5 0 0 1 0-5C10.5 2 12 4.5 12 7zM12 7h4.5a2.5 2.5 0 0 0 0-5C13.5 2 12 4.5 12 7z"
      fill="none"
      stroke={color}
      strokeWidth="2"
      strokeLinejoin="round"
    />
    <Path
      d="M3 7h8v5H2V8a1 1 0 0 1 1-1zM21 7h-8v5h9V8a1 1 0 0 0-1-1zM3.5 14H11v9H5.5a2 2 0 0 1-2-2zM20.5 14H13v9h5.5a2 2 0 0 0 2-2z"
      fill={color}
    />
  </BoxedIcon>
);
