import type { ImageStyle, TextStyle } from 'react-native';

/**
 * A style record that boxes, texts and images take alike.
 * Atoms set long forms only (`marginTop`, never `margin`), so that whatever comes later in a style list wins.
 */
export type Atom = Readonly<TextStyle & ImageStyle>;

export const marginSides = ['marginTop', 'marginRight', 'marginBottom', 'marginLeft'] as const;
export const paddingSides = ['paddingTop', 'paddingRight', 'paddingBottom', 'paddingLeft'] as const;
export const borderSides = [
  'borderTopWidth',
  'borderRightWidth',
  'borderBottomWidth',
  'borderLeftWidth',
] as const;
export const corners = [
  'borderTopLeftRadius',
  'borderTopRightRadius',
  'borderBottomRightRadius',
  'borderBottomLeftRadius',
] as const;

/** The same value under several properties. */
export const each = (properties: readonly (keyof Atom)[], value: number): Atom =>
  Object.fromEntries(properties.map((property) => [property, value]));
