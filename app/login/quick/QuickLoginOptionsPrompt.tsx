import { TouchableOpacity, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { postAuthNext } from '../../base/launch/actions';
import type { ScreenProps } from '../../base/navigation/table';
import { t } from '../../i18n/translator';
import { ChevronIconThin } from '../../icons/IconIndex';
import { SafeAreaView } from '../../platform/SafeAreaView';
import { TLLoadingContainer } from '../../ui/screens/TLLoadingContainer';
import { TLBlueLink } from '../../ui/text/TLBlueLink';
import { TLHeader } from '../../ui/text/TLHeader';
import { TLText } from '../../ui/text/TLText';
import { rounded } from '../../ui/theme/rounded';
import { atoms, palette } from '../../ui/theme/theme';
import { BiometricAuth } from '../credentials/BiometricAuth';
import { toggleTouchID } from '../store/actions';

declare global {
  interface RouteParameters {
    quickLoginOptionsPrompt: {
      touchIDAvailable?: boolean;
    };
  }
}

/** Offered once, after a login with a password: the phone's own way, a PIN or neither. */
export function QuickLoginOptionsPrompt({ navigation }: ScreenProps<'quickLoginOptionsPrompt'>) {
  const dispatch = useDispatch();
  const touchIDAvailable = navigation.state.params?.touchIDAvailable === true;
  const authenticationMethod = BiometricAuth.authenticationMethod();
  const text = (name: string) => t(`login.quickLoginOptions.${name}`, { authenticationMethod });

  return (
    <SafeAreaView edges={['top', 'bottom']} style={[atoms.flx_i, atoms.bg_white]}>
      <TLLoadingContainer scroll>
        <TLHeader>{text('header')}</TLHeader>
        <TLText style={[atoms.f5, atoms.mv3]}>
          {text(touchIDAvailable ? 'subHeader' : 'subHeaderPinOnly')}
        </TLText>
        <View style={[atoms.ba, atoms.b__strokeGray, atoms.mv3, rounded(8)]}>
          {touchIDAvailable && (
            <View style={[atoms.bb, atoms.b__strokeGray]}>
              <Option
                text={text('enableBiometrics')}
                label="allow-touch-id"
                onPress={() => dispatch(toggleTouchID(true))}
              />
            </View>
          )}
          <Option
            text={text('codeSetup')}
            label="allow-pin-code"
            onPress={() => navigation.navigate('pinCodeRegistration')}
          />
        </View>
        <TLBlueLink
          I18nId="login.quickLoginOptions.skip"
          onPress={() => dispatch(postAuthNext())}
        />
      </TLLoadingContainer>
    </SafeAreaView>
  );
}

interface OptionProps {
  text: string;
  label: string;
  onPress: () => void;
}

const Option = ({ text, label, onPress }: OptionProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel={label}
    style={[atoms.flx_row, atoms.jcsb, atoms.aic, atoms.pa3]}
    onPress={onPress}
  >
    <TLText style={[atoms.f5, atoms.flx_i]}>{text}</TLText>
    <ChevronIconThin color={palette.black} />
  </TouchableOpacity>
);
