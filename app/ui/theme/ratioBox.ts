import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

/**
 * The style of a box that keeps its ratio of width to height, whichever of the two `style` gives.
 * `size` is its width where `style` gives neither.
 */
export function ratioBox(ratio: number, style?: StyleProp<ViewStyle>, size?: number): ViewStyle {
  const box = StyleSheet.flatten(style) ?? {};
  const { height, maxWidth } = box;
  const width = box.width ?? (height === undefined ? size : undefined);
  if (width !== undefined && height !== undefined) return box;
  // The browser stretches a box that has a height and a ratio only.
  if (typeof height === 'number') return { ...box, width: height * ratio };
  if (typeof width === 'number') {
    const shown = typeof maxWidth === 'number' ? Math.min(width, maxWidth) : width;
    return { ...box, width, height: shown / ratio };
  }
  return { ...box, aspectRatio: ratio };
}
