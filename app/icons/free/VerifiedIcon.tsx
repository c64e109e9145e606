/*
 * Draws a white tick on a black badge with a scalloped edge. The badge's stroke of 2 units widens
 * it by one unit all round, and the badge is painted first so that the tick stays visible. Both
 * colours are fixed.
 */
import { Path } from 'react-native-svg';
import { palette } from '../../ui/theme/theme';
import { BoxedIcon } from '../BoxedIcon';
import type { IconProps } from '../IconProps';

export const VerifiedIcon = ({ size, style, testID }: IconProps) => (
  <BoxedIcon size={size} style={style} testID={testID}>
    <Path
      d="M3.85 8.62a4 4 0 0 1 4.78-4.77 4 4 0 0 1 6.74 0 4 4 0 0 1 4.78 4.78 4 4 0 0 1 0 6.74 4 4 0 0 1-4.77 4.78 4 4 0 0 1-6.75 0 4 4 0 0 1-4.78-4.77 4 4 0 0 1 0-6.76"
      fill={palette.black}
      stroke={palette.black}
      strokeWidth="2"
    />
    <Path
      d="M16.5 9l-6 6.5-3-3"
      fill="none"
      stroke={palette.white}
      strokeWidth="2"
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </BoxedIcon>
);
