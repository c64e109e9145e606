/*
 * Draws the profile menu as one bordered card of pressable rows. Flags and most actions come from
 * `useProfileMenu`; this design adds its own payment route and its own analytics context for
 * rewards. Rows are first collected in display order, then stripped of those switched off, then
 * drawn.
 */
import { Fragment, type ReactNode } from 'react';
import { TouchableOpacity, View } from 'react-native';
import { useNavigation } from '../../base/navigation/useNavigation';
import {
  HelpIcon,
  HIWIcon,
  LoginSettingsIconBlack,
  LogoutIconBlack,
  PaymentMethodsIconBlack,
  ProfileDetailsIcon,
  TLCardIcon,
  TolVenarIcon,
} from '../../icons/IconIndex';
import { TLListSeparator } from '../../ui/screens/TLListSeparator';
import { TLText } from '../../ui/text/TLText';
import { rounded } from '../../ui/theme/rounded';
import { atoms } from '../../ui/theme/theme';
import { NotificationIcon } from '../NotificationIcon';
import { useProfileMenu } from '../tab/useProfileMenu';

/**
 * The name is the last part of the translation key, and the whole key also serves as the React
 * key, so no two rows may share a name.
 */
const row = (name: string, icon: ReactNode, action: () => void) => ({
  I18nId: `consumer.profileTab.${name}`,
  icon,
  action,
});

/** One outlined card. */
export function ProfileV1Rows() {
  const navigation = useNavigation();
  const menu = useProfileMenu();

  const openRewards = () => menu.openRewards({ context: 'Row button' });
  // The target is chosen on pressing. Only the older payment list takes parameters, and it is told
  // here to hide its done button, which the V2 rows leave out.
  const openPayments = () =>
    menu.hasNewPayments
      ? navigation.navigate('paymentMethods')
      : navigation.navigate('paymentList', { saveOnSelect: true, showDoneButton: false });

  // A flag that is off leaves `false` in the list, and the filter drops exactly that value;
  // `undefined` would pass it and break the destructuring below.
  const rows = [
    row('details', <ProfileDetailsIcon />, menu.openDetails),
    menu.hasRewards && row('loyalty', <TolVenarIcon size={24} />, openRewards),
    row('payments', <PaymentMethodsIconBlack />, openPayments),
    menu.hasCard && row('tlcard', <TLCardIcon />, menu.openCard),
    menu.hasNotifications && row('notifications', <NotificationIcon />, menu.openNotifications),
    row('help', <HelpIcon />, menu.openHelp),
    row('hiw', <HIWIcon />, menu.openHowItWorks),
    row('settings', <LoginSettingsIconBlack />, menu.openLoginSettings),
    row('logout', <LogoutIconBlack />, menu.logOut),
  ].filter((shown) => shown !== false);

  // `place` counts the rows left after filtering, so separators fall only between visible rows:
  // four rows get three.
  return (
    <View style={[atoms.ba, atoms.b__strokeGray, rounded(16), atoms.mv3]}>
      {rows.map(({ I18nId, icon, action }, place) => (
        <Fragment key={I18nId}>
          {place > 0 && <TLListSeparator style={atoms.mh0} />}
          <TouchableOpacity
            accessibilityRole="button"
            style={[atoms.flx_row, atoms.aic, atoms.pa3]}
            onPress={() => action()}
          >
            <View style={[atoms.w2, atoms.aic, atoms.mr2]}>{icon}</View>
            <TLText I18nId={I18nId} style={[atoms.flx_i, atoms.f5]} />
          </TouchableOpacity>
        </Fragment>
      ))}
    </View>
  );
}
