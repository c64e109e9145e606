/*
 * Stacks an underlined field and its note in one container and hands the error to both.
 * `containerStyle` goes to that container and doesn't reach the field.
 */
import { type StyleProp, type TextStyle, View } from 'react-native';
import { atoms } from '../theme/theme';
import { FieldNote } from './FieldNote';
import { TLInput, type TLInputProps } from './TLInput';

export interface TLValidatedInputProps extends TLInputProps {
  /** Shown in place of the helper, as a text. */
  error?: unknown;
  fontSize?: StyleProp<TextStyle>;
  customTextInputStyle?: StyleProp<TextStyle>;
}

/**
 * Later styles win: `style` over `customTextInputStyle`, and that over `fontSize`.
 */
export const TLValidatedInput = ({
  error,
  helper,
  fontSize = atoms.f4,
  customTextInputStyle,
  style,
  containerStyle,
  ...rest
}: TLValidatedInputProps) => (
  <View style={containerStyle}>
    <TLInput {...rest} error={error} style={[fontSize, customTextInputStyle, style]} />
    <FieldNote error={error} helper={helper} />
  </View>
);
