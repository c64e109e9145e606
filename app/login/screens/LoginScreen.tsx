import { useRef, useState } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { autoFill, testDev } from '../../base/buildSwitches';
import type { ScreenProps } from '../../base/navigation/table';
import { t } from '../../i18n/translator';
import { dismissKeyboard } from '../../platform/keyboard';
import { ProductAnalytics } from '../../services/analytics/ProductAnalytics';
import { getRegistrationRedesignV1Enabled } from '../../services/flags/store/selectors';
import { TLNextButton } from '../../ui/buttons/TLNextButton';
import type { TLInputHandle } from '../../ui/inputs/TLInput';
import { TLSecuredInput } from '../../ui/inputs/TLSecuredInput';
import { TLValidatedInput } from '../../ui/inputs/TLValidatedInput';
import { TLOnboardingContainer } from '../../ui/screens/TLOnboardingContainer';
import { TLBlueLink } from '../../ui/text/TLBlueLink';
import { TLErrorText } from '../../ui/text/TLErrorText';
import { atoms } from '../../ui/theme/theme';
import { login } from '../store/actions';
import { getAuth } from '../store/selectors';
import { testPassword } from '../testPassword';

export function LoginScreen({ navigation }: ScreenProps) {
  const { isFetching, errorMessage, userEmail: existingEmail } = useSelector(getAuth);
  const registrationRedesignEnabled = useSelector(getRegistrationRedesignV1Enabled);
  const dispatch = useDispatch();
  const [email, setEmail] = useState(existingEmail ?? (autoFill ? testDev : ''));
  const [password, setPassword] = useState(autoFill && !existingEmail ? testPassword() : '');
  const passwordField = useRef<TLInputHandle>(null);

  const onLoginPressed = () => {
    dismissKeyboard();
    dispatch(login(email, password));
  };
  const onRequestPasswordReset = () => {
    navigation.navigate('resetPasswordEmailEntry', { resetEmail: email });
    ProductAnalytics.logEvent('Forgot Password - ForgotPassword - Clicked');
  };

  return (
    <TLOnboardingContainer
      header={t('login.header')}
      subheader={t('login.subHeader')}
      scrollToEnd // keeps the button above the keyboard
      style={[atoms.pt0, atoms.pb3]}
    >
      <TLValidatedInput
        placeholder={t('login.emailPlaceholder')}
        accessibilityLabel="email"
        keyboardType="email-address"
        autoComplete="username"
        autoCapitalize="none"
        autoCorrect={false}
        autoFocus={!existingEmail}
        returnKeyType="next"
        submitBehavior="submit"
        value={email}
        onChangeText={setEmail}
        onSubmitEditing={() => passwordField.current?.focus()}
      />
      <TLSecuredInput
        ref={passwordField}
        placeholder={t('login.passwordPlaceholder')}
        accessibilityLabel="password"
        autoCapitalize="none"
        autoCorrect={false}
        autoFocus={Boolean(existingEmail)}
        returnKeyType="go"
        value={password}
        onChangeText={setPassword}
        onSubmitEditing={onLoginPressed}
      />
      <TLErrorText style={atoms.mt3}>{errorMessage}</TLErrorText>
      <View style={[atoms.flx_row, atoms.jcsb, atoms.aic, atoms.mt3]}>
        <View style={[atoms.flx_i, atoms.mr3]}>
          <TLBlueLink I18nId="login.passwordReset" onPress={onRequestPasswordReset} />
          <View style={atoms.mt3}>
            <TLBlueLink
              I18nId="login.register"
              onPress={() => navigation.navigate('register', { registrationRedesignEnabled })}
            />
          </View>
        </View>
        <TLNextButton accessibilityLabel="login" isLoading={isFetching} onPress={onLoginPressed} />
      </View>
    </TLOnboardingContainer>
  );
}
