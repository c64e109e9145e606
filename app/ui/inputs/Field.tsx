import type { Ref } from 'react';
import { StyleSheet, TextInput, type TextInputProps } from 'react-native';
import { growthOf } from '../text/growthOf';
import { atoms } from '../theme/theme';

export interface FieldProps extends TextInputProps {
  ref?: Ref<TextInput>;
}

/** The bare text field in all others. Android would give it a padding that leaves large letters no room. */
export const Field = ({ style, ...rest }: FieldProps) => (
  <TextInput
    autoComplete="off"
    underlineColorAndroid="transparent"
    maxFontSizeMultiplier={growthOf(style)}
    {...rest}
    style={[atoms.ff_italianPlateNo2_Regular, atoms.pa0, plain, rest.multiline && fromTop, style]}
  />
);

const { plain, fromTop } = StyleSheet.create({
  plain: {
    // The browser’s own ring ignores the width alone, and its fields keep a width of their own.
    outlineStyle: 'solid',
    outlineWidth: 0,
    minWidth: 0,
  },
  // Where Android begins in the middle.
  fromTop: { verticalAlign: 'top' },
});
