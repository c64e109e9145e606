import { View } from 'react-native';
import { FieldNote } from './FieldNote';
import { TLTextInput, type TLTextInputProps } from './TLTextInput';

export interface TLValidatedTextInputProps extends Omit<TLTextInputProps, 'theme'> {
  /** Turns the field red and is shown under it, as a text. */
  error?: unknown;
  /** Part of a date, whose fields share one text. */
  isNewDateInput?: boolean;
}

export const TLValidatedTextInput = ({
  error,
  isNewDateInput = false,
  ...rest
}: TLValidatedTextInputProps) => (
  <View>
    <TLTextInput {...rest} error={error} theme={error ? 'error' : 'default'} />
    {!isNewDateInput && <FieldNote error={error} />}
  </View>
);
