import { useDispatch, useSelector } from 'react-redux';
import { t } from '../../i18n/translator';
import { TLButton } from '../../ui/buttons/TLButton';
import { TLLoadingContainer } from '../../ui/screens/TLLoadingContainer';
import { TLErrorText } from '../../ui/text/TLErrorText';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';
import { requestVerificationCode } from '../store/twoFactorActions';

interface Props {
  email: string;
  /** Partly hidden, as the service sent it. */
  mobile?: string | null;
}

/** The consumer chooses where the security code goes. */
export function TwoFactorAuthPrompt({ email, mobile }: Props) {
  const { isPosting, isFetching, errorMessage, is2FAEmailAvailable } = useSelector(
    ({ auth }: StoreState) => auth,
  );
  const dispatch = useDispatch();
  const hasChoice = Boolean(mobile) && is2FAEmailAvailable;
  const send = (sendBy: 'SMS' | 'EMAIL') => () =>
    dispatch(requestVerificationCode({ email, sendBy }));

  return (
    <TLLoadingContainer
      scroll
      isLoading={isPosting || isFetching}
      header={t('auth.twoFactorAuthPrompt.header')}
    >
      <TLText style={[atoms.f5, atoms.mv4]}>
        {t(`auth.twoFactorAuthPrompt.${hasChoice ? '2faEmail' : '2fa'}`)}
      </TLText>
      {mobile ? (
        <TLButton onPress={send('SMS')}>
          {t('auth.twoFactorAuthPrompt.smsReset', { mobile })}
        </TLButton>
      ) : null}
      {hasChoice && (
        <TLText style={[atoms.f5, atoms.tc, atoms.mv3]}>
          {` ${t('auth.twoFactorAuthPrompt.or')} `}
        </TLText>
      )}
      {is2FAEmailAvailable && (
        <TLButton onPress={send('EMAIL')}>
          {t('auth.twoFactorAuthPrompt.emailReset', { email })}
        </TLButton>
      )}
      <TLErrorText accessibilityRole="alert" style={atoms.mt3}>
        {errorMessage}
      </TLErrorText>
    </TLLoadingContainer>
  );
}
