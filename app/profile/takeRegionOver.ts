import { put } from 'typed-redux-saga';
import { requestContext } from '../services/request/requestContext';
import { type CountryCode, type Region, settings } from '../shell/settings';
import { setRegionData } from './store/consumerActions';

/** Of whoever is about to sign in: requests go there from now on. */
export function* takeRegionOver(
  storedRegion?: Region | null,
  countryCode: CountryCode | null = null,
) {
  const region = storedRegion ?? settings.defaultRegion;
  requestContext.setRegion(region);
  requestContext.setCountryCode(countryCode);
  yield* put(setRegionData(region, countryCode));
}
