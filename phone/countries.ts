import type { CountryCode } from '../app/base/settings';
import * as cookies from './parts/cookies';
import { languages } from './parts/device';
import { build } from './parts/host';
import * as keychain from './parts/keychain';
import * as storage from './parts/storage';

const oceania = { region: 'OCEANIA', appName: 'Tolvenar' } as const;
const northAmerica = { region: 'NORTH_AMERICA', appName: 'Tolvenar' } as const;

const countries = {
  AU: { name: 'Australia', language: 'en_AU', ...oceania },
  NZ: { name: 'New Zealand', language: 'en_NZ', ...oceania },
  US: { name: 'United States', language: 'en_US', ...northAmerica },
  CA: { name: 'Canada', language: 'en_CA', ...northAmerica },
  GB: { name: 'United Kingdom', language: 'en_GB', region: 'EUROPE', appName: 'Dunshale' },
} as const satisfies Record<CountryCode, object>;

export const countryCodes = Object.keys(countries) as CountryCode[];
export const countryName = (code: CountryCode) => countries[code].name;

/** Makes it the phone of someone who lives there: the build from that shop, the language of the country. */
export function moveTo(code: CountryCode) {
  const { language, region, appName } = countries[code];
  languages.set([language]);
  build.set({ ...build.get(), region, appName });
}

/** A phone that was just bought there: nobody has used the app on it. */
export function buyIn(code: CountryCode) {
  storage.items.set({});
  keychain.entries.set({});
  cookies.names.set([]);
  cookies.siteData.set([]);
  moveTo(code);
}
