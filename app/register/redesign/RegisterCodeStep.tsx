/*
 * Takes the code from the text message and sends it when the last entry is filled, without a
 * button. The typed code is local state, while the service's error and the posting flag come from
 * the store. The two act on each other: typing clears the error, and a new error clears the code.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { VERIFICATION_CODE_LENGTH } from '../../base/constants/limits';
import { useIsFocused } from '../../base/navigation/useIsFocused';
import { clearError } from '../../base/workflows/clearError';
import { t } from '../../i18n/translator';
import { getCountryCode } from '../../profile/store/consumerSelectors';
import { TLPinCodeEntries } from '../../ui/codes/TLPinCodeEntries';
import { countryCodeMap } from '../../ui/mobile/countryCodeMap';
import { LoadingBody } from '../../ui/screens/LoadingBody';
import { TLBlueLink } from '../../ui/text/TLBlueLink';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';
import { numeric } from '../checks/numbers';
import { useSmsCode } from '../forms/useSmsCode';
import { getRegoState } from '../store/selectors';
import { formatMobileNumber } from './formatMobileNumber';

/** Step 2. The sixth digit sends the code. */
export function RegisterCodeStep() {
  const { isPosting, mobile, errorMessage } = useSelector(getRegoState);
  const countryCode = useSelector(getCountryCode);
  const dispatch = useDispatch();
  const { send, resend } = useSmsCode();
  const isInFront = useIsFocused();
  const [code, setCode] = useState('');
  const [isAllDigits, setIsAllDigits] = useState(true);
  // While this is true the entries don't take the focus. It is set back during a render, which
  // React allows here because the condition is false on the next pass.
  const [isResent, setIsResent] = useState(false);
  // Who comes back from reading the new code is about to type it.
  if (isResent && !isInFront) setIsResent(false);
  // The complaint about a wrong character wins over the service's message.
  const error = isAllDigits ? errorMessage : t('register.verifyContainer.invalidNumber');
  // Empties the entries after a refusal, so that a full code can be typed again. It sets the state
  // directly, since `type` would also clear the message that the consumer has yet to read.
  useEffect(() => {
    if (isAllDigits && errorMessage) setCode('');
  }, [isAllDigits, errorMessage]);

  function type(typed: string) {
    if (errorMessage) dispatch(clearError());
    setCode(typed);
    setIsAllDigits(numeric.test(typed));
  }
  function askAgain() {
    resend();
    dispatch(clearError());
    setCode('');
    // The code was emptied without `type`, so the complaint about a wrong character would
    // otherwise stay above empty entries.
    setIsAllDigits(true);
    setIsResent(true);
  }

  // Stands below the hooks, whose order must not change between renders. The typed code outlives
  // the spinner, because it belongs to this component and not to the entries.
  if (isPosting) return <LoadingBody />;
  return (
    <>
      <TLText style={[atoms.f5, atoms.mt3, atoms.mb4]}>
        {t('register.verifyContainer.enterCode', {
          countryCode: countryCodeMap[countryCode].short,
          // A number has its first zero at home alone.
          mobileNumber: formatMobileNumber(mobile?.replace(/^0/, '')),
        })}
      </TLText>
      <TLPinCodeEntries
        accessibilityLabel="code input"
        codeLength={VERIFICATION_CODE_LENGTH}
        // The keyboard would cover the notice of the new code.
        autoFocus={!isResent}
        value={code}
        isCodeValid={!error}
        errorMessage={error}
        cellStyle={{ flexShrink: 1 }}
        cellStyleError={atoms.b__accessory5}
        onTextChange={type}
        onPinEntryComplete={(typed) => numeric.test(typed) && send(typed)}
      />
      <View style={[atoms.asfs, atoms.mt4]}>
        <TLBlueLink I18nId="register.verifyContainer.resendSMS" onPress={askAgain} />
      </View>
    </>
  );
}
