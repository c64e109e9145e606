/*
 * Collects e-mail, password and mobile number and sends them together. `useCredentialsForm` holds
 * the values, starting from those in the store, and `useCheck` supplies the validity and error
 * text of the e-mail and the number. The service's reply comes back through the registration state
 * as a key and a message.
 */
import { useSelector } from 'react-redux';
import { MINIMUM_PHONE_NUMBER_LENGTH } from '../../base/constants/limits';
import type { CountryCode } from '../../base/settings';
import { t } from '../../i18n/translator';
import { dismissKeyboard } from '../../platform/keyboard';
import { getCountryCode, getEmail } from '../../profile/store/consumerSelectors';
import { TLButton } from '../../ui/buttons/TLButton';
import { TLPasswordInput } from '../../ui/inputs/TLPasswordInput';
import { TLValidatedTextInput } from '../../ui/inputs/TLValidatedTextInput';
import { TLMobileInputGroup } from '../../ui/mobile/TLMobileInputGroup';
import { atoms } from '../../ui/theme/theme';
import { isValidEmail, isValidPhoneNumber } from '../checks/contacts';
import { ErrorLine } from '../forms/ErrorLine';
import { useCredentialsForm } from '../forms/useCredentialsForm';
import { getRegoState } from '../store/selectors';
import { useFieldOrder } from '../useFieldOrder';
import { useCheck } from './useCheck';

const PAUSE_IN_MOBILE = 500;
/**
 * Milliseconds between the choice of a country and the focus on the number, so that the list is
 * out of the way first.
 */
const COUNTRY_LIST_CLOSES = 700;

/** Step 1: e-mail, password and mobile number. */
export function RegisterCredentialsStep() {
  // This default and the `??` below turn missing values into empty strings, which the controlled
  // inputs and the reading of `form.mobile.length` need.
  const { isFetching, mobile = '', errorKey, errorMessage } = useSelector(getRegoState);
  const email = useSelector(getEmail) ?? '';
  const countryCode = useSelector(getCountryCode);
  const form = useCredentialsForm({ email, mobile, countryCode });
  const emailCheck = useCheck(isValidEmail, form.email);
  const mobileCheck = useCheck(isValidPhoneNumber, form.mobile);
  const { place, focus } = useFieldOrder<'email' | 'password' | 'mobile'>();
  // The password only has to be non-empty here. Its further rules are left to the service, whose
  // `invalid_new_password` reply is shown at the field.
  const isValid = emailCheck.isValid && form.password !== '' && mobileCheck.isValid;

  // The check gets what `setMobile` returns for this keystroke. `form.mobile` would still be the
  // number of the last render, one keystroke behind.
  const typeMobile = (text: string) => mobileCheck.runAfter(PAUSE_IN_MOBILE, form.setMobile(text));
  function chooseCountry(chosen: CountryCode) {
    form.setCountryCode(chosen);
    setTimeout(() => focus('mobile'), COUNTRY_LIST_CLOSES);
  }
  function submit() {
    dismissKeyboard();
    // The keyboard's go key also leads here, where the button's `disabled` has no effect. With an
    // invalid form the keyboard closes and nothing is sent.
    if (isValid) form.send();
  }

  return (
    <>
      <TLValidatedTextInput
        {...place('email', 'password')}
        placeholder={t('register.onboardingScreen.email')}
        accessibilityLabel="email"
        keyboardType="email-address"
        autoComplete="email"
        autoCapitalize="none"
        autoCorrect={false}
        value={form.email}
        error={emailCheck.error}
        onChangeText={form.setEmail}
        frontendValidation={() => emailCheck.run(form.email)}
      />
      <TLPasswordInput
        {...place('password', 'mobile')}
        placeholder={t('register.form.passwordPlaceholder')}
        accessibilityLabel="password"
        autoCapitalize="none"
        autoCorrect={false}
        registrationRedesignV1Enabled
        value={form.password}
        error={errorKey === 'invalid_new_password' && errorMessage}
        onChangeText={form.setPassword}
      />
      <TLMobileInputGroup
        {...place('mobile')}
        returnKeyType="go"
        containerStyle={atoms.mt3}
        enabledCountryCodes={form.enabledCountryCodes}
        countryCode={form.countryCode}
        value={form.mobile}
        error={mobileCheck.error}
        onCountryCodeChange={chooseCountry}
        onChangeText={typeMobile}
        onSubmitEditing={submit}
      />
      <ErrorLine text={errorMessage} />
      <TLButton
        I18nId="register.button.continue"
        disabled={!isValid || form.mobile.length < MINIMUM_PHONE_NUMBER_LENGTH || isFetching}
        loading={isFetching}
        style={atoms.mt4}
        onPress={submit}
      />
    </>
  );
}
