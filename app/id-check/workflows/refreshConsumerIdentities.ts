import { put, select } from 'typed-redux-saga';
import { getCountryCode } from '../../profile/store/consumerSelectors';
import { doFetchConsumerIdentities } from '../../services/api/identity';
import { request } from '../../services/requestActions';
import { answerTo } from '../../services/workflows/answerTo';
import * as idCheck from '../store/actions';
import { getPassportCountries } from '../store/selectors';
import { watchLatest } from './watchLatest';

export function* refreshConsumerIdentities() {
  const countries = yield* select(getPassportCountries);
  const takesPassports = ['AU', 'NZ'].includes(yield* select(getCountryCode));
  if (takesPassports && !countries.length) yield* put(idCheck.fetchPassportCountries());

  yield* put({ type: idCheck.FETCH_CONSUMER_IDENTITIES_REQUEST });
  return yield* answerTo(
    request(doFetchConsumerIdentities, [
      idCheck.FETCH_CONSUMER_IDENTITIES_SUCCESS,
      idCheck.FETCH_CONSUMER_IDENTITIES_FAILURE,
    ]),
  );
}

export const watchRefreshIdentityStatus = watchLatest(
  idCheck.REFRESH_IDENTITY_STATUS,
  refreshConsumerIdentities,
);
