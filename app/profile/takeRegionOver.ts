import { put } from 'typed-redux-saga';
import { type CountryCode, type Region, settings } from '../base/settings';
import { countryOfPhone } from '../i18n/countryOfPhone';
import { requestContext } from '../services/request/requestContext';
import { setRegionData } from './store/consumerActions';

/** Of whoever is about to sign in: requests go there from now on. Of a stranger only the phone's language tells. */
export function* takeRegionOver(
  storedRegion?: Region | null,
  countryCode: CountryCode | null = null,
) {
  const region = storedRegion ?? settings.defaultRegion;
  requestContext.setRegion(region);
  requestContext.setCountryCode(countryCode);
  yield* put(setRegionData(region, countryCode ?? countryOfPhone(region)));
}
