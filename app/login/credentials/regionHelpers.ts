import { COUNTRY_CODES_BY_REGION } from '../../base/constants/regions';
import { type CountryCode, type Region, settings } from '../../base/settings';

export function getRegionFromCountryCode(countryCode?: CountryCode | null): Region {
  const regions = Object.keys(COUNTRY_CODES_BY_REGION) as Region[];
  const isIn = (region: Region) =>
    COUNTRY_CODES_BY_REGION[region].some((code) => code === countryCode);
  return regions.find(isIn) ?? 'OCEANIA';
}

/** European accounts work only in European builds, and the others only in the others. */
export const blockCrossover = (region?: Region | null) =>
  Boolean(region) && (region === 'EUROPE') !== (settings.defaultRegion === 'EUROPE');
