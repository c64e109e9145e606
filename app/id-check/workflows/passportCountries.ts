import { on } from '../../base/workflows/on';
import { doFetchPassportCountries } from '../../services/api/identity';
import { request } from '../../services/requestActions';
import * as idCheck from '../store/actions';

const fetchPassportCountriesFlow = () =>
  request(doFetchPassportCountries, [
    idCheck.FETCH_PASSPORT_COUNTRIES_SUCCESS,
    idCheck.FETCH_PASSPORT_COUNTRIES_FAILURE,
  ]);

const selectPassportCountryFlow = ({
  countryCode,
}: ReturnType<typeof idCheck.selectPassportCountry>) =>
  countryCode
    ? { type: idCheck.SELECT_PASSPORT_COUNTRY_SUCCESS, countryCode }
    : { type: idCheck.SELECT_PASSPORT_COUNTRY_FAILURE };

export const watchFetchPassportCountries = on(
  idCheck.FETCH_PASSPORT_COUNTRIES_REQUEST,
  fetchPassportCountriesFlow,
);
export const watchSelectPassportCountryCode = on(
  idCheck.SELECT_PASSPORT_COUNTRY_REQUEST,
  selectPassportCountryFlow,
);
