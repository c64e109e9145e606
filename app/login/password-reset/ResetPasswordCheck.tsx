import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { VERIFICATION_CODE_LENGTH } from '../../base/constants/limits';
import type { ScreenProps } from '../../base/navigation/table';
import { t } from '../../i18n/translator';
import { TLCodeInput } from '../../ui/codes/TLCodeInput';
import { useCodeFocus } from '../../ui/codes/useCodeFocus';
import { TLLoadingContainer } from '../../ui/screens/TLLoadingContainer';
import { TLBlueLink } from '../../ui/text/TLBlueLink';
import { TLErrorText } from '../../ui/text/TLErrorText';
import { atoms } from '../../ui/theme/theme';
import type { SendBy } from '../store/twoFactorActions';
import { passwordResetTokenCheck, requestPasswordReset } from './store/actions';
import { getPasswordReset } from './store/selectors';

declare global {
  interface RouteParameters {
    resetPasswordCheck: {
      sendBy: SendBy;
      /** A code that was typed before counts no more. */
      clearResetToken?: boolean;
    };
  }
}

/** The last digit of the code sends it. */
export function ResetPasswordCheck({
  sendBy,
  clearResetToken = false,
}: ScreenProps<'resetPasswordCheck'>) {
  const { resetEmail = '', isPosting, isFetching, errorMessage } = useSelector(getPasswordReset);
  const dispatch = useDispatch();
  const [resetToken, setResetToken] = useState('');
  const isLoading = isPosting || isFetching;
  const field = useCodeFocus(!isLoading);

  const isComplete = (code: string) => code.length === VERIFICATION_CODE_LENGTH;
  if ((errorMessage || clearResetToken) && isComplete(resetToken)) setResetToken('');

  const changeCode = (code: string) => {
    setResetToken(code);
    if (isComplete(code)) dispatch(passwordResetTokenCheck({ resetEmail, resetToken: code }));
  };
  const method = t(`passwordReset.check.${sendBy === 'EMAIL' ? 'email' : 'sms'}`);

  return (
    <TLLoadingContainer
      scroll
      scrollToEnd={Boolean(errorMessage)}
      isLoading={isLoading}
      header={t('passwordReset.check.title')}
      subheader={t('passwordReset.check.subheader', { sendBy: method })}
    >
      <TLCodeInput ref={field} autoFocus value={resetToken} handleChange={changeCode} />
      <TLErrorText style={atoms.mt2}>{errorMessage}</TLErrorText>
      <TLBlueLink
        I18nId="passwordReset.check.resendVerifyCode"
        interpolationValues={{ sendBy: method }}
        onPress={() => dispatch(requestPasswordReset({ resetEmail, sendBy }))}
      />
    </TLLoadingContainer>
  );
}
