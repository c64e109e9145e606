import { type StyleProp, type TextStyle, View } from 'react-native';
import { atoms } from '../theme/theme';
import { FieldError } from './FieldError';
import { TLInput, type TLInputProps } from './TLInput';

export interface TLValidatedInputProps extends TLInputProps {
  /** Shown in place of the helper, as a text. */
  error?: unknown;
  fontSize?: StyleProp<TextStyle>;
  customTextInputStyle?: StyleProp<TextStyle>;
}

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
    <TLInput
      {...rest}
      helper={error ? undefined : helper}
      style={[fontSize, customTextInputStyle, style]}
    />
    <FieldError error={error} />
  </View>
);
