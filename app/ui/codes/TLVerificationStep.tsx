import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { VERIFICATION_CODE_LENGTH } from '../../base/constants/limits';
import { dismissKeyboard } from '../../platform/keyboard';
import { TLNextButton } from '../buttons/TLNextButton';
import { TLBlueLink } from '../text/TLBlueLink';
import { TLErrorText } from '../text/TLErrorText';
import { TLText } from '../text/TLText';
import { atoms } from '../theme/theme';
import { TLCodeInput } from './TLCodeInput';
import { useCodeFocus } from './useCodeFocus';

interface Props {
  subheader?: string;
  /** The last code is being checked: nothing can be typed. */
  isVerifying?: boolean;
  errorMessage?: string | null;
  verificationStep?: string | null;
  doVerificationStep: (code: string) => void;
  resendVerificationCode: (step: string) => void;
  /** Without it no new code can be asked for. */
  resendLinkText?: string | null;
}

/** Takes the code that was sent and submits it with its last digit. */
export function TLVerificationStep({
  subheader,
  isVerifying = false,
  errorMessage,
  verificationStep,
  doVerificationStep,
  resendVerificationCode,
  resendLinkText,
}: Props) {
  const field = useCodeFocus(!isVerifying);
  const [code, setCode] = useState('');

  // biome-ignore lint/correctness/useExhaustiveDependencies: with each of them another entry begins
  useEffect(() => {
    setCode('');
    field.current?.focus();
  }, [isVerifying, verificationStep]);

  function submit(complete: string) {
    dismissKeyboard();
    doVerificationStep(complete);
  }

  function change(next: string) {
    if (isVerifying) return;
    setCode(next);
    if (next.length === VERIFICATION_CODE_LENGTH && next !== code) submit(next);
  }

  return (
    <>
      <TLText style={[atoms.offBlack, atoms.f5, atoms.mt3]}>{subheader}</TLText>
      <TLCodeInput
        ref={field}
        autoFocus
        testID={`verificationCode_Input:${verificationStep ?? ''}`}
        value={code}
        handleChange={change}
      />
      {resendLinkText ? (
        <TLBlueLink
          style={atoms.mt2}
          onPress={() => verificationStep && resendVerificationCode(verificationStep)}
        >
          {resendLinkText}
        </TLBlueLink>
      ) : null}
      <TLErrorText>{errorMessage}</TLErrorText>
      <View style={atoms.asfe}>
        <TLNextButton
          accessibilityLabel="verifyCode"
          testID={`verificationCode_Submit:${verificationStep ?? ''}`}
          disabled={code.length !== VERIFICATION_CODE_LENGTH}
          isLoading={isVerifying}
          onPress={() => submit(code)}
        />
      </View>
    </>
  );
}
