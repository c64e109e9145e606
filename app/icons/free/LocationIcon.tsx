/*
 * Draws a filled map pin over the outline of a ground plate. The plate's path is left open, so it
 * has no top edge behind the pin. The even-odd rule keeps the small circle in the pin empty.
 */
import { Path } from 'react-native-svg';
import { palette } from '../../ui/theme/theme';
import { BoxedIcon } from '../BoxedIcon';
import type { IconProps } from '../IconProps';

export const LocationIcon = ({ color = palette.black, size, style, testID }: IconProps) => (
  <BoxedIcon size={size} style={style} testID={testID}>
    <Path
      d="M4.5 15.5h-.3a1 1 0 0 0-1 .75l-1 3.85a1.5 1.5 0 0 0 1.45 1.9h16.7a1.5 1.5 0 0 0 1.45-1.9l-1-3.85a1 1 0 0 0-1-.75h-.3"
      fill="none"
      stroke={color}
      strokeWidth="2"
      strokeLinecap="round"
    />
    <Path
      d="M12 18.5c-2-1.6-7-6-7-10.5a7 7 0 0 1 14 0c0 4.5-5 8.9-7 10.5zM9.75 8a2.25 2.25 0 1 0 4.5 0a2.25 2.25 0 1 0-4.5 0"
      fill={color}
      fillRule="evenodd"
    />
  </BoxedIcon>
);
