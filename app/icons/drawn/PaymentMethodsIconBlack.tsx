/*
 * Draws a dollar sign inside a black disc, left empty by the even-odd rule. The size sets both
 * sides, 24 by default, but style comes later in the array, so a width or height given there wins.
 */
import { Path } from 'react-native-svg';
import { palette } from '../../ui/theme/theme';
import { BoxedIcon } from '../BoxedIcon';
import type { IconProps } from '../IconProps';

export const PaymentMethodsIconBlack = ({ size = 24, style, testID }: IconProps) => (
  <BoxedIcon style={[{ width: size, height: size }, style]} testID={testID}>
    <Path
      d="M12 23a11 11 0 1 1 11-11 11 11 0 0 1-11 11m-1-5.5v-1H8.5a1 1 0 0 1 0-2H11V13h-.75a2.73 2.73 0 1 1 0-5.5H11v-1a1 1 0 0 1 2 0v1h2.5a1 1 0 0 1 0 2H13V11h.75a2.73 2.73 0 1 1 0 5.5H13v1a1 1 0 0 1-2 0m0-8V11h-.75a.72.72 0 0 1-.53-1.28.72.72 0 0 1 .53-.22zm2.75 5H13V13h.75a.72.72 0 0 1 .53 1.28.72.72 0 0 1-.53.22"
      fill={palette.black}
      fillRule="evenodd"
    />
  </BoxedIcon>
);
