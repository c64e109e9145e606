import type { CountryCode, Region } from '../settings';

export const TOLVENAR_REGIONS = {
  NORTH_AMERICA: 'NORTH_AMERICA',
  OCEANIA: 'OCEANIA',
  EUROPE: 'EUROPE',
} as const satisfies Record<Region, Region>;

export const AU_COUNTRY_CODE = 'AU';
export const NZ_COUNTRY_CODE = 'NZ';
export const US_COUNTRY_CODE = 'US';
export const GB_COUNTRY_CODE = 'GB';

export const COUNTRY_CODES_BY_REGION: Readonly<Record<Region, readonly CountryCode[]>> = {
  OCEANIA: ['AU', 'NZ'],
  NORTH_AMERICA: ['CA', 'US'],
  EUROPE: ['GB'],
};

export const DEFAULT_COUNTRY_CODES_BY_REGION: Readonly<Record<Region, CountryCode>> = {
  OCEANIA: 'AU',
  NORTH_AMERICA: 'US',
  EUROPE: 'GB',
};

export const DEFAULT_LANGUAGE_BY_COUNTRY_CODE: Readonly<Record<CountryCode, string>> = {
  AU: 'en-AU',
  CA: 'en-CA',
  GB: 'en-GB',
  NZ: 'en-NZ',
  US: 'en-US',
};

/** The words for a locale that a link into the app may carry. */
export const VALID_LOCALE_CODES: readonly string[] = [
  'en-AU',
  'en-NZ',
  'en-US',
  'en-GB',
  'en',
  'us',
  'au',
  'nz',
  'uk',
];

export const CURRENCIES = {
  AUD: 'AUD',
  CAD: 'CAD',
  GBP: 'GBP',
  NZD: 'NZD',
  USD: 'USD',
} as const;

export type Currency = keyof typeof CURRENCIES;

export const CURRENCY_CODE_BY_COUNTRY_CODE: Readonly<Record<CountryCode, Currency>> = {
  AU: 'AUD',
  CA: 'CAD',
  GB: 'GBP',
  NZ: 'NZD',
  US: 'USD',
};

export const CURRENCY_SYMBOL_BY_CURRENCY_CODE: Readonly<Record<Currency, string>> = {
  AUD: '$',
  CAD: '$',
  GBP: '£',
  NZD: '$',
  USD: '$',
};

/** Placeholders that ring nobody: enter the help lines of the deployment. */
export const HELP_LINE_BY_COUNTRY_CODE: Readonly<Record<CountryCode, string>> = {
  AU: '1300 975 707',
  GB: '0808 157 0100',
  NZ: '0800 000 100',
  US: '1 800 555 0199',
  CA: '1 613 555 0142',
};
