import { DEFAULT_LANGUAGE_BY_COUNTRY_CODE } from '../base/constants/regions';
import type { CountryCode, Region } from '../base/settings';
import { getDeviceLanguages } from '../services/device/deviceFacts';
import { requestContext } from '../services/request/requestContext';
import { defaultLocale, setLocale } from './translator';

type MaybeCountry = CountryCode | null | undefined;

/** Texts, and the calls that name a language, follow the consumer's country; in Canada also the phone. */
export function initialiseLocale(region: Region, countryCode: MaybeCountry) {
  const locale =
    getSupportedLanguage(region, countryCode) ??
    (countryCode && DEFAULT_LANGUAGE_BY_COUNTRY_CODE[countryCode]) ??
    defaultLocale();
  setLocale(locale);
  requestContext.setCurrentLocale(locale);
}

/** The phone's language, where the consumer's country has several. */
export function getSupportedLanguage(region: Region, countryCode: MaybeCountry): string | null {
  const isCanadian = countryCode ? countryCode === 'CA' : region === 'NORTH_AMERICA';
  if (!isCanadian) return null;
  return getDeviceLanguages().find((language) => /^(fr|en)-CA$/.test(language)) ?? null;
}
