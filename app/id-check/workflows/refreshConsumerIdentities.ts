import { put, select } from 'typed-redux-saga';
import { ask } from '../../base/workflows/ask';
import { on } from '../../base/workflows/on';
import { getCountryCode } from '../../profile/store/consumerSelectors';
import { doFetchConsumerIdentities } from '../../services/api/identity';
import { request } from '../../services/requestActions';
import * as idCheck from '../store/actions';
import { getPassportCountries } from '../store/selectors';
import { watchLatest } from './watchLatest';

const answers = [
  idCheck.FETCH_CONSUMER_IDENTITIES_SUCCESS,
  idCheck.FETCH_CONSUMER_IDENTITIES_FAILURE,
] as const;

export function* refreshConsumerIdentities() {
  const countries = yield* select(getPassportCountries);
  const takesPassports = ['AU', 'NZ'].includes(yield* select(getCountryCode));
  if (takesPassports && !countries.length) yield* put(idCheck.fetchPassportCountries());

  const { type } = yield* ask(idCheck.fetchConsumerIdentities(), [...answers]);
  return { isSuccess: type === idCheck.FETCH_CONSUMER_IDENTITIES_SUCCESS };
}

/** A status that was asked for before a check may come after it. */
export const watchFetchConsumerIdentities = on(idCheck.FETCH_CONSUMER_IDENTITIES_REQUEST, () => ({
  ...request(doFetchConsumerIdentities, answers),
  givesWay: true,
}));
export const watchRefreshIdentityStatus = watchLatest(
  idCheck.REFRESH_IDENTITY_STATUS,
  refreshConsumerIdentities,
);
