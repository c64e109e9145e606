/*
 * Takes the code sent by SMS and hands it to the store to be checked. The typed digits stay in
 * this component, while the error text and the state of the last request come from the store, so a
 * refused code shows up here without a callback. A full row of cells dispatches the check by
 * itself, and the button sends the same digits again. Success isn't handled here: the only
 * navigation in this component is backwards.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { VERIFICATION_CODE_LENGTH } from '../../base/constants/limits';
import type { ScreenProps } from '../../base/navigation/table';
import { t } from '../../i18n/translator';
import { SafeAreaView } from '../../platform/SafeAreaView';
import { getMobileNumber } from '../../profile/store/consumerSelectors';
import { useIsLoading } from '../../services/loading/isLoading';
import { TLButton } from '../../ui/buttons/TLButton';
import { TLAnimatedHeader } from '../../ui/containers/TLAnimatedHeader';
import { TLLoadingContainer } from '../../ui/screens/TLLoadingContainer';
import { TLBlueLink } from '../../ui/text/TLBlueLink';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';
import { CodeCells } from '../CodeCells';
import {
  ID_VERIFICATION_REQUEST,
  identityVerificationRequest,
  VERIFY_TOLVENAR_CARD_SMS_CODE_REQUEST,
  verifyTolvenarCardSMSCode,
} from '../store/actions';
import { getError, getIsSmsCodeSent } from '../store/selectors';
import { useCardEvents } from '../useCardEvents';
import { maskMobileNumber } from './maskMobileNumber';

const texts = 'POS.card.tolvenarCard.smsVerification';

/** The code that proves who puts the card into a wallet. */
export function TolvenarCardSMSVerification({ navigation }: ScreenProps) {
  const dispatch = useDispatch();
  // Undefined when the number is missing or has seven characters or fewer; the heading then takes
  // the text that needs no number.
  const maskedNumber = maskMobileNumber(useSelector(getMobileNumber));
  const error = useSelector(getError);
  const isCodeSent = useSelector(getIsSmsCodeSent);
  const isLoading = useIsLoading([VERIFY_TOLVENAR_CARD_SMS_CODE_REQUEST, ID_VERIFICATION_REQUEST]);
  const log = useCardEvents();
  const [code, setCode] = useState('');
  // The store may already report a sent code from an earlier request, so the notice about a new
  // one also waits for a press on the link.
  const [hasAskedAgain, setHasAskedAgain] = useState(false);

  // Takes the digits as an argument because `code` is that of the last render, which may still
  // lack the last digit when the cells report completion.
  const verify = (typed: string) => dispatch(verifyTolvenarCardSMSCode(typed));

  // The reducer drops the card's error on this request, so the message about the old code goes
  // together with its digits.
  function resend() {
    log('Pressed - Provisioning SMS Verification Resend');
    dispatch(identityVerificationRequest());
    setHasAskedAgain(true);
    setCode('');
  }

  function goBack() {
    log('Pressed - Provisioning SMS Verification Back Button');
    navigation.goBack();
  }

  return (
    <SafeAreaView edges={['top', 'bottom']} style={[atoms.flx_i, atoms.bg_white]}>
      <View style={atoms.ph4}>
        <TLAnimatedHeader
          shrinkTitle
          title={t(`${texts}.headerTitle`)}
          totalSteps={3}
          currentStep={2}
          onNavBack={goBack}
        />
      </View>
      <TLLoadingContainer scroll scrollToEnd isLoading={isLoading} style={atoms.pv3}>
        <TLText
          I18nId={`${texts}.${maskedNumber ? 'headerNumber' : 'headerMobile'}`}
          interpolationValues={{ maskedNumber }}
          style={[atoms.f5, atoms.mb3]}
        />
        {hasAskedAgain && isCodeSent && (
          <TLText I18nId={`${texts}.subHeader`} style={[atoms.f7, atoms.gray40, atoms.mb3]} />
        )}
        <CodeCells
          codeLength={VERIFICATION_CODE_LENGTH}
          cellHeight={80}
          value={code}
          errorMessage={error?.message}
          onTextChange={setCode}
          onPinEntryComplete={verify}
        />
        <TLBlueLink I18nId={`${texts}.resendLinkText`} style={atoms.mv3} onPress={resend} />
        <TLButton
          semiRounded
          I18nId={`${texts}.continue`}
          disabled={code.length !== VERIFICATION_CODE_LENGTH}
          style={atoms.mtauto}
          onPress={() => verify(code)}
        />
      </TLLoadingContainer>
    </SafeAreaView>
  );
}
