import type { TextInputProps } from 'react-native';
import { TLValidatedInput } from '../../ui/inputs/TLValidatedInput';
import { TLValidatedTextInput } from '../../ui/inputs/TLValidatedTextInput';
import { TLSmallHintText } from '../../ui/text/TLSmallHintText';

interface Props extends TextInputProps {
  isRedesigned?: boolean;
  error?: string | null;
  /** A hint, also beside an error. */
  note?: string | null;
  ref?: (field: { focus(): void } | null) => void;
}

/** A boxed field in the redesign, an underlined one elsewhere. */
export const FormInput = ({ isRedesigned, note, ...field }: Props) => (
  <>
    {isRedesigned ? (
      <TLValidatedTextInput autoCorrect={false} {...field} />
    ) : (
      <TLValidatedInput {...field} />
    )}
    {note ? <TLSmallHintText>{note}</TLSmallHintText> : null}
  </>
);
