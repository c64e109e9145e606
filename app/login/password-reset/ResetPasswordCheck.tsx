import { useEffect, useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { VERIFICATION_CODE_LENGTH } from '../../base/constants/limits';
import type { ScreenProps } from '../../base/navigation/table';
import { useIsFocused } from '../../base/navigation/useIsFocused';
import { t } from '../../i18n/translator';
import { runAfterInteractions } from '../../platform/runAfterInteractions';
import { TLCodeInput } from '../../ui/codes/TLCodeInput';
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
  const field = useRef<TextInput>(null);
  const isInFront = useIsFocused();
  const isLoading = isPosting || isFetching;
  useEffect(() => {
    // Also when the consumer comes back for another code, once the screen above has put its keyboard away.
    if (isInFront && !isLoading) return runAfterInteractions(() => field.current?.focus());
  }, [isInFront, isLoading]);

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
