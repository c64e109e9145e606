import { TouchableOpacity } from 'react-native';
import { t } from '../../i18n/translator';
import { BiometricIcon } from '../../icons/IconIndex';
import { device } from '../../platform/device';
import { APPLE_UNLOCKING_TECH } from '../../shell/constants/enumerations';
import { isIOS } from '../../shell/platformHelpers';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';

export const BiometricLoginButton = ({ onPress }: { onPress: () => void }) => (
  <TouchableOpacity accessibilityRole="button" style={[atoms.aic, atoms.asc]} onPress={onPress}>
    <BiometricIcon size={80} backgroundColor="#A0E3CD" borderColor="transparent" noText />
    <TLText style={[atoms.f5, atoms.b, atoms.tc, atoms.mt2]}>
      {t('helper.biometrics.loginWithType', { biometricType: biometricType() })}
    </TLText>
  </TouchableOpacity>
);

function biometricType() {
  if (!isIOS) return t('helper.biometrics.authenticationDefault');
  return device.hasNotch ? APPLE_UNLOCKING_TECH.FACE_ID : APPLE_UNLOCKING_TECH.TOUCH_ID;
}
