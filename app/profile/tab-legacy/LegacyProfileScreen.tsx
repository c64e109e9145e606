/*
 * Shows the profile tab as a plain list of rows, with the consumer's name above and a banner
 * below. What a row does comes mostly from `useProfileMenu`, which also tells which optional rows
 * and banners apply. The rows are first gathered as data, then cleared of the hidden ones and only
 * then drawn. The one state held here is that a sign-out has begun, which keeps the loading state
 * away meanwhile.
 */
import { Fragment, type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import type { ScreenProps } from '../../base/navigation/table';
import { t } from '../../i18n/translator';
import {
  HelpCenterIcon,
  HowItWorksIcon,
  LoginSettingsIcon,
  LogoutIcon,
  PaymentMethodsIcon,
  ProfileIcon,
  TolVenarIcon,
  TolvenarCardIcon,
} from '../../icons/IconIndex';
import { TLLoadingContainer } from '../../ui/screens/TLLoadingContainer';
import { atoms, palette } from '../../ui/theme/theme';
import { ConsumerNameText } from '../ConsumerNameText';
import { PlainProfileRow } from '../PlainProfileRow';
import { Separator } from '../Separator';
import { getSocialShareUrlFeature } from '../store/consumerFlagSelectors';
import { getIsFetching } from '../store/consumerSelectors';
import { SocialShareBanner } from '../tab/SocialShareBanner';
import { useProfileMenu } from '../tab/useProfileMenu';
import { ReferralPromoBanner } from './ReferralPromoBanner';

/**
 * `key` is both the React key and the translation key of the row's name, so it has to be unique
 * within the list.
 */
const row = (key: string, icon: ReactNode, onPress: () => void) => ({ key, icon, onPress });

export function LegacyProfileScreen({ navigation }: ScreenProps) {
  const menu = useProfileMenu();
  const isFetching = useSelector(getIsFetching);
  const hasSocialShare = useSelector(getSocialShareUrlFeature);
  const [isSigningOut, setIsSigningOut] = useState(false);

  // `getIsFetching` is also true while the authentication slice is busy. The flag is set before
  // the sign-out starts, so `isLoading` stays false for its whole length. Nothing here sets the
  // flag back.
  function logOut() {
    setIsSigningOut(true);
    menu.logOut();
  }

  // An optional row is `false` when its condition is, and the filter takes out exactly that value.
  // The conditions must therefore be real booleans: an undefined one would stay in the list and
  // fail when it is destructured below.
  const rows = [
    row('profile.rowProfile', <ProfileIcon />, menu.openDetails),
    row('profile.rowHowItWorks', <HowItWorksIcon />, menu.openHowItWorks),
    menu.hasCard && row('profile.rowTolvenarCard', <TolvenarCardIcon />, menu.openCard),
    menu.hasRewards && row('loyalty.title', rewardsIcon, () => navigation.navigate('loyalty')),
    row('profile.rowHelp', <HelpCenterIcon />, menu.openHelp),
    row('profile.rowPaymentMethods', <PaymentMethodsIcon />, () =>
      navigation.navigate('paymentList'),
    ),
    row('profile.rowLoginSettings', <LoginSettingsIcon />, menu.openLoginSettings),
    row('profile.rowLogout', <LogoutIcon />, logOut),
  ].filter((shown) => shown !== false);

  // The separators go by the place in the filtered list, so the first row has none above it,
  // whichever rows are hidden. The social banner shows only without a referral offer, so the two
  // banners do not appear together.
  return (
    <TLLoadingContainer
      scroll
      isLoading={isFetching && !isSigningOut}
      header={<ConsumerNameText hasGreetingPrefix accessibilityRole="header" style={greeting} />}
      style={atoms.ph0}
    >
      {rows.map(({ key, icon, onPress }, place) => (
        <Fragment key={key}>
          {place > 0 && <Separator />}
          <PlainProfileRow name={t(key)} icon={icon} onPress={onPress} />
        </Fragment>
      ))}
      {menu.hasReferral && <ReferralPromoBanner navigateToReferral={menu.openReferral} />}
      {hasSocialShare && !menu.hasReferral && (
        <>
          <Separator />
          <View style={atoms.mh4}>
            <SocialShareBanner
              title={t('profile.socialShareTitle')}
              subtitle={t('profile.socialShareInAppBannerSubtitle')}
            />
          </View>
        </>
      )}
      <View style={{ height: 100 }} />
    </TLLoadingContainer>
  );
}

/**
 * This and the icon below are made once for the module, so each render passes on the same objects.
 * They may stand after the component because it reads them only when it renders.
 */
const greeting = [atoms.f2, atoms.b, atoms.mh4, atoms.mb3];
const rewardsIcon = <TolVenarIcon color={palette.darkGray} style={{ height: 22 }} />;
