import { TouchableOpacity } from 'react-native';
import { isIOS } from '../../base/platformHelpers';
import { t } from '../../i18n/translator';
import { BiometricIcon } from '../../icons/IconIndex';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';
import { appleUnlocking } from '../store/appleUnlocking';

export const BiometricLoginButton = ({ onPress }: { onPress: () => void }) => (
  <TouchableOpacity accessibilityRole="button" style={[atoms.aic, atoms.asc]} onPress={onPress}>
    <BiometricIcon size={80} backgroundColor="#A0E3CD" borderColor="transparent" noText />
    <TLText style={[atoms.f5, atoms.b, atoms.tc, atoms.mt2]}>
      {t('helper.biometrics.loginWithType', {
        biometricType: isIOS ? appleUnlocking : t('helper.biometrics.authenticationDefault'),
      })}
    </TLText>
  </TouchableOpacity>
);
