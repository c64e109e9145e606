import { t } from '../../i18n/translator';
import { TLButton } from '../../ui/buttons/TLButton';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';
import type { SendBy } from '../store/twoFactorActions';

interface Props {
  /** Of the texts. */
  scope: 'auth.twoFactorAuthPrompt' | 'passwordReset.request';
  /** Partly hidden, as the service sent it. */
  mobile?: string | null;
  /** None where the code may not go there. */
  email: string | null;
  onChosen: (sendBy: SendBy) => void;
}

/** Where a code can be sent. */
export const CodeChannels = ({ scope, mobile, email, onChosen }: Props) => (
  <>
    {mobile ? (
      <TLButton onPress={() => onChosen('SMS')}>{t(`${scope}.smsReset`, { mobile })}</TLButton>
    ) : null}
    {mobile && email ? (
      <TLText style={[atoms.f5, atoms.tc, atoms.mv3]}>{` ${t(`${scope}.or`)} `}</TLText>
    ) : null}
    {email ? (
      <TLButton onPress={() => onChosen('EMAIL')}>{t(`${scope}.emailReset`, { email })}</TLButton>
    ) : null}
  </>
);
