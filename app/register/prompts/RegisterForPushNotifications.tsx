import { ScrollView, TouchableOpacity, View } from 'react-native';
import { useSelector } from 'react-redux';
import { t } from '../../i18n/translator';
import { SafeAreaView } from '../../platform/SafeAreaView';
import { getCountryCode } from '../../profile/store/consumerSelectors';
import { TLButton } from '../../ui/buttons/TLButton';
import { TLCloseButton } from '../../ui/iconButtons/TLCloseButton';
import { TLText } from '../../ui/text/TLText';
import { atoms, palette } from '../../ui/theme/theme';
import { getRegisterPromptImage } from './getRegisterPromptImage';
import { usePushPrompt } from './usePushPrompt';

const text = (key: string) => t(`register.pushNotifications.${key}`);

/** Offered once on each iPhone. */
export function RegisterForPushNotifications() {
  const countryCode = useSelector(getCountryCode);
  const { allow, skip } = usePushPrompt();
  const Picture = getRegisterPromptImage('notificationPhone', countryCode)?.image;

  return (
    <SafeAreaView edges={['top', 'bottom']} style={[atoms.flx_i, atoms.bg_primary]}>
      <View style={atoms.flx_i}>
        <TLCloseButton
          color={palette.black}
          testID="registerForPushNotificationPromptButton"
          onPress={skip}
        />
        <ScrollView contentContainerStyle={[atoms.flx_grow, atoms.ph4, atoms.pb4]}>
          <View aria-hidden style={[atoms.flx_i, atoms.mt5, atoms.mb4]}>
            {Picture && <Picture />}
          </View>
          <TLText accessibilityRole="header" style={[atoms.f3, atoms.b, atoms.tc]}>
            {text('sendNotifications')}
          </TLText>
          <TLText style={[atoms.f5, atoms.tc, atoms.mv3]}>{text('specialOffers')}</TLText>
          <TLButton type="primary-dark" accessibilityLabel="allow-notifications" onPress={allow}>
            {text('allowNotifications')}
          </TLButton>
          <TouchableOpacity accessibilityRole="button" style={atoms.mt4} onPress={skip}>
            <TLText style={[atoms.f5, atoms.b, atoms.tc]}>{text('noThanks')}</TLText>
          </TouchableOpacity>
        </ScrollView>
      </View>
    </SafeAreaView>
  );
}
