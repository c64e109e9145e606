import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { getIsFetching, getLaunchError } from '../../base/launch/selectors';
import { showOnboardingModel } from '../../base/navigation/navigationActions';
import type { ScreenProps } from '../../base/navigation/table';
import { t } from '../../i18n/translator';
import { HelpAndTerms } from '../../onboarding/HelpAndTerms';
import { SafeAreaView } from '../../platform/SafeAreaView';
import { ProductAnalytics } from '../../services/analytics/ProductAnalytics';
import { getIsOffline } from '../../services/device/store/selectors';
import { getRegistrationRedesignV1Enabled } from '../../services/flags/store/selectors';
import { TLLogo } from '../../ui/brand/TLLogo';
import { TLButton } from '../../ui/buttons/TLButton';
import { TLHelpButton } from '../../ui/iconButtons/TLHelpButton';
import { TLLoadingContainer } from '../../ui/screens/TLLoadingContainer';
import { AlertText } from '../../ui/text/AlertText';
import { TLText } from '../../ui/text/TLText';
import { atoms, palette } from '../../ui/theme/theme';
import { touchIDLogin } from '../store/actions';
import { getDeviceLoginFailed, getIsTouchIDEnabled } from '../store/selectors';
import { BiometricLoginButton } from './BiometricLoginButton';

/** Where a consumer who is not signed in starts. */
export function LaunchScreen({ navigation }: ScreenProps) {
  const isFetching = useSelector(getIsFetching);
  const isOffline = useSelector(getIsOffline);
  const launchError = useSelector(getLaunchError);
  const errorMessage = isOffline ? t('errors.noConnection') : launchError;
  const isTouchIDEnabled = useSelector(getIsTouchIDEnabled);
  const deviceLoginFailed = useSelector(getDeviceLoginFailed);
  const registrationRedesignEnabled = useSelector(getRegistrationRedesignV1Enabled);
  const dispatch = useDispatch();

  const logIn = () => {
    navigation.navigate('login');
    ProductAnalytics.logEvent('Onboarding - Login - Clicked');
  };
  const register = () => {
    navigation.navigate('register', { registrationRedesignEnabled });
    ProductAnalytics.logEventWithProps('Onboarding - CreateNewAccount - Clicked', {
      registrationRedesignEnabled,
    });
  };

  return (
    <SafeAreaView edges={['top', 'bottom']} style={[atoms.flx_i, atoms.bg_primary]}>
      <TLLoadingContainer scroll isLoading={isFetching} style={atoms.pt3}>
        <TLHelpButton
          type="outline"
          size={24}
          color={palette.black}
          style={atoms.asfe}
          onPress={() => navigation.dispatch(showOnboardingModel())}
        />
        <View style={[atoms.flx_grow, atoms.jcc]}>
          <TLLogo style={[atoms.w_80, atoms.asc]} />
          <View style={atoms.mv4}>
            <TLText accessibilityRole="header" style={tagline}>
              {t('launch.tagline.1')}
            </TLText>
            <TLText style={tagline}>{t('launch.tagline.2')}</TLText>
          </View>
          <TLButton
            type="primary"
            I18nId="launch.login"
            accessibilityLabel="existing account"
            testID="existingAccountButton"
            style={atoms.bg_white}
            onPress={logIn}
          />
          <TLButton
            type="primary-dark"
            I18nId="launch.register"
            accessibilityLabel="register"
            testID="register"
            style={atoms.mt3}
            onPress={register}
          />
          {errorMessage ? (
            <AlertText style={[atoms.f5, atoms.tc, atoms.mt3]}>{errorMessage}</AlertText>
          ) : null}
          {isTouchIDEnabled && !deviceLoginFailed && (
            <View style={atoms.mt4}>
              <BiometricLoginButton onPress={() => dispatch(touchIDLogin())} />
            </View>
          )}
        </View>
        <HelpAndTerms color="black" />
      </TLLoadingContainer>
    </SafeAreaView>
  );
}

const tagline = [atoms.f4, atoms.b, atoms.tc];
