/*
 * Gathers what the profile can offer the current consumer, as flags from the store, together with
 * the actions that open each destination. The designs read the flags to decide what to draw and
 * bind the actions to their rows and banners. Nothing navigates or dispatches until an action is
 * called. Payments have only a flag here, since the designs pass different parameters to the
 * route.
 */
import { useDispatch, useSelector } from 'react-redux';
import { useNavigation } from '../../base/navigation/useNavigation';
import { signOut } from '../../login/store/actions';
import { getIsLoyaltyEnabled } from '../../rewards/store/selectors';
import { ProductAnalytics } from '../../services/analytics/ProductAnalytics';
import { getIsDeviceContactlessCompatible } from '../../services/device/store/selectors';
import {
  getProfileScreensRedesignV1Enabled,
  getReferralEnabled,
  getSettingsMarketingRedesignEnabled,
  getTolvenarCardEnabled,
} from '../../services/flags/store/selectors';
import { showHelpCenter } from '../../services/helpdesk/actions';
import { openLinkingURL } from '../../services/links/openLinkingURL';
import { fetchConsumerSession } from '../store/consumerActions';
import { getCountryCode } from '../store/consumerSelectors';
import { howItWorksLink } from './howItWorksLink';

/**
 * The flag alone isn't enough: on a device without contactless support the card stays hidden.
 */
const getHasCard = (state: StoreState) =>
  getTolvenarCardEnabled(state) && getIsDeviceContactlessCompatible(state);

/** What this consumer's profile offers, and where it leads: the same in all three designs. */
export function useProfileMenu() {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const countryCode = useSelector(getCountryCode);
  // The selectors in this object are hooks. They run on every render in the same order, so none
  // may move into a condition or an action.
  return {
    hasRewards: useSelector(getIsLoyaltyEnabled),
    hasCard: useSelector(getHasCard),
    hasReferral: useSelector(getReferralEnabled),
    hasNotifications: useSelector(getSettingsMarketingRedesignEnabled),
    hasNewPayments: useSelector(getProfileScreensRedesignV1Enabled),

    openDetails: () => navigation.navigate('updateProfile'),
    openCard: () => navigation.navigate('tolvenarCardSettings'),
    openReferral: () => navigation.navigate('referral'),
    openNotifications: () => navigation.navigate('marketing'),
    openHelp: () => dispatch(showHelpCenter()),
    // The address is built on pressing, so it takes the locale of that moment, but the country of
    // the last render.
    openHowItWorks: () => openLinkingURL({ url: howItWorksLink(countryCode) }),
    openLoginSettings() {
      // Starts a session refresh and navigates at once, without waiting for the answer.
      dispatch(fetchConsumerSession());
      navigation.navigate('settings');
    },
    // The event is logged unchanged and before navigating. Callers name the pressed element in
    // `context`, and `isLoyaltyV2` is either true or absent, so V1 reports carry no such property.
    openRewards(event: { context: string; isLoyaltyV2?: true }) {
      ProductAnalytics.logEventWithProps(
        'Loyalty Program - Profile Tab Vimro Button - Pressed',
        event,
      );
      navigation.navigate('loyalty');
    },
    logOut: () => dispatch(signOut()),
  };
}
