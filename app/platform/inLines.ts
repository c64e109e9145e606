import type { TextProps } from 'react-native';

/** For a text that is to fit so many lines, 0 being any number: it gets smaller, down to a share of its size. */
export const inLines = (numberOfLines: number, minimumFontScale: number): TextProps => ({
  numberOfLines,
  minimumFontScale,
  adjustsFontSizeToFit: true,
});
