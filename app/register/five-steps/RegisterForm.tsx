import { useSelector } from 'react-redux';
import { DEFAULT_COUNTRY_CODES_BY_REGION } from '../../base/constants/regions';
import { settings } from '../../base/settings';
import { t } from '../../i18n/translator';
import { dismissKeyboard } from '../../platform/keyboard';
import { fieldErrors } from '../../services/errorHelpers';
import { TLSecuredInput } from '../../ui/inputs/TLSecuredInput';
import { TLValidatedInput } from '../../ui/inputs/TLValidatedInput';
import { TLMobileInput } from '../../ui/mobile/TLMobileInput';
import { TLOnboardingContainer } from '../../ui/screens/TLOnboardingContainer';
import { atoms } from '../../ui/theme/theme';
import { ErrorLine } from '../forms/ErrorLine';
import { useCredentialsForm } from '../forms/useCredentialsForm';
import { getRegoState } from '../store/selectors';
import { useFieldOrder } from '../useFieldOrder';
import { RegisterStepFooter } from './RegisterStepFooter';

const fieldByError = {
  existing_phone_number: 'mobile',
  failed_to_send_sms_verification_code: 'mobile',
  invalid_new_password: 'password',
  conflict: 'email',
};

/** Step 1. It checks nothing: the service answers. */
export function RegisterForm() {
  const { isFetching, errorKey = '', errorMessage = '' } = useSelector(getRegoState);
  const countryCode = DEFAULT_COUNTRY_CODES_BY_REGION[settings.defaultRegion];
  const form = useCredentialsForm({ email: '', mobile: '', countryCode });
  const { place } = useFieldOrder<'email' | 'password' | 'mobile'>();
  const errors = fieldErrors(fieldByError, errorKey, errorMessage);

  function submit() {
    dismissKeyboard();
    form.send();
  }

  return (
    <TLOnboardingContainer header={t('register.form.header')} style={atoms.pt0}>
      <TLValidatedInput
        {...place('email', 'password')}
        placeholder={t('register.form.emailPlaceholder')}
        accessibilityLabel="email"
        testID="email"
        keyboardType="email-address"
        autoComplete="email"
        autoCapitalize="none"
        autoFocus
        value={form.email}
        error={errors.email}
        onChangeText={form.setEmail}
      />
      <TLSecuredInput
        {...place('password', 'mobile')}
        placeholder={t('register.form.passwordPlaceholder')}
        accessibilityLabel="password"
        testID="password"
        autoCapitalize="none"
        showPasswordStrengthMeter
        value={form.password}
        error={errors.password}
        onChangeText={form.setPassword}
      />
      <TLMobileInput
        componentRef={place('mobile').ref}
        testID="mobile"
        enabledCountryCodes={form.enabledCountryCodes}
        countryCode={form.countryCode}
        value={form.mobile}
        error={errors.mobile}
        onCountryCodeChange={form.setCountryCode}
        onChange={({ nativeEvent }) => form.setMobile(nativeEvent.text)}
        onSubmitEditing={submit}
      />
      <ErrorLine text={errors.defaultError} />
      <RegisterStepFooter
        step={1}
        testID="registerButton"
        isLoading={isFetching}
        onPress={submit}
      />
    </TLOnboardingContainer>
  );
}
