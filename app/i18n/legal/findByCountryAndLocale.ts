import { DEFAULT_LANGUAGE_BY_COUNTRY_CODE } from '../../base/constants/regions';
import type { CountryCode } from '../../base/settings';

/** What a country has, in each of its languages. It always has its default language. */
export type ByCountryAndLocale<Entry> = Readonly<
  Partial<Record<CountryCode, Readonly<Record<string, Entry>>>>
>;

/** In the country's default language when it has none for the locale, and null when the table lacks the country. */
export function findByCountryAndLocale<Entry>(
  table: ByCountryAndLocale<Entry>,
  countryCode: CountryCode,
  locale?: string | null,
): Entry | null {
  const entries = table[countryCode];
  return (
    entries?.[locale ?? ''] ?? entries?.[DEFAULT_LANGUAGE_BY_COUNTRY_CODE[countryCode]] ?? null
  );
}
