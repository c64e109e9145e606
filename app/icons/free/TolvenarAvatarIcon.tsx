import { Circle, G, Path } from 'react-native-svg';
import { brandMark } from '../../ui/brand/brandMark';
import { palette } from '../../ui/theme/theme';
import { BoxedIcon } from '../BoxedIcon';
import type { IconProps } from '../IconProps';

/** The service as a round picture, as people have one. */
export const TolvenarAvatarIcon = ({ size, style, testID }: IconProps) => (
  <BoxedIcon size={size} style={style} testID={testID}>
    <Circle cx="12" cy="12" r="12" fill={palette.primary} />
    <G transform="translate(5.5 6.25) scale(0.0526)">
      <Path d={brandMark} fill={palette.black} />
    </G>
  </BoxedIcon>
);
