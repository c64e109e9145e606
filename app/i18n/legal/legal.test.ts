/*
 * Checks the addresses of the legal documents and the sign-up sentence, country by country.
 * Addresses are first compared as text, with short made-up hosts, and then requested from the test
 * service with the hosts of the app's settings. Sentences are read through a small builder that
 * puts links in brackets.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { createService } from '../../../server/service';
import { type AppSettings, type CountryCode, setSettings } from '../../base/settings';
import { appSettings } from '../../platform/host';
import { setLocale } from '../translator';
import {
  getCreditReportingPolicyURL,
  getInstallmentURL,
  getLoyaltyTermsURL,
  getOptOutURL,
  getPrivacyPolicyURL,
  getTermsOfServiceURL,
} from './addresses';
import { getLegalBlurb, type LegalInsertion } from './getLegalBlurb';

const settings: AppSettings = appSettings();

beforeEach(() => {
  // Each host is its own name with a colon, so an expected address shows at once which site was
  // chosen.
  setSettings({
    ...settings,
    appName: 'Tolvenar',
    legalHosts: { main: 'main:', uk: 'uk:', help: 'help:', ukHelp: 'ukHelp:', static: 'static:' },
  });
  setLocale('en-AU');
});

// Some rows ask for a locale that the country lacks: CA with en-US gives en-CA, US with fr-CA
// gives en-US, and GB without a locale gives en-GB.
test.each([
  ['main:/en-AU/terms-of-service?hide_navigation=true', getTermsOfServiceURL, 'AU', 'en-AU'],
  ['main:/fr-CA/terms-of-service?hide_navigation=true', getTermsOfServiceURL, 'CA', 'fr-CA'],
  ['main:/en-CA/privacy-policy?hide_navigation=true', getPrivacyPolicyURL, 'CA', 'en-US'],
  ['main:/en-US/privacy-policy?hide_navigation=true', getPrivacyPolicyURL, 'US', 'fr-CA'],
  ['uk:/en-GB/loyalty-terms?hide_navigation=true', getLoyaltyTermsURL, 'GB', undefined],
  ['main:/en-NZ/installment-agreement?hide_navigation=true', getInstallmentURL, 'NZ', 'en-NZ'],
  ['static:/consumer/Tolvenar_Payment_Authorization.pdf', getInstallmentURL, 'US', 'en-US'],
  [null, getCreditReportingPolicyURL, 'NZ', 'en-NZ'],
  [null, getOptOutURL, 'CA', 'en-CA'],
] as const)('%s', (url, getURL, country, locale) => {
  expect(getURL(country, locale)).toBe(url);
});

test('every document is there', async () => {
  // The service has to recognise the hosts, so the made-up ones are replaced; `beforeEach` sets
  // them again for the next test.
  setSettings(settings);
  const getters = [
    getCreditReportingPolicyURL,
    getInstallmentURL,
    getLoyaltyTermsURL,
    getOptOutURL,
    getPrivacyPolicyURL,
    getTermsOfServiceURL,
  ];
  // Canada stands here twice, once for each language; the other countries use their default one.
  const locales = [['AU'], ['NZ'], ['GB'], ['US'], ['CA', 'en-CA'], ['CA', 'fr-CA']] as const;
  const urls = getters
    .flatMap((getURL) => locales.map(([country, locale]) => getURL(country, locale)))
    .filter((url) => url !== null);
  const service = createService();
  const missing = [];
  for (const url of urls) if (!(await service.request(url)).ok) missing.push(url);
  // Four documents exist in all six cases, which makes 24; the opt-out page adds two (AU, NZ) and
  // the credit-reporting policy one (AU). The count is needed because a null address is filtered
  // out above and would otherwise go unnoticed.
  expect([urls.length, missing]).toEqual([27, []]);
});

/** The sentence as it reads, links in square brackets. */
const read = (pieces: readonly string[], ...insertions: LegalInsertion[]) =>
  pieces
    .map((piece, place) => {
      // The last piece has no insertion after it, and an absent comma or link is undefined; both
      // become ''.
      const insertion = insertions[place] ?? '';
      return piece + (typeof insertion === 'string' ? insertion : `[${insertion.name}]`);
    })
    .join('');

const both = '[Terms of Service] and [Privacy Policy]';

// Expected texts are fragments that reach across the links, so they also check the spaces and
// commas around them.
test.each([
  ['AU', 'en-AU', false, [`with our ${both}.\n\n`, 'consent to Tolvenar disclosing', ' [(?)].']],
  [
    'AU',
    'en-AU',
    true,
    ['our [Terms of Service], [Credit Reporting Policy] and [Privacy Policy].'],
  ],
  ['NZ', 'en-NZ', false, ['credit reporting bodies', `with our ${both}.\n\n`, ' [(?)].']],
  ['GB', 'en-GB', false, ['over 18', `consent to Tolvenar`, `agree to Tolvenar's ${both}.`]],
  ['US', 'fr-CA', false, [`I agree to the ${both}. `, 'Tolvenar may contact me, including by SMS']],
  ['CA', 'en-CA', true, ['I agree to the [Privacy Policy] and [Terms of Service],']],
] as const)(
  'what a consumer in %s agrees to (%s, credit reporting: %s)',
  (country, locale, hasPolicy, texts) => {
    const blurb = getLegalBlurb(read, country, locale, hasPolicy);
    for (const text of texts) expect(blurb).toContain(text);
  },
);

test('in French', () => {
  // The argument below picks the French sentence, but the names of the links are French only if
  // the translator is set as well.
  setLocale('fr-CA');
  expect(getLegalBlurb(read, 'CA', 'fr-CA', false)).toContain(
    'J’accepte la [Politique de confidentialité] et les [Conditions d’utilisation],',
  );
});

test('a country that the service has only just opened has no sentence yet', () => {
  const build = vi.fn();
  // The cast lets in a code that the type lacks. No entry is found for it, so there is no default
  // language to fall back on either.
  expect(getLegalBlurb(build, 'FR' as CountryCode, 'en-AU', false)).toBeNull();
  expect(build).not.toHaveBeenCalled();
});
