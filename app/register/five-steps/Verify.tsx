import { useState } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { VERIFICATION_CODE_LENGTH } from '../../base/constants/limits';
import { t } from '../../i18n/translator';
import { TLCodeInput } from '../../ui/codes/TLCodeInput';
import { useCodeFocus } from '../../ui/codes/useCodeFocus';
import { TLOnboardingContainer } from '../../ui/screens/TLOnboardingContainer';
import { AlertText } from '../../ui/text/AlertText';
import { TLBlueLink } from '../../ui/text/TLBlueLink';
import { atoms } from '../../ui/theme/theme';
import { ErrorLine } from '../forms/ErrorLine';
import { useSmsCode } from '../forms/useSmsCode';
import { getRegoState } from '../store/selectors';
import { RegisterStepFooter } from './RegisterStepFooter';

/** Step 2. The sixth digit sends the code. */
export function Verify() {
  const { isFetching, isPosting, errorMessage, successNotice } = useSelector(getRegoState);
  const isLoading = isFetching || isPosting;
  const field = useCodeFocus(!isLoading);
  const { send, resend } = useSmsCode();
  const [code, setCode] = useState('');
  if (errorMessage && code.length === VERIFICATION_CODE_LENGTH) setCode('');

  function type(typed: string) {
    if (typed.length === VERIFICATION_CODE_LENGTH) send(typed);
    setCode(typed);
  }

  return (
    <TLOnboardingContainer
      header={t('register.verifyContainer.onboardingHeader')}
      isLoading={isLoading}
      style={atoms.pt0}
    >
      <AlertText style={[atoms.f5, atoms.mt3]}>{successNotice}</AlertText>
      <TLCodeInput ref={field} autoFocus testID="verifySMSInput" value={code} handleChange={type} />
      <View style={[atoms.asfs, atoms.mt3]}>
        <TLBlueLink I18nId="register.verifyContainer.resendSMS" onPress={resend} />
      </View>
      <ErrorLine text={errorMessage} />
      <RegisterStepFooter step={2} />
    </TLOnboardingContainer>
  );
}
