import { ScrollView, TouchableOpacity, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { postAuthNext } from '../../base/launch/actions';
import type { ScreenProps } from '../../base/navigation/table';
import { SafeAreaView } from '../../platform/SafeAreaView';
import { getCountryCode } from '../../profile/store/consumerSelectors';
import { TLButton } from '../../ui/buttons/TLButton';
import { TLCloseButton } from '../../ui/iconButtons/TLCloseButton';
import { TLText } from '../../ui/text/TLText';
import { atoms, palette } from '../../ui/theme/theme';
import { getLoginPromptImage } from '../images/getLoginPromptImage';

/** Offered once, after a login with a password. */
export function PinCodePrompt({ navigation }: ScreenProps) {
  const country = useSelector(getCountryCode);
  const dispatch = useDispatch();
  const skip = () => dispatch(postAuthNext());
  const Picture = getLoginPromptImage('pinCodeRegisterPhone', country)?.image;

  return (
    <SafeAreaView edges={['top', 'bottom']} style={[atoms.flx_i, atoms.bg_primary]}>
      <View style={atoms.flx_i}>
        <TLCloseButton color={palette.black} onPress={skip} />
        <ScrollView contentContainerStyle={[atoms.flx_grow, atoms.ph4, atoms.pb4]}>
          <View aria-hidden style={[atoms.flx_i, atoms.mt5, atoms.mb4]}>
            {Picture && <Picture />}
          </View>
          <TLText
            accessibilityRole="header"
            I18nId="login.pinCodePromptContainer.pinSetup"
            style={[atoms.f3, atoms.b, atoms.tc]}
          />
          <TLText
            I18nId="login.pinCodePromptContainer.quickLogin"
            style={[atoms.f5, atoms.tc, atoms.mv3]}
          />
          <TLButton
            type="primary-dark"
            accessibilityLabel="allow-pin-code"
            I18nId="login.pinCodePromptContainer.codeSetup"
            onPress={() => navigation.navigate('pinCodeRegistration')}
          />
          <TouchableOpacity accessibilityRole="button" style={atoms.mt4} onPress={skip}>
            <TLText
              I18nId="login.pinCodePromptContainer.skip"
              style={[atoms.f5, atoms.b, atoms.tc]}
            />
          </TouchableOpacity>
        </ScrollView>
      </View>
    </SafeAreaView>
  );
}
