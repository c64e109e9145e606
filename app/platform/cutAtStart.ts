import type { TextProps } from 'react-native';

/** Properties of a line that loses its beginning where it is too long, and of the text in it. */
export const cutAtStart: { line: TextProps; text: TextProps } = {
  line: { numberOfLines: 1, ellipsizeMode: 'head' },
  text: {},
};
