import { Rect } from 'react-native-svg';
import { BoxedIcon } from '../BoxedIcon';
import type { IconProps } from '../IconProps';

export const TolvenarMarkIcon = ({ color, size, style, testID }: IconProps) => (
  <BoxedIcon size={size} style={style} testID={testID}>
    <Rect width="24" height="24" fill={color} />
  </BoxedIcon>
);
