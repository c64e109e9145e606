import { put } from 'typed-redux-saga';
import { setRegionData } from '../../profile/store/consumerActions';
import { requestContext } from '../../services/request/requestContext';
import { type CountryCode, type Region, settings } from '../../shell/settings';

/** Of the consumer who is about to sign in: requests go there from now on. */
export function* takeRegionOver(
  storedRegion?: Region | null,
  countryCode: CountryCode | null = null,
) {
  const region = storedRegion ?? settings.defaultRegion;
  requestContext.setRegion(region);
  requestContext.setCountryCode(countryCode);
  yield* put(setRegionData(region, countryCode));
}
