import { Path } from 'react-native-svg';
import { brandMark } from '../../ui/brand/brandMark';
import { palette } from '../../ui/theme/theme';
import { BoxedIcon } from '../BoxedIcon';
import type { IconProps } from '../IconProps';

/** The product’s mark. A width or a height in `style` is enough. */
export const TolVenarIcon = ({ color = palette.black, size, style, testID }: IconProps) => (
  <BoxedIcon ratio={247 / 218} viewBox="0 0 247 218" size={size} style={style} testID={testID}>
    <Path d={brandMark} fill={color} />
  </BoxedIcon>
);
