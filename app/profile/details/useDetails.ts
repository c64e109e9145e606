/*
 * Gathers from the store what the detail screens show, and pairs it with the navigation or action
 * behind each row. Small selectors decide by flags, country and membership whether optional rows
 * exist. The loading part fetches delivery addresses and, if missing, the profile, and tells when
 * the rows can be shown.
 */
import { useEffect, useState } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { useNavigation } from '../../base/navigation/useNavigation';
import { t } from '../../i18n/translator';
import { startIdCheckFromProfile } from '../../id-check/store/actions';
import {
  getIsBiometricPending,
  getIsIdVerified,
  getShowIdCheckProfileStatus,
} from '../../id-check/store/selectors';
import { runAfterInteractions } from '../../platform/runAfterInteractions';
import {
  getIsDeliveryAddressEnabled,
  getSettingsMarketingRedesignEnabled,
} from '../../services/flags/store/selectors';
import { fetchConsumer, fetchConsumerDeliveryAddresses } from '../store/consumerActions';
import * as consumer from '../store/consumerSelectors';
import * as flyer from '../store/linkedAccountsSelectors';
import { useFreshStart } from '../useFreshStart';

/** There the notification settings take the place of the single switch. */
const MarketingNotificationsAvailableCountires = ['US', 'CA'];

/**
 * With the flag off the row is there in each country; with it on, US and CA lose it while AU keeps
 * it.
 */
const getHasSubscriptionRow = (state: StoreState) =>
  !getSettingsMarketingRedesignEnabled(state) ||
  !MarketingNotificationsAvailableCountires.includes(consumer.getCountryCode(state));

/**
 * A linked account keeps its row even when registering new ones is switched off.
 */
const getHasFlyerRow = (state: StoreState) =>
  flyer.getIsQantasFlyerFeaturedEnabled(state) &&
  (flyer.getIsFlyerLinked(state) || flyer.getIsQantasFlyerRegisterFeaturedEnabled(state));

/**
 * The order counts: a hidden status comes before all else, and verified wins over pending.
 */
function getIdentity(state: StoreState) {
  if (!getShowIdCheckProfileStatus(state)) return null;
  if (getIsIdVerified(state)) return 'verified';
  // A photographed document is being looked at: there is nothing more to do.
  return getIsBiometricPending(state) ? 'pending' : 'unverified';
}

/** What both designs of the details show, and where their rows lead. */
export function useDetails() {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const address = useSelector(consumer.getFormattedAddress);
  // When null or undefined, the delivery row shows the profile's address instead.
  const preferredAddress = useSelector(consumer.getPreferredDeliveryAddressFormatted);
  const hasDelivery = useSelector(getIsDeliveryAddressEnabled);
  const hasFlyer = useSelector(getHasFlyerRow);
  const isLinked = useSelector(flyer.getIsFlyerLinked);
  const memberId = useSelector(flyer.getFlyerMemberId);
  const linkedAt = useSelector(flyer.getFlyerLinkedAt);
  const title = (key: string) => t(`consumer.deliveryAddress.${key}`);
  return {
    isLoading: useLoading(),
    name: {
      title: title('updateProfile.name'),
      value: useSelector(consumer.getFullName),
      identity: useSelector(getIdentity),
      // Not named onPress, so that spreading the name into a row doesn't make it pressable; a
      // screen passes it on just for an unverified name.
      verify: () => dispatch(startIdCheckFromProfile()),
    },
    address: {
      title: title('updateAddress.header'),
      value: address,
      onPress: () => navigation.navigate('updateAddress'),
    },
    delivery: hasDelivery && {
      title: title('mainPage.header'),
      value: preferredAddress ?? address,
      onPress: () => navigation.navigate('updateDeliveryAddress'),
    },
    email: {
      title: title('updateEmail.header'),
      value: useSelector(consumer.getEmail),
      onPress: () => navigation.navigate('updateEmail'),
    },
    mobile: {
      title: title('updateMobile.header'),
      value: useSelector(consumer.getMobileNumber),
      onPress: () => navigation.navigate('updateMobile'),
    },
    hasSubscription: useSelector(getHasSubscriptionRow),
    flyer: hasFlyer && {
      title: t('consumer.flight.title'),
      membership: isLinked ? { memberId, linkedAt } : null,
      // A linked member goes to the eligibility criteria, others to the form for linking.
      onPress: () =>
        navigation.navigate(isLinked ? 'flightEligibilityCriteria' : 'updateFrequentFlyer'),
    },
  };
}

/** Fetches what is missing. After a failure the rows show what there is. */
function useLoading() {
  // The store itself is used so that the effect reads the state of the moment without depending on
  // it; it runs once per mount.
  const store = useStore<StoreState>();
  const hasProfile = Boolean(useSelector(consumer.getProfile));
  const isFetching = useSelector(consumer.getIsFetching);
  // Bridges the time before the request goes out, when nothing is being fetched yet and empty rows
  // would show.
  const [hasAsked, setHasAsked] = useState(false);
  useFreshStart();
  useEffect(() => {
    const { dispatch, getState } = store;
    // Asked for at each mount, also when the profile is there; the spinner doesn't wait for it.
    if (getIsDeliveryAddressEnabled(getState())) dispatch(fetchConsumerDeliveryAddresses());
    return runAfterInteractions(() => {
      // Checked here and not earlier, as the profile may have arrived in the meantime.
      if (!consumer.getProfile(getState())) dispatch(fetchConsumer());
      setHasAsked(true);
    });
  }, [store]);
  // A profile at hand ends the spinner even during a fetch. Without one it lasts until the asking
  // is done and the fetch is over, so a failure gives false and false, and the rows appear.
  return !hasProfile && (isFetching || !hasAsked);
}
