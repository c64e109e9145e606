/*
 * Draws a black pin with a dot in the primary colour painted over it. Both colours are fixed, as
 * no colour prop is read.
 */
import { Circle, Path } from 'react-native-svg';
import { palette } from '../../ui/theme/theme';
import { BoxedIcon } from '../BoxedIcon';
import type { IconProps } from '../IconProps';

export const MapMarkerIcon = ({ size, style, testID }: IconProps) => (
  <BoxedIcon size={size} style={style} testID={testID}>
    <Path d="M12 24C9 21 3 14.6 3 9a9 9 0 0 1 18 0c0 5.6-6 12-9 15z" fill={palette.black} />
    <Circle cx="12" cy="9" r="3.5" fill={palette.primary} />
  </BoxedIcon>
);
