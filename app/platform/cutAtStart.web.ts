import type { TextProps } from 'react-native';

// A browser cuts a line where its text would go on: at the left of one that is written from the right.
export const cutAtStart = {
  line: { numberOfLines: 1, dir: 'rtl' } as TextProps,
  text: { dir: 'ltr' } as TextProps,
};
