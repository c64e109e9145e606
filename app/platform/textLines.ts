import type { TextProps } from 'react-native';

export interface TextLines {
  count: number;
  /** Width of the first line. */
  width: number;
}

/** Properties of a `Text` that tell its lines each time they are laid out. */
export const textLines = (listener: (lines: TextLines) => void): TextProps => ({
  onTextLayout: ({ nativeEvent: { lines } }) =>
    listener({ count: lines.length, width: lines[0]?.width ?? 0 }),
});
