import { TouchableOpacity, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { postAuthNext } from '../../base/launch/actions';
import { t } from '../../i18n/translator';
import { BiometricIcon } from '../../icons/IconIndex';
import { SafeAreaView } from '../../platform/SafeAreaView';
import { TLButton } from '../../ui/buttons/TLButton';
import { TLCloseButton } from '../../ui/iconButtons/TLCloseButton';
import { TLGradientSeparator } from '../../ui/layout/TLGradientSeparator';
import { TLLoadingContainer } from '../../ui/screens/TLLoadingContainer';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';
import { BiometricAuth } from '../credentials/BiometricAuth';
import { toggleTouchID } from '../store/actions';

/** Offered once, after a login with a password. */
export function BiometricsRegistrationPrompt() {
  const dispatch = useDispatch();
  const skip = () => dispatch(postAuthNext());
  const toggleTouchIDPressed = () => dispatch(toggleTouchID(true));
  const authenticationMethod = BiometricAuth.authenticationMethod();
  const text = (name: string) =>
    t(`login.biometricsRegistrationContainer.${name}`, { authenticationMethod });

  return (
    <SafeAreaView edges={['top', 'bottom']} style={[atoms.flx_i, atoms.bg_white]}>
      <TLLoadingContainer scroll style={atoms.pt0}>
        <TLCloseButton onPress={skip} />
        <View style={[atoms.flx_grow, atoms.aic, atoms.jcc]}>
          <BiometricIcon hasShadow style={{ width: '60%', maxWidth: 250 }} />
        </View>
        <TLGradientSeparator />
        <TLText accessibilityRole="header" style={[atoms.f3, atoms.b, atoms.tc, atoms.mt3]}>
          {text('loginMethod')}
        </TLText>
        <TLText style={[atoms.f5, atoms.tc, atoms.mv3]}>{text('enableMethod')}</TLText>
        <TLButton accessibilityLabel="allow-touch-id" onPress={toggleTouchIDPressed}>
          {text('enableButton')}
        </TLButton>
        <TouchableOpacity accessibilityRole="button" style={atoms.mt4} onPress={skip}>
          <TLText style={[atoms.f5, atoms.b, atoms.tc, atoms.darkGray]}>{text('skip')}</TLText>
        </TouchableOpacity>
      </TLLoadingContainer>
    </SafeAreaView>
  );
}
