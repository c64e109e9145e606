import { useDispatch, useSelector } from 'react-redux';
import type { ScreenProps } from '../../base/navigation/table';
import { t } from '../../i18n/translator';
import { TLLoadingContainer } from '../../ui/screens/TLLoadingContainer';
import { TLErrorText } from '../../ui/text/TLErrorText';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';
import { getAuth } from '../store/selectors';
import { requestVerificationCode, type SendBy } from '../store/twoFactorActions';
import { CodeChannels } from './CodeChannels';

declare global {
  interface RouteParameters {
    twoFactorAuthPrompt: {
      email: string;
      /** Partly hidden, as the service sent it. */
      mobile?: string | null;
    };
  }
}

/** The consumer chooses where the security code goes. */
export function TwoFactorAuthPrompt({ email, mobile }: ScreenProps<'twoFactorAuthPrompt'>) {
  const { isPosting, isFetching, errorMessage, is2FAEmailAvailable } = useSelector(getAuth);
  const dispatch = useDispatch();
  const onVerificationRequest = (sendBy: SendBy) =>
    dispatch(requestVerificationCode({ email, sendBy }));
  const hasChoice = Boolean(mobile) && is2FAEmailAvailable;

  return (
    <TLLoadingContainer
      scroll
      scrollToEnd={Boolean(errorMessage)}
      isLoading={isPosting || isFetching}
      header={t('auth.twoFactorAuthPrompt.header')}
    >
      <TLText style={[atoms.f5, atoms.mv4]}>
        {t(`auth.twoFactorAuthPrompt.${hasChoice ? '2faEmail' : '2fa'}`)}
      </TLText>
      <CodeChannels
        scope="auth.twoFactorAuthPrompt"
        mobile={mobile}
        email={is2FAEmailAvailable ? email : null}
        onChosen={onVerificationRequest}
      />
      <TLErrorText style={atoms.mt3}>{errorMessage}</TLErrorText>
    </TLLoadingContainer>
  );
}
