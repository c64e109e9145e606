/*
 * Draws six upright bars, one to three units wide, as closed shapes that are filled with the
 * colour, not stroked.
 */
import { Path } from 'react-native-svg';
import { palette } from '../../ui/theme/theme';
import { BoxedIcon } from '../BoxedIcon';
import type { IconProps } from '../IconProps';

export const BarcodeIcon = ({ color = palette.black, size, style, testID }: IconProps) => (
  <BoxedIcon size={size} style={style} testID={testID}>
    <Path
      d="M2 4h2v16H2zM6 4h1v16H6zM9 4h3v16H9zM14 4h1v16h-1zM17 4h1v16h-1zM20 4h2v16h-2z"
      fill={color}
    />
  </BoxedIcon>
);
