/*
 * Gives the web address of each legal document for a country and locale. The tables hold a site
 * and a path only; the host is read from the settings at each call, so the getters can be made on
 * import, before the settings are there.
 */
import { type AppSettings, type CountryCode, settings } from '../../base/settings';
import { type ByCountryAndLocale, findByCountryAndLocale } from './findByCountryAndLocale';

interface Address {
  /**
   * Names a host in the settings, so a new site needs an entry there too.
   */
  site: keyof AppSettings['legalHosts'];
  path: string;
}

type Addresses = ByCountryAndLocale<Address>;

/**
 * Keyed by locale, so that Canada can spread two of them into one entry. page('uk', 'en-GB',
 * 'loyalty-terms') has the path '/en-GB/loyalty-terms?hide_navigation=true'.
 */
const page = (site: Address['site'], locale: string, name: string) => ({
  [locale]: { site, path: `/${locale}/${name}?hide_navigation=true` },
});

const inEveryCountry = (name: string) =>
  ({
    AU: page('main', 'en-AU', name),
    NZ: page('main', 'en-NZ', name),
    GB: page('uk', 'en-GB', name),
    US: page('main', 'en-US', name),
    CA: { ...page('main', 'en-CA', name), ...page('main', 'fr-CA', name) },
  }) satisfies Addresses;

const TERMS_URL_BY_COUNTRY_CODE_AND_LOCALE: Addresses = inEveryCountry('terms-of-service');

const PRIVACY_URL_BY_COUNTRY_CODE_AND_LOCALE: Addresses = inEveryCountry('privacy-policy');

const LOYALTY_TERMS_URL_BY_COUNTRY_CODE_AND_LOCALE: Addresses = inEveryCountry('loyalty-terms');

/**
 * The US entry must come after the spread, which it replaces as a whole.
 */
const INSTALLMENT_URL_BY_COUNTRY_CODE_AND_LOCALE: Addresses = {
  ...inEveryCountry('installment-agreement'),
  US: { 'en-US': { site: 'static', path: '/consumer/Tolvenar_Payment_Authorization.pdf' } },
};

/**
 * For a country that is left out, the getter gives null.
 */
const CRP_URL_BY_COUNTRY_CODE_AND_LOCALE: Addresses = {
  AU: page('main', 'en-AU', 'credit-reporting-policy'),
};

const OPTOUT_URL_BY_COUNTRY_CODE_AND_LOCALE: Addresses = {
  AU: {
    'en-AU': {
      site: 'help',
      path: '/hc/en-au/articles/360032351471-How-to-opt-out-of-push-notifications-or-marketing-email-updates',
    },
  },
  NZ: {
    'en-NZ': {
      site: 'help',
      path: '/hc/en-nz/articles/360032351471-How-to-opt-out-of-marketing-push-notifications-or-emails',
    },
  },
};

/** Gives a document's web address, or null where the country has no such document. */
export type GetLegalURL = (countryCode: CountryCode, locale?: string | null) => string | null;

const getURL =
  (addresses: Addresses): GetLegalURL =>
  (countryCode, locale) => {
    // A locale that the country lacks falls back to its default language: ('US', 'fr-CA') finds
    // the en-US entry. A null address is handed on by && before any host is looked up.
    const address = findByCountryAndLocale(addresses, countryCode, locale);
    return address && settings.legalHosts[address.site] + address.path;
  };

export const getTermsOfServiceURL = getURL(TERMS_URL_BY_COUNTRY_CODE_AND_LOCALE);
export const getPrivacyPolicyURL = getURL(PRIVACY_URL_BY_COUNTRY_CODE_AND_LOCALE);
export const getLoyaltyTermsURL = getURL(LOYALTY_TERMS_URL_BY_COUNTRY_CODE_AND_LOCALE);
export const getInstallmentURL = getURL(INSTALLMENT_URL_BY_COUNTRY_CODE_AND_LOCALE);
export const getCreditReportingPolicyURL = getURL(CRP_URL_BY_COUNTRY_CODE_AND_LOCALE);
export const getOptOutURL = getURL(OPTOUT_URL_BY_COUNTRY_CODE_AND_LOCALE);
