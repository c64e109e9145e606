/*
 * Builds the description of the person whose flags are wanted and hands it to loadFlagsForContext,
 * which does the loading. A visitor is known by the phone's id and a consumer by their own, while
 * region, country and facts about the phone are worked out the same way for both. Only the
 * consumer's load is raced against a sign-out. When the loading fails the error goes on to the
 * caller, and the action for mock servers is not dispatched.
 */
import { call, put, race, type SagaGenerator, select, take } from 'typed-redux-saga';
import {
  DEFAULT_COUNTRY_CODES_BY_REGION,
  DEFAULT_LANGUAGE_BY_COUNTRY_CODE,
} from '../../base/constants/regions';
import { isIOS } from '../../base/platformHelpers';
import { type CountryCode, type Region, settings } from '../../base/settings';
import { SIGNED_OUT } from '../../login/store/actions';
import type { FlagContext } from '../../platform/flagService';
import type { ConsumerAddress } from '../../profile/store/addresses';
import type { ConsumerState } from '../../profile/store/consumerState';
import { USER_FEATURE_FLAG_SUCCESS } from '../analytics/events';
import { getBuildNumber, getUniqueId } from '../device/deviceFacts';
import { getIsDeviceContactlessCompatible } from '../device/store/selectors';
import { FORCE_LOCAL } from '../request/addresses';
import { loadFlagsForContext } from './loadFlagsForContext';

/**
 * Either may be missing or null; whereabouts fills the gaps.
 */
interface Place {
  region?: Region | null;
  countryCode?: CountryCode | null;
}
interface Visitor extends Place {
  locale?: string | null;
}
interface SignedIn {
  user: Pick<ConsumerState, 'id' | 'email' | 'region' | 'countryCode' | 'tolvenarCardEligible'>;
  address?: Pick<ConsumerAddress, 'state'> | null;
  locale?: string | null;
}

/** The flags of this phone, before anybody signs in. Fails when the flag service does. */
export function* loadAnonymousFeatureFlags({ locale, ...place }: Visitor): SagaGenerator<void> {
  const { country, custom } = yield* whereabouts(place);
  yield* loadFlagsForContext({
    key: getUniqueId(),
    anonymous: true,
    country,
    custom: { ...custom, currentLocale: locale },
  });
  yield* tellMockServer();
}

/** The flags of the signed-in consumer. Fails when the flag service does. */
export function* loadUserFeatureFlags({ user, address, locale }: SignedIn): SagaGenerator<void> {
  // The whole user serves as the place, as it has a region and a country code of its own.
  const { country, custom } = yield* whereabouts(user);
  const context: FlagContext = {
    key: user.id ?? '',
    anonymous: false,
    country,
    email: user.email,
    custom: {
      ...custom,
      currentLocale: locale || DEFAULT_LANGUAGE_BY_COUNTRY_CODE[country],
      posCardEligible: user.tolvenarCardEligible,
      state: address?.state,
    },
  };
  // Flags that come after a sign-out would stay for the next consumer.
  yield* race({
    loaded: call(loadFlagsForContext, context),
    signedOut: take(SIGNED_OUT),
  });
  yield* tellMockServer();
}

/**
 * The country is returned beside custom as well as in it: the context needs it at its top level,
 * and the consumer's load picks a default language by it.
 */
function* whereabouts(place: Place) {
  const region = place.region || settings.defaultRegion;
  // A known country wins over the region. { region: 'EUROPE' } alone gives GB, and with neither
  // given the default region of the settings decides.
  const country = place.countryCode || DEFAULT_COUNTRY_CODES_BY_REGION[region];
  const custom = {
    platform: isIOS ? 'ios' : 'android',
    region,
    countryCode: country,
    appBuildNumber: Number(getBuildNumber()),
    isDeviceContactlessCompatible: yield* select(getIsDeviceContactlessCompatible),
  };
  return { country, custom };
}

/** With mock servers nothing else says that the flags are there. */
function* tellMockServer() {
  if (FORCE_LOCAL) yield* put({ type: USER_FEATURE_FLAG_SUCCESS });
}
