import { TouchableOpacity, View } from 'react-native';
import { useDispatch } from 'react-redux';
import type { ScreenProps } from '../../base/navigation/table';
import { t } from '../../i18n/translator';
import { BiometricIcon } from '../../icons/IconIndex';
import { SafeAreaView } from '../../platform/SafeAreaView';
import { TLCloseButton } from '../../ui/iconButtons/TLCloseButton';
import { TLLoadingContainer } from '../../ui/screens/TLLoadingContainer';
import { AlertText } from '../../ui/text/AlertText';
import { TLText } from '../../ui/text/TLText';
import { atoms, getLineHeightForFont } from '../../ui/theme/theme';
import { BiometricAuth } from '../credentials/BiometricAuth';
import { touchIDFailure } from '../store/actions';
import { useFingerprint } from './useFingerprint';

declare global {
  interface RouteParameters {
    authAndroidTouchID: {
      /** The login that waits for this screen goes on. */
      touchIDSuccess: () => void;
    };
  }
}

/** Android has no question of its own for a finger. */
export function AuthAndroidTouchID({
  navigation,
  touchIDSuccess,
}: ScreenProps<'authAndroidTouchID'>) {
  const dispatch = useDispatch();
  const { phase, message } = useFingerprint({
    onRecognised() {
      navigation.goBack();
      touchIDSuccess();
    },
    onCancelled: (error) => dispatch(touchIDFailure(error)),
  });
  const onUserCancel = () => {
    dispatch(touchIDFailure());
    navigation.navigate('launch');
  };
  const authenticationMethod = BiometricAuth.authenticationMethod(true);

  return (
    <SafeAreaView edges={['top', 'bottom']} style={[atoms.flx_i, atoms.bg_white]}>
      <TLLoadingContainer scroll style={atoms.pt0}>
        <TLCloseButton onPress={onUserCancel} />
        <TLText semibold accessibilityRole="header" style={[atoms.f2, atoms.mt5]}>
          {t('login.header')}
        </TLText>
        <TLText style={[atoms.f5, atoms.mt3]}>
          {t('login.androidFingerprintLoginScreen.description', { authenticationMethod })}
        </TLText>
        <View style={[atoms.flx_grow, atoms.aic, atoms.jcc]}>
          <BiometricIcon noText hasShadow style={{ width: '60%', maxWidth: 200 }} />
        </View>
        <TLText style={[atoms.f5, atoms.tc]}>
          {t('login.androidFingerprintLoginScreen.touchSensor', { authenticationMethod })}
        </TLText>
        <AlertText style={[atoms.f5, atoms.tc, atoms.mv3, oneLine, helperTextColor[phase]]}>
          {message === 'Touch Sensor' ? '' : message}
        </AlertText>
        <TouchableOpacity accessibilityRole="button" onPress={onUserCancel}>
          <TLText style={[atoms.f5, atoms.b, atoms.tc]}>
            {t('login.androidFingerprintLoginScreen.onCancel')}
          </TLText>
        </TouchableOpacity>
      </TLLoadingContainer>
    </SafeAreaView>
  );
}

const oneLine = { minHeight: getLineHeightForFont('f5') };
const helperTextColor = {
  normal: atoms.darkGray,
  warn: atoms.accessory5,
  fail: atoms.accessory5,
  success: atoms.successText,
};
