/*
 * Builds the list of rows for the V2 profile, in display order and already translated.
 * `useProfileMenu` supplies the flags and actions, and the layout flag removes the rows that the
 * standalone layout doesn't keep here. `ProfileV2Container` draws the result with `ProfileRow`.
 */
import { useSelector } from 'react-redux';
import { useNavigation } from '../../base/navigation/useNavigation';
import { t } from '../../i18n/translator';
import {
  GiftboxIcon,
  HelpIcon,
  HIWIcon,
  LoginSettingsIconBlack,
  LogoutIconBlack,
  PaymentMethodsIconBlack,
  ProfileDetailsIcon,
  TLCardIcon,
  TolVenarIcon,
} from '../../icons/IconIndex';
import { getAppIAV2Enabled } from '../../services/flags/store/selectors';
import { NotificationIcon } from '../NotificationIcon';
import { getReferralAmounts } from '../store/referralSelectors';
import type { Row } from './ProfileRow';
import { useProfileMenu } from './useProfileMenu';

/** With the new layout of the app, rewards and referral stand in the header. */
export function useRows(): Row[] {
  const navigation = useNavigation();
  const menu = useProfileMenu();
  // True in the older layout only. It guards the rewards, referral and how-it-works rows; the
  // first two would otherwise appear twice, here and in `ProfileListHeader`.
  const isTab = !useSelector(getAppIAV2Enabled);
  const { advocatePromo } = useSelector(getReferralAmounts);

  // Every label gets the referral amount, though only some texts use it: the referral row becomes
  // "Refer a friend, get $10", while "Help" stays as it is.
  const row = (name: string, icon: Row['icon'], action: Row['action']): Row => ({
    label: t(`consumer.profileTab.${name}`, { advocatePromo }),
    icon,
    action,
  });
  // Shares its context with the V1 row; `isLoyaltyV2` is what tells the two apart in the reports.
  const openRewards = () => menu.openRewards({ context: 'Row button', isLoyaltyV2: true });
  const openPayments = () =>
    menu.hasNewPayments
      ? navigation.navigate('paymentMethods')
      : navigation.navigate('paymentList');

  // Switched-off rows are `false` until the filter removes them. Only the rewards row asks for a
  // divider, which sets it off from the rest when it stands first.
  return [
    menu.hasRewards &&
      isTab && {
        ...row('loyalty', <TolVenarIcon size={24} />, openRewards),
        showDividerLine: true,
      },
    row('details', <ProfileDetailsIcon />, menu.openDetails),
    row('payments', <PaymentMethodsIconBlack />, openPayments),
    menu.hasCard && row('tlcard', <TLCardIcon />, menu.openCard),
    menu.hasReferral && isTab && row('referral', <GiftboxIcon />, menu.openReferral),
    menu.hasNotifications && row('notifications', <NotificationIcon />, menu.openNotifications),
    row('help', <HelpIcon />, menu.openHelp),
    isTab && row('hiw', <HIWIcon />, menu.openHowItWorks),
    row('settings', <LoginSettingsIconBlack />, menu.openLoginSettings),
    row('logout', <LogoutIconBlack />, menu.logOut),
  ].filter((shown) => shown !== false);
}
