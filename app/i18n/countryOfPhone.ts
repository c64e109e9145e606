import { COUNTRY_CODES_BY_REGION } from '../base/constants/regions';
import { settings } from '../base/settings';
import { getDeviceLanguages } from '../services/device/deviceFacts';

/** Where the phone's language is spoken ("fr-CA", "zh-Hans_CA"), if the build is for people there. */
export function countryOfPhone() {
  const named = getDeviceLanguages().flatMap((language) => language.split(/[-_@]/));
  return COUNTRY_CODES_BY_REGION[settings.defaultRegion].find((code) => named.includes(code));
}
