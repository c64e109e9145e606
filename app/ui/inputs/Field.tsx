import type { Ref } from 'react';
import { TextInput, type TextInputProps } from 'react-native';
import { atoms } from '../theme/theme';

export interface FieldProps extends TextInputProps {
  ref?: Ref<TextInput>;
}

/** The bare text field in all others. */
export const Field = ({ style, ...rest }: FieldProps) => (
  <TextInput
    autoComplete="off"
    underlineColorAndroid="transparent"
    {...rest}
    style={[atoms.ff_italianPlateNo2_Regular, plain, style]}
  />
);

// The browser’s own ring ignores the width alone, and its fields keep a width of their own.
const plain = { outlineStyle: 'solid', outlineWidth: 0, minWidth: 0 } as const;
