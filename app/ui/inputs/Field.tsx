import type { Ref } from 'react';
import { StyleSheet, type TextInput, type TextInputProps } from 'react-native';
import { HintedTextInput } from '../../platform/HintedTextInput';
import { growthOf } from '../text/growthOf';
import { soundAlike } from '../text/soundAlike';
import { atoms } from '../theme/theme';
import { spokenHint } from './spokenHint';

export interface FieldProps extends TextInputProps {
  /** What stands above the field. A screen reader hears it with the field, once. */
  name?: string;
  /** What is wrong, heard with the field too. */
  error?: unknown;
  ref?: Ref<TextInput>;
}

/** The bare text field in all others. Android would give it a padding that leaves large letters no room. */
export const Field = ({
  name,
  error,
  accessibilityLabel = name,
  accessibilityHint = soundAlike(name, accessibilityLabel) ? undefined : name,
  style,
  ...rest
}: FieldProps) => (
  <HintedTextInput
    accessibilityLabel={accessibilityLabel}
    accessibilityHint={spokenHint(accessibilityHint, error)}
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
