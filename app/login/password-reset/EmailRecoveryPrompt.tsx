import { useState } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { MAX_FIRST_SIX_LENGTH } from '../../base/constants/limits';
import type { ScreenProps } from '../../base/navigation/table';
import { t } from '../../i18n/translator';
import { getCountryCode, getRegion } from '../../profile/store/consumerSelectors';
import { TLNextButton } from '../../ui/buttons/TLNextButton';
import { TLValidatedDateInput } from '../../ui/dates/TLValidatedDateInput';
import { readShortDate } from '../../ui/format/readShortDate';
import { TLValidatedInput } from '../../ui/inputs/TLValidatedInput';
import { TLLoadingContainer } from '../../ui/screens/TLLoadingContainer';
import { TLBlueLink } from '../../ui/text/TLBlueLink';
import { TLErrorText } from '../../ui/text/TLErrorText';
import { atoms } from '../../ui/theme/theme';
import {
  type ChallengeAnswers,
  requestEmailRecoveryChallengeCheck,
  requestPasswordReset,
} from './store/actions';
import { getPasswordReset } from './store/selectors';

declare global {
  interface RouteParameters {
    emailRecoveryPrompt: {
      email: string;
      /** The code that was right. */
      resetToken: string;
    };
  }
}

/** What the service asks of some consumers besides the code. */
export function EmailRecoveryPrompt({ email, resetToken }: ScreenProps<'emailRecoveryPrompt'>) {
  const { showMobilePrompt, showDobPrompt, showCreditCardPrompt, ccHint, ...reset } =
    useSelector(getPasswordReset);
  const region = useSelector(getRegion);
  const countryCode = useSelector(getCountryCode);
  const dispatch = useDispatch();
  const [mobile, setMobile] = useState('');
  const [dob, setDob] = useState('');
  const [cc, setCc] = useState('');

  const submit = () =>
    dispatch(
      requestEmailRecoveryChallengeCheck({
        email,
        code: resetToken,
        twoFactorChallenges: answersFrom({ mobile, dob, cc }),
        countryCode,
        region,
      }),
    );
  const sendAnotherCode = () =>
    dispatch(requestPasswordReset({ resetEmail: email, sendBy: 'SMS', clearResetToken: true }));
  // The keyboard would cover the text of an error.
  const takesFocus = !reset.errorMessage;

  return (
    <TLLoadingContainer
      scroll
      scrollToEnd={Boolean(reset.errorMessage)}
      isLoading={reset.isPosting || reset.isFetching}
      header={t('passwordReset.emailRecovery.header')}
      subheader={t('passwordReset.emailRecovery.subheader')}
    >
      {showMobilePrompt && (
        <TLValidatedInput
          autoFocus={takesFocus}
          placeholder={t('passwordReset.emailRecovery.mobilePlaceholder', {
            mobileHint: reset.mobile?.slice(-5),
          })}
          accessibilityLabel="mobile"
          keyboardType="numeric"
          value={mobile}
          onChangeText={setMobile}
        />
      )}
      {showDobPrompt && (
        <TLValidatedDateInput
          autoFocus={takesFocus && !showMobilePrompt}
          accessibilityLabel="dob"
          isMonthFirst={region === 'NORTH_AMERICA'}
          value={dob}
          onChange={setDob}
        />
      )}
      {showCreditCardPrompt && (
        <TLValidatedInput
          autoFocus={takesFocus && !showMobilePrompt && !showDobPrompt}
          placeholder={t('passwordReset.emailRecovery.cardNumberPlaceholder', { ccHint })}
          accessibilityLabel="cardNumber"
          keyboardType="numeric"
          autoCorrect={false}
          maxLength={MAX_FIRST_SIX_LENGTH}
          value={cc}
          onChangeText={setCc}
        />
      )}
      <View style={[atoms.flx_row, atoms.jcsb, atoms.aic, atoms.mv3]}>
        <View style={[atoms.flx_i, atoms.mr3]}>
          <TLBlueLink
            I18nId="passwordReset.emailRecovery.resetPasswordSms"
            onPress={sendAnotherCode}
          />
        </View>
        <TLNextButton
          accessibilityLabel="Verify Identity"
          testID="emailRecoveryButton"
          onPress={submit}
        />
      </View>
      {reset.errorMessage && <TLErrorText>{reset.errorMessage}</TLErrorText>}
    </TLLoadingContainer>
  );
}

/** What was left empty or unfinished is no answer. */
function answersFrom({ mobile, dob, cc }: Record<'mobile' | 'dob' | 'cc', string>) {
  const answers: ChallengeAnswers = {};
  const birthday = readShortDate(dob);
  if (mobile) answers.PHONE_NUMBER = mobile;
  if (birthday) answers.DATE_OF_BIRTH = birthday.format('YYYY-MM-DD');
  if (cc) answers.CREDIT_CARD = cc;
  return answers;
}
