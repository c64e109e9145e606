import { TLErrorText } from '../../ui/text/TLErrorText';
import { atoms } from '../../ui/theme/theme';

/** Under a form: what went wrong and belongs to none of its fields. */
export const ErrorLine = ({ text }: { text?: string | null }) =>
  text ? <TLErrorText style={atoms.mt3}>{text}</TLErrorText> : null;
