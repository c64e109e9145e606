import { COUNTRY_CODES_BY_REGION } from '../base/constants/regions';
import { type Region, settings } from '../base/settings';
import { getDeviceLanguages } from '../services/device/deviceFacts';

/** Where the phone's language is spoken ("fr-CA", "zh-Hans_CA"), if that lies in the region. */
export function countryOfPhone(region: Region = settings.defaultRegion) {
  const named = getDeviceLanguages().flatMap((language) => language.split(/[-_@]/));
  return COUNTRY_CODES_BY_REGION[region].find((code) => named.includes(code));
}
