import { call, put, select, takeLatest } from 'typed-redux-saga';
import { LAST_USER_EMAIL } from '../../base/constants/storageKeys';
import { type CountryCode, settings } from '../../base/settings';
import { guarded } from '../../base/workflows/guarded';
import { on } from '../../base/workflows/on';
import { untilSignOut } from '../../base/workflows/untilSignOut';
import { initialiseLocale } from '../../i18n/locale';
import { USER_EMAIL_SET } from '../../login/store/actions';
import { setItem } from '../../platform/storage';
import { doFetchConsumerRequest } from '../../services/api/account';
import { requestContext } from '../../services/request/requestContext';
import { request } from '../../services/requestActions';
import {
  FETCH_CONSUMER_FAILURE,
  FETCH_CONSUMER_REQUEST,
  FETCH_CONSUMER_SUCCESS,
} from '../store/consumerActions';
import type { Consumer } from '../store/consumerReplies';
import { getRegion } from '../store/consumerSelectors';
import { takeRegionOver } from '../takeRegionOver';

/** The login offers it the next time. */
export function* rememberEmail(userEmail: string) {
  yield* call(setItem, LAST_USER_EMAIL, userEmail);
  yield* put({ type: USER_EMAIL_SET, userEmail });
}

/** The login may have known no country, or that of an earlier consumer. */
function* settleIn(countryCode: CountryCode) {
  if (countryCode === requestContext.getCountryCode()) return;
  const region = (yield* select(getRegion)) ?? settings.defaultRegion;
  yield* takeRegionOver(region, countryCode);
  initialiseLocale(region, countryCode);
}

export const watchConsumerFetch = on(FETCH_CONSUMER_REQUEST, () => ({
  ...request(doFetchConsumerRequest, [FETCH_CONSUMER_SUCCESS, FETCH_CONSUMER_FAILURE]),
  givesWay: true,
}));

export const watchConsumerFetchSuccess = guarded(
  takeLatest,
  FETCH_CONSUMER_SUCCESS,
  untilSignOut(function* rememberConsumer({ data }: Fetched) {
    if (data?.countryCode) yield* settleIn(data.countryCode);
    if (data?.email) yield* rememberEmail(data.email);
  }),
);

interface Fetched {
  type: typeof FETCH_CONSUMER_SUCCESS;
  data?: Partial<Consumer>;
}
