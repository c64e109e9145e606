import type { Action } from 'redux';
import { call, put, race, select, take, takeLatest } from 'typed-redux-saga';
import { HAS_SHOWN_LOCATION_PERMISSIONS_PROMPT } from '../../base/constants/storageKeys';
import { isOpen } from '../../base/navigation/isOpen';
import { leave } from '../../base/navigation/leave';
import { moveNow } from '../../base/navigation/moveNow';
import { plain } from '../../base/navigation/navigationActions';
import { isNavigation } from '../../base/navigation/records';
import { guarded } from '../../base/workflows/guarded';
import { untilSignOut } from '../../base/workflows/untilSignOut';
import { geolocation } from '../../platform/geolocation';
import { getItem } from '../../platform/storage';
import { getCountryCode } from '../../profile/store/consumerSelectors';
import { getLocationPermissionsPromptEnabled } from '../../services/flags/store/selectors';
import { recordError } from '../../services/reporting/errors';
import { getFallbackLocation, getLocationWithFallback } from '../mapLocationUtils';
import {
  DENY_GRANT_USER_LOCATION_PERMISSION,
  GRANT_USER_LOCATION_PERMISSION,
  getUserLocationFlowFinish,
  INITIATE_USER_LOCATION_FLOW,
  type initialUserLocationFlow,
} from '../store/locationsActions';

const primer = 'tolvenarCardLocationScreen';

/** Always ends with a region for the maps: round the consumer, or else of the whole country. */
function* userLocationFlow({ locationV1, fromShop }: ReturnType<typeof initialUserLocationFlow>) {
  const country = yield* select(getCountryCode);
  const asksFirst =
    (yield* select(getLocationPermissionsPromptEnabled)) && (yield* call(isPrimerDue));
  const readsPosition = asksFirst ? yield* askWithPrimer(fromShop) : locationV1;
  const region = readsPosition
    ? yield* call(getLocationWithFallback, country)
    : getFallbackLocation(country);
  yield* put(getUserLocationFlowFinish(region));
}

async function isPrimerDue() {
  try {
    if ((await getItem(HAS_SHOWN_LOCATION_PERMISSIONS_PROMPT)) === 'true') return false;
    return ['DENIED', 'UNKNOWN'].includes(await geolocation.getPermissionStatus());
  } catch (error) {
    recordError(error);
    return false;
  }
}

const closesPrimer = (action: Action<string>) => isNavigation(action) && !isOpen(primer);

/** True for "Turn on". Leaving the primer in any other way is a refusal. */
function* askWithPrimer(fromShop: boolean) {
  moveNow(plain(primer, { fromShop }));
  const { answer } = yield* race({
    answer: take<Action & { fromShop?: boolean }>([
      GRANT_USER_LOCATION_PERMISSION,
      DENY_GRANT_USER_LOCATION_PERMISSION,
    ]),
    left: take(closesPrimer),
  });
  if (!answer) return false;
  if (answer.fromShop) leave(primer);
  else moveNow(plain('tolvenarCardInStore'));
  return answer.type === GRANT_USER_LOCATION_PERMISSION;
}

export const watchInitialUserLocationFlow = guarded(
  takeLatest,
  INITIATE_USER_LOCATION_FLOW,
  untilSignOut(userLocationFlow),
);
