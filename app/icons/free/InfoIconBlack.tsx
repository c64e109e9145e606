/*
 * Draws a letter i in a disc as one path. The dot and the stem lie within the disc, so the
 * even-odd rule leaves them as holes.
 */
import { Path } from 'react-native-svg';
import { palette } from '../../ui/theme/theme';
import { BoxedIcon } from '../BoxedIcon';
import type { IconProps } from '../IconProps';

export const InfoIconBlack = ({ color = palette.black, size, style, testID }: IconProps) => (
  <BoxedIcon size={size} style={style} testID={testID}>
    <Path
      d="M1 12a11 11 0 1 0 22 0a11 11 0 1 0-22 0M10.6 7.5a1.4 1.4 0 1 0 2.8 0a1.4 1.4 0 1 0-2.8 0M10.8 11.7a1.2 1.2 0 0 1 2.4 0v5a1.2 1.2 0 0 1-2.4 0z"
      fill={color}
      fillRule="evenodd"
    />
  </BoxedIcon>
);
