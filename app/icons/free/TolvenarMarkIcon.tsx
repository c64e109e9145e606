import { G, Path, Rect } from 'react-native-svg';
import { brandMark } from '../../ui/brand/brandMark';
import { palette } from '../../ui/theme/theme';
import { BoxedIcon } from '../BoxedIcon';
import type { IconProps } from '../IconProps';

/** The product’s mark on a tile. */
export const TolvenarMarkIcon = ({ size, style, testID }: IconProps) => (
  <BoxedIcon size={size} style={style} testID={testID}>
    <Rect width="24" height="24" rx="6" fill={palette.black} />
    <G transform="translate(5.5 6.25) scale(0.0526)">
      <Path d={brandMark} fill={palette.primary} />
    </G>
  </BoxedIcon>
);
