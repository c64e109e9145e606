/*
 * Holds what differs from country to country: region, currency, calling code, the patterns for
 * mobile numbers and postcodes, and states where there is a list. The `Record` type makes the
 * compiler ask for an entry for every `CountryCode`.
 */
import type { CountryCode, Region } from '../app/base/settings';

export interface Country {
  region: Region;
  currency: string;
  callingCode: string;
  /** A mobile number as dialled at home. */
  mobile: RegExp;
  /**
   * Fits the whole code. In the Canadian and British patterns, case and the space are optional:
   * "sw1a1aa" passes.
   */
  postcode: RegExp;
  /** Where a state is chosen from a list. */
  states?: string[];
}

/**
 * Ten digits without the calling code, where the first and the fourth are 2 to 9: "5035550199"
 * fits, "1035550199" does not.
 */
const northAmericanMobile = /^[2-9]\d\d[2-9]\d{6}$/;

export const countries: Record<CountryCode, Country> = {
  AU: {
    region: 'OCEANIA',
    currency: 'AUD',
    callingCode: '61',
    mobile: /^04\d{8}$/,
    postcode: /^\d{4}$/,
    states: 'ACT NSW NT QLD SA TAS VIC WA'.split(' '),
  },
  NZ: {
    region: 'OCEANIA',
    currency: 'NZD',
    callingCode: '64',
    mobile: /^02\d{7,9}$/,
    postcode: /^\d{4}$/,
  },
  US: {
    region: 'NORTH_AMERICA',
    currency: 'USD',
    callingCode: '1',
    mobile: northAmericanMobile,
    postcode: /^\d{5}$/,
    states: (
      'AL AK AZ AR CA CO CT DE DC FL GA HI ID IL IN IA KS KY LA ME MD MA MI MN MS MO MT NE NV NH ' +
      'NJ NM NY NC ND OH OK OR PA RI SC SD TN TX UT VT VA WA WV WI WY'
    ).split(' '),
  },
  CA: {
    region: 'NORTH_AMERICA',
    currency: 'CAD',
    callingCode: '1',
    mobile: northAmericanMobile,
    postcode: /^[A-Z]\d[A-Z] ?\d[A-Z]\d$/i,
    states: 'AB BC MB NB NL NS NT NU ON PE QC SK YT'.split(' '),
  },
  GB: {
    region: 'EUROPE',
    currency: 'GBP',
    callingCode: '44',
    mobile: /^07\d{9}$/,
    postcode: /^[A-Z]{1,2}\d[A-Z\d]? ?\d[A-Z]{2}$/i,
  },
};

export const brandIn = (country: CountryCode) => (country === 'GB' ? 'Dunshale' : 'Tolvenar');

/**
 * `Object.keys` gives plain strings; the cast holds because the table's keys are exactly the
 * country codes.
 */
export const countryCodes = Object.keys(countries) as CountryCode[];
