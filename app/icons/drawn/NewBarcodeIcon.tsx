import { Circle, Path } from 'react-native-svg';
import { palette } from '../../ui/theme/theme';
import { BoxedIcon } from '../BoxedIcon';
import type { IconProps } from '../IconProps';

export const NewBarcodeIcon = ({ color = palette.primary, style, testID }: IconProps) => (
  <BoxedIcon ratio={29 / 23} viewBox="0 0 29 23" size={30} style={style} testID={testID}>
    <Path
      d="M0 7h3v16H0zM5 7h1.5v16H5zM8.5 7h3v16h-3zM13.5 7H15v16h-1.5zM17 7h3v16h-3zM22 7h3v16h-3z"
      fill={palette.midGray}
    />
    <Circle cx="20" cy="9" r="8" fill={color} stroke={palette.white} strokeWidth="2" />
    <Path d="M19 5h2v3h3v2h-3v3h-2v-3h-3V8h3z" fill={palette.black} />
  </BoxedIcon>
);
