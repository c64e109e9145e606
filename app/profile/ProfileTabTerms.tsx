import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { useNavigation } from '../base/navigation/useNavigation';
import { settings } from '../base/settings';
import { t } from '../i18n/translator';
import { getIsLoyaltyEnabled } from '../rewards/store/selectors';
import { TLText } from '../ui/text/TLText';
import { UnderlinedLink } from '../ui/text/UnderlinedLink';
import { atoms } from '../ui/theme/theme';
import { getCountryCode } from './store/consumerSelectors';

const terms = 'consumer.profileTab.terms';

/** The small print of the rewards programme, which only Great Britain asks for. */
export function ProfileTabTerms({ containerStyle }: { containerStyle?: StyleProp<ViewStyle> }) {
  const navigation = useNavigation();
  const countryCode = useSelector(getCountryCode);
  const hasRewards = useSelector(getIsLoyaltyEnabled);
  if (countryCode !== 'GB' || !hasRewards) return null;
  return (
    <View style={[atoms.mt2, atoms.mb4, containerStyle]}>
      <TLText style={small}>
        <Link name="link1" onPress={() => navigation.navigate('termsWebView')} />
        {t(`${terms}.copy1`, { appName: settings.appName })}
        <Link name="link2" onPress={() => navigation.navigate('loyaltyTermsWebView')} />
        {t(`${terms}.copy2`)}
        <Link name="link3" onPress={() => navigation.navigate('privacyWebView')} />
      </TLText>
    </View>
  );
}

const Link = ({ name, onPress }: { name: string; onPress: () => void }) => (
  <UnderlinedLink I18nId={`${terms}.${name}`} style={small} onPress={onPress} />
);

const small = [atoms.f7, atoms.gray40];
