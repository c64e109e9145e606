import { DEFAULT_LANGUAGE_BY_COUNTRY_CODE } from '../base/constants/regions';
import type { CountryCode, Region } from '../base/settings';
import { getDeviceLanguages } from '../services/device/deviceFacts';
import { recordError } from '../services/reporting/errors';
import { requestContext } from '../services/request/requestContext';
import { loadFrench } from './tables/tables';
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

/** Before the first `initialiseLocale`: only a phone that speaks French can come to need its texts. */
export function loadTextsForPhone() {
  return getDeviceLanguages().includes('fr-CA') ? loadFrench().catch(recordError) : undefined;
}

/** The phone's language, where the consumer's country has several. */
export function getSupportedLanguage(region: Region, countryCode: MaybeCountry): string | null {
  const isCanadian = countryCode ? countryCode === 'CA' : region === 'NORTH_AMERICA';
  if (!isCanadian) return null;
  return getDeviceLanguages().find((language) => /^(fr|en)-CA$/.test(language)) ?? null;
}
