import { useDispatch, useSelector } from 'react-redux';
import { t } from '../../i18n/translator';
import { TLButton } from '../../ui/buttons/TLButton';
import { TLLoadingContainer } from '../../ui/screens/TLLoadingContainer';
import { TLErrorText } from '../../ui/text/TLErrorText';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';
import { ResetPasswordEmailEntry } from './ResetPasswordEmailEntry';
import { requestPasswordReset, type SendBy } from './store/actions';
import { getPasswordReset } from './store/selectors';

/** The consumer chooses where the code goes. A link may lead here before it is known whose code. */
export const RequestPasswordReset = ({ resetEmail }: { resetEmail?: string }) =>
  resetEmail ? <CodeMethod resetEmail={resetEmail} /> : <ResetPasswordEmailEntry />;

function CodeMethod({ resetEmail }: { resetEmail: string }) {
  const { mobile, isPosting, isFetching, errorMessage, shouldDisableEmailVerification } =
    useSelector(getPasswordReset);
  const dispatch = useDispatch();
  const send = (sendBy: SendBy) => () => dispatch(requestPasswordReset({ resetEmail, sendBy }));
  const select = shouldDisableEmailVerification ? '' : t('passwordReset.request.select');

  return (
    <TLLoadingContainer
      scroll
      isLoading={isPosting || isFetching}
      header={t('passwordReset.request.title')}
    >
      <TLText style={[atoms.f5, atoms.mv4]}>
        {`${t('passwordReset.request.instruction')} ${select}`}
      </TLText>
      <TLButton onPress={send('SMS')}>{t('passwordReset.request.smsReset', { mobile })}</TLButton>
      {!shouldDisableEmailVerification && (
        <>
          <TLText style={[atoms.f5, atoms.tc, atoms.mv3]}>
            {` ${t('passwordReset.request.or')} `}
          </TLText>
          <TLButton onPress={send('EMAIL')}>
            {t('passwordReset.request.emailReset', { email: resetEmail })}
          </TLButton>
        </>
      )}
      <TLErrorText accessibilityRole="alert" style={atoms.mt3}>
        {errorMessage}
      </TLErrorText>
    </TLLoadingContainer>
  );
}
