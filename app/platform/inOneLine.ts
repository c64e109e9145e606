import type { TextProps } from 'react-native';

/** For a text that is to be read whole in one line: it gets as small as that takes. */
export const inOneLine: TextProps = { numberOfLines: 1, adjustsFontSizeToFit: true };
