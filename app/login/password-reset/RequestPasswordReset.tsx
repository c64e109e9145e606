import { useDispatch, useSelector } from 'react-redux';
import type { ScreenProps } from '../../base/navigation/table';
import { t } from '../../i18n/translator';
import { TLLoadingContainer } from '../../ui/screens/TLLoadingContainer';
import { TLErrorText } from '../../ui/text/TLErrorText';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';
import { CodeChannels } from '../screens/CodeChannels';
import { ResetPasswordEmailEntry } from './ResetPasswordEmailEntry';
import { requestPasswordReset } from './store/actions';
import { getPasswordReset } from './store/selectors';

declare global {
  interface RouteParameters {
    requestPasswordReset: {
      resetEmail?: string;
    };
  }
}

/** The consumer chooses where the code goes. A link may lead here before it is known whose code. */
export const RequestPasswordReset = ({ resetEmail }: ScreenProps<'requestPasswordReset'>) =>
  resetEmail ? <CodeMethod resetEmail={resetEmail} /> : <ResetPasswordEmailEntry />;

function CodeMethod({ resetEmail }: { resetEmail: string }) {
  const { mobile, isPosting, isFetching, errorMessage, shouldDisableEmailVerification } =
    useSelector(getPasswordReset);
  const dispatch = useDispatch();
  const hasChoice = Boolean(mobile) && !shouldDisableEmailVerification;
  const select = hasChoice ? t('passwordReset.request.select') : '';

  return (
    <TLLoadingContainer
      scroll
      scrollToEnd={Boolean(errorMessage)}
      isLoading={isPosting || isFetching}
      header={t('passwordReset.request.title')}
    >
      <TLText style={[atoms.f5, atoms.mv4]}>
        {`${t('passwordReset.request.instruction')} ${select}`}
      </TLText>
      <CodeChannels
        scope="passwordReset.request"
        mobile={mobile}
        email={shouldDisableEmailVerification ? null : resetEmail}
        onChosen={(sendBy) => dispatch(requestPasswordReset({ resetEmail, sendBy }))}
      />
      <TLErrorText style={atoms.mt3}>{errorMessage}</TLErrorText>
    </TLLoadingContainer>
  );
}
