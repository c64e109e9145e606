import { put } from 'typed-redux-saga';
import { doFetchPassportCountries } from '../../services/api/identity';
import { request } from '../../services/requestActions';
import { answerTo } from '../../services/workflows/answerTo';
import * as idCheck from '../store/actions';
import { watchLatest } from './watchLatest';

function* fetchPassportCountriesFlow() {
  yield* answerTo(
    request(doFetchPassportCountries, [
      idCheck.FETCH_PASSPORT_COUNTRIES_SUCCESS,
      idCheck.FETCH_PASSPORT_COUNTRIES_FAILURE,
    ]),
  );
}

function* selectPassportCountryFlow({
  countryCode,
}: ReturnType<typeof idCheck.selectPassportCountry>) {
  if (countryCode) yield* put({ type: idCheck.SELECT_PASSPORT_COUNTRY_SUCCESS, countryCode });
  else yield* put({ type: idCheck.SELECT_PASSPORT_COUNTRY_FAILURE });
}

export const watchFetchPassportCountries = watchLatest(
  idCheck.FETCH_PASSPORT_COUNTRIES_REQUEST,
  fetchPassportCountriesFlow,
);
export const watchSelectPassportCountryCode = watchLatest(
  idCheck.SELECT_PASSPORT_COUNTRY_REQUEST,
  selectPassportCountryFlow,
);
