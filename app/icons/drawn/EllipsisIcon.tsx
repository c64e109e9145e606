import { View } from 'react-native';
import { device } from '../../platform/device';
import { rounded } from '../../ui/theme/rounded';
import { atomSizes, atoms, palette } from '../../ui/theme/theme';
import type { IconProps } from '../IconProps';

const wholePixels = (length: number) => Math.round(length * device.pixelRatio) / device.pixelRatio;

/** Three dots. Unlike in other icons `size` wins over `style`. */
export function EllipsisIcon({
  size = atomSizes.h2,
  color = palette.secondary,
  horizontal = false,
  style,
  testID,
}: IconProps) {
  const side = wholePixels(0.17 * size);
  const dot = {
    width: side,
    height: side,
    backgroundColor: color,
    ...rounded(wholePixels(0.085 * size)),
  };
  return (
    <View
      style={[
        atoms.pa1,
        atoms.aic,
        atoms.jcsb,
        horizontal && atoms.flx_row,
        style,
        { width: size, height: size },
      ]}
      testID={testID}
    >
      <View style={dot} />
      <View style={dot} />
      <View style={dot} />
    </View>
  );
}
