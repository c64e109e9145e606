import type { ReactNode } from 'react';
import { View } from 'react-native';
import Svg from 'react-native-svg';
import { ratioBox } from '../ui/theme/ratioBox';
import { atoms } from '../ui/theme/theme';
import type { IconProps } from './IconProps';

interface Props extends Pick<IconProps, 'size' | 'style' | 'testID'> {
  /** Width to height of the box. */
  ratio?: number;
  viewBox?: string;
  /** Of a drawing that keeps its size; without it the drawing fills the box. */
  drawing?: { width: number; height: number };
  children: ReactNode;
}

/** A box that keeps its ratio, with a vector drawing in it. */
export const BoxedIcon = ({
  ratio = 1,
  size = 24,
  viewBox = '0 0 24 24',
  drawing,
  style,
  testID,
  children,
}: Props) => (
  <View style={[atoms.aic, atoms.jcc, ratioBox(ratio, style, size)]} testID={testID}>
    <Svg width={drawing?.width ?? '100%'} height={drawing?.height ?? '100%'} viewBox={viewBox}>
      {children}
    </Svg>
  </View>
);
