/*
 * Fills the shared card drawing in black. Width and height are set separately, so a style height
 * of 28 leaves the width at 24.
 */
import { Path } from 'react-native-svg';
import { palette } from '../../ui/theme/theme';
import { BoxedIcon } from '../BoxedIcon';
import type { IconProps } from '../IconProps';
import { cardDrawing } from './cardDrawing';

export const TLCardIconBlack = ({ size = 24, style, testID }: IconProps) => (
  <BoxedIcon style={[{ width: size, height: size }, style]} testID={testID}>
    <Path d={cardDrawing} fill={palette.black} fillRule="evenodd" />
  </BoxedIcon>
);
