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
import { getAuth } from '../store/selectors';
import {
  request2FAVerificationCheck,
  requestVerificationCode,
  type SendBy,
} from '../store/twoFactorActions';

declare global {
  interface RouteParameters {
    twoFactorAuthCheck: {
      email: string;
      sendBy: SendBy;
    };
  }
}

/** The last digit of the security code sends it. */
export function TwoFactorAuthCheck({ email, sendBy }: ScreenProps<'twoFactorAuthCheck'>) {
  const { isPosting, isFetching, errorMessage } = useSelector(getAuth);
  const dispatch = useDispatch();
  const isLoading = isPosting || isFetching;
  const field = useCodeFocus(!isLoading);
  const [code, setCode] = useState('');
  const isComplete = (typed: string) => typed.length === VERIFICATION_CODE_LENGTH;
  if (errorMessage && isComplete(code)) setCode('');

  const codeChange = (typed: string) => {
    setCode(typed);
    if (isComplete(typed)) dispatch(request2FAVerificationCheck({ email, code: typed }));
  };
  const onResendVerifyCode = () => dispatch(requestVerificationCode({ email, sendBy }));

  return (
    <TLLoadingContainer
      scroll
      scrollToEnd={Boolean(errorMessage)}
      isLoading={isLoading}
      header={t('auth.twoFactorAuthCheck.header')}
      subheader={t('auth.twoFactorAuthCheck.subHeader')}
    >
      <TLCodeInput
        ref={field}
        autoFocus={code === ''}
        value={code}
        handleChange={codeChange}
        style={atoms.mb4}
      />
      <TLBlueLink
        I18nId="auth.twoFactorAuthCheck.resendCode"
        interpolationValues={{ sendBy: sendBy === 'EMAIL' ? 'email' : 'SMS' }}
        onPress={onResendVerifyCode}
      />
      <TLErrorText style={atoms.mt3}>{errorMessage}</TLErrorText>
    </TLLoadingContainer>
  );
}
