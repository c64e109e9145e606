import { TouchableOpacity, View } from 'react-native';
import { useNavigation } from '../base/navigation/useNavigation';
import { t } from '../i18n/translator';
import { requestContext } from '../services/request/requestContext';
import { TLButton } from '../ui/buttons/TLButton';
import { TLText } from '../ui/text/TLText';
import { clearOfBar } from '../ui/theme/clearOfBar';
import { rounded } from '../ui/theme/rounded';
import { atoms } from '../ui/theme/theme';
import { HelpAndTerms } from './HelpAndTerms';

interface Props {
  isOnOuterPage: boolean;
  onRegister: () => void;
  onLogIn: () => void;
}

/** The ways out of onboarding, under all pages. */
export const OnboardingFooter = ({ isOnOuterPage, onRegister, onLogIn }: Props) => (
  <View style={panel}>
    <TLButton
      type="primary-dark"
      semiRounded
      buttonV2
      I18nId="launch.createAnAccount"
      accessibilityLabel="register"
      testID="register"
      onPress={onRegister}
    />
    <TouchableOpacity
      accessibilityRole="link"
      accessibilityLabel="existing account"
      testID="existingAccountButton"
      style={[atoms.asc, atoms.pa3]}
      onPress={onLogIn}
    >
      <TLText style={[atoms.f5, atoms.b, atoms.tc, atoms.underline]}>
        {t('launch.loginInstead')}
      </TLText>
    </TouchableOpacity>
    {requestContext.getCountryCode() === 'GB' && <BritishTerms isVisible={isOnOuterPage} />}
    <HelpAndTerms color="gray40" />
  </View>
);

/** Keeps its room while it is hidden, so that the footer has one height on all pages. */
function BritishTerms({ isVisible }: { isVisible: boolean }) {
  const navigation = useNavigation();
  return (
    <TouchableOpacity
      accessibilityRole="link"
      aria-hidden={!isVisible}
      disabled={!isVisible}
      style={[atoms.asc, atoms.mb3, { opacity: isVisible ? 1 : 0 }]}
      onPress={() => navigation.navigate('termsWebView')}
    >
      <TLText style={[atoms.f7, atoms.tc, atoms.gray40]}>
        {t('launch.taglines.onboardingTaC')}
      </TLText>
    </TouchableOpacity>
  );
}

const panel = [atoms.w_100, atoms.pa3, atoms.bg_white, rounded(24), atoms.br__top, clearOfBar(16)];
