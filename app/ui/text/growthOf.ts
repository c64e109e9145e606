import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { atomSizes } from '../theme/theme';

/** In points, with the owner's largest letters. */
const LARGEST = 40;

/** How many times as large a text may get: one that is large already grows less than the text below it. */
export const growthOf = (style: StyleProp<TextStyle>) =>
  Math.max(1.3, LARGEST / (StyleSheet.flatten(style)?.fontSize ?? atomSizes.f5));
