import { Path } from 'react-native-svg';
import { palette } from '../../ui/theme/theme';
import { BoxedIcon } from '../BoxedIcon';
import type { IconProps } from '../IconProps';

interface Props extends Pick<IconProps, 'style' | 'testID'> {
  width: number;
  height: number;
  /** Width to height of the box. */
  ratio?: number;
  viewBox?: string;
  d: string;
}

/** A black drawing that keeps its size, however large its box. */
export const BlackIcon = ({
  width,
  height,
  ratio,
  viewBox = `0 0 ${width} ${height}`,
  d,
  style,
  testID,
}: Props) => (
  <BoxedIcon
    ratio={ratio}
    size={width}
    viewBox={viewBox}
    drawing={{ width, height }}
    style={style}
    testID={testID}
  >
    <Path d={d} fill={palette.black} fillRule="evenodd" />
  </BoxedIcon>
);
