/*
 * Draws the login settings: an explanation of biometric login, the quick-login switches and the
 * list of sessions. The wording follows the phone, naming either Face ID or a fingerprint. The
 * icon beside the heading also takes the taps that bring up the testing menu at the bottom of the
 * page.
 */
import { Pressable, View } from 'react-native';
import { APPLE_UNLOCKING_TECH } from '../../base/constants/enumerations';
import type { ScreenProps } from '../../base/navigation/table';
import { isAndroid, isIOS } from '../../base/platformHelpers';
import { TestingMenu } from '../../devtools/TestingMenu';
import { useSecretTaps } from '../../devtools/useSecretTaps';
import { t } from '../../i18n/translator';
import { BiometricIcon } from '../../icons/IconIndex';
import { BiometricAuth } from '../../login/credentials/BiometricAuth';
import { device } from '../../platform/device';
import { TLLoadingContainer } from '../../ui/screens/TLLoadingContainer';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';
import { QuickLoginSwitches } from './QuickLoginSwitches';
import { Sessions } from './Sessions';

/**
 * Shortens the keys: `text('prefix')` reads `consumer.settings.iPhoneX.prefix`. The group serves
 * other phones too, despite its name.
 */
const text = (name: string) => t(`consumer.settings.iPhoneX.${name}`);
/**
 * The notch is taken as the sign of face unlocking, but only on iOS: an Android phone with a notch
 * still gets the fingerprint text. Callers pass the key for that text because its wording differs
 * from sentence to sentence, while the Face ID name is the same in all of them.
 */
const faceOr = (fingerText: string) =>
  isIOS && device.hasNotch ? APPLE_UNLOCKING_TECH.FACE_ID : text(fingerText);

export function SettingsScreen({ navigation }: ScreenProps) {
  const { isMenuShown, tap } = useSecretTaps();
  // The icon's pressable area is no accessibility element and is skipped by the tab key, so it
  // isn't offered as a button. The biometrics label is put together from three parts with spaces
  // between them, so a language orders its words through the prefix and the suffix.
  return (
    <TLLoadingContainer scroll split header={t('consumer.settings.header')}>
      <View style={[atoms.flx_row, atoms.aic, atoms.jcsb]}>
        <TLText accessibilityRole="header" style={[atoms.f4, atoms.b, { maxWidth: '75%' }]}>
          {BiometricAuth.authenticationCopy()}
        </TLText>
        <Pressable accessible={false} tabIndex={-1} testID="biometricIcon" onPress={tap}>
          <BiometricIcon size={60} noText />
        </Pressable>
      </View>
      <TLText
        I18nId="consumer.settings.featureToggle"
        interpolationValues={{ biometricType: faceOr('otherFingerprints') }}
        style={[atoms.f5, atoms.mt2]}
      />
      <TLText
        I18nId="settingsContainer.biometricDisclaimer"
        interpolationValues={{
          biometric1: faceOr('fingerprint'),
          biometric2: faceOr('registeredFingerprint'),
        }}
        style={[atoms.f6, atoms.darkestGray, atoms.mv2]}
      />
      <QuickLoginSwitches
        biometricsLabel={`${text('prefix')} ${faceOr('registeredFingerprint')} ${text('suffix')}`}
        pinLabel={t('consumer.settings.usePinCode')}
      />
      {isAndroid && <View style={{ height: 26 }} />}
      <Sessions />
      {isMenuShown && <TestingMenu navigation={navigation} />}
    </TLLoadingContainer>
  );
}
