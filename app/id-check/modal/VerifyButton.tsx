/*
 * Ends a document form with its submit button and the legal footer beneath, letting a form such as
 * the passport's replace the label.
 */
import { TLButton } from '../../ui/buttons/TLButton';
import { TLLegalFooter } from '../../ui/screens/TLLegalFooter';
import { atoms } from '../../ui/theme/theme';

/** The end of a document form. */
export const VerifyButton = ({
  I18nId = 'idCheck.formFields.verify',
  onPress,
}: {
  I18nId?: string;
  onPress: () => void;
}) => (
  <>
    <TLButton I18nId={I18nId} style={atoms.mt4} onPress={onPress} />
    <TLLegalFooter style={[atoms.jcc, atoms.mt3]} />
  </>
);
