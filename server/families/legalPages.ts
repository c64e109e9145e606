/*
 * Serves sample legal documents, help articles and a PDF, put together from the tables below. One
 * route covers the legal documents of both sites, and `exists` decides which mixes of site, locale
 * and name have a page. The rest get the `missing` page with a 404. Help articles have routes of
 * their own, because their paths follow another pattern.
 */
import type { Family } from '../Family';
import { page } from '../pages/page';
import { pdf } from '../pages/pdf';

/**
 * The keys are the last part of the path. The one empty French title is never shown, since
 * `exists` admits that policy for en-AU only.
 */
const documents: Record<string, { en: string; fr: string }> = {
  'terms-of-service': { en: 'Terms of Service', fr: 'Conditions d’utilisation' },
  'privacy-policy': { en: 'Privacy Policy', fr: 'Politique de confidentialité' },
  'installment-agreement': { en: 'Instalment Agreement', fr: 'Entente de versements' },
  'credit-reporting-policy': { en: 'Credit Reporting Policy', fr: '' },
  'how-it-works': { en: 'How it works', fr: 'Comment ça marche' },
  'refer-terms': { en: 'Referral Terms', fr: 'Conditions du parrainage' },
  'frequent-flyer-terms': { en: 'Frequent Flyer Terms', fr: 'Conditions pour grands voyageurs' },
  'loyalty-terms': { en: 'Rewards Terms', fr: 'Conditions des récompenses' },
};

const samples = {
  en: [
    'This is sample text. It stands where the service’s own document stands, and says nothing.',
    'A real document would tell here what the service does, what it asks of you, and how to reach it.',
  ],
  fr: [
    'Ceci est un exemple de texte. Il tient la place du document du service et ne dit rien.',
    'Un vrai document dirait ici ce que fait le service, ce qu’il vous demande et comment le joindre.',
  ],
};

/**
 * A locale belongs to one site: en-GB is found under `uk` and not under `main`.
 */
const locales: Record<string, string[]> = {
  main: ['en-AU', 'en-NZ', 'en-US', 'en-CA', 'fr-CA'],
  uk: ['en-GB'],
};

const brands: Record<string, string> = { main: 'Tolvenar', uk: 'Dunshale' };

const declineArticles = {
  AU: 'help/hc/en-au/articles/217425986',
  NZ: 'help/hc/en-nz/articles/217425986',
  US: 'help/hc/en-us/articles/217425986',
  GB: 'uk-help/hc/en-gb/articles/360026691131',
};

/**
 * `Object.hasOwn` keeps out names that every object inherits, such as "constructor". For example,
 * `main`, en-US and `installment-agreement` pass the first two tests and fail the last.
 */
const exists = (site: string, locale: string, name: string) =>
  Object.hasOwn(documents, name) &&
  locales[site]?.includes(locale) &&
  (name !== 'credit-reporting-policy' || locale === 'en-AU') &&
  (name !== 'installment-agreement' || locale !== 'en-US'); // a PDF there

/** Sample documents in place of the service's web sites, its help centre and its static files. */
export const legalPages: Family = (routes) => {
  routes.get('/legal/:site{main|uk}/:locale/:name', (c) => {
    const { site, locale, name } = c.req.param();
    // Must come first: the lookups below and `nameOf` count on a known site, locale and name.
    if (!exists(site, locale, name)) return c.html(missing, 404);

    const lang = locale.startsWith('fr') ? 'fr' : 'en';
    // Every page links to the privacy policy, and that one to the terms. Both exist in all the
    // locales, so the link has a page to lead to.
    const other = name === 'privacy-policy' ? 'terms-of-service' : 'privacy-policy';
    // Passed on to the link, so a page opened with `hide_navigation=true` leads to one that hides
    // its heading too.
    const query = new URL(c.req.url).search;
    return c.html(
      page({
        title: documents[name]?.[lang] ?? '',
        note: `${nameOf('region', locale)} · ${nameOf('language', locale)}`,
        heading: c.req.query('hide_navigation') === 'true' ? '' : brands[site],
        lang: locale,
        paragraphs: samples[lang],
        links: [{ text: documents[other]?.[lang] ?? '', url: `${other}${query}` }],
      }),
    );
  });

  routes.get('/legal/help', (c) =>
    c.html(
      page({
        title: 'How can we help?',
        note: 'Help centre',
        paragraphs: [
          'Can I move a payment? Once for each order, unless it is the first, the last or overdue.',
          'What if I return my order? Tell us, and we try to push back your next payment.',
        ],
      }),
    ),
  );

  // Only the number at the start is fixed; any text may follow the hyphen.
  routes.get('/legal/help/hc/:locale{en-au|en-nz}/articles/:article{360032351471-.+}', (c) =>
    c.html(
      page({
        title: 'How to opt out of marketing',
        note: 'Help centre',
        paragraphs: ['Open Profile, then Notifications, and switch off what you do not want.'],
      }),
    ),
  );

  // One fixed path for each country. The country is put behind "en-" for `nameOf`, so NZ becomes
  // en-NZ and shows as "New Zealand".
  for (const [country, article] of Object.entries(declineArticles)) {
    routes.get(`/legal/${article}-Why-is-my-order-being-declined-`, (c) =>
      c.html(
        page({
          title: 'Why is my order being declined?',
          note: `Help centre · ${nameOf('region', `en-${country}`)}`,
          paragraphs: [
            'Not every order is approved. Check that your payment method has the funds for the first payment, and that nothing is overdue.',
            samples.en[0] ?? '',
          ],
        }),
      ),
    );
  }

  routes.get('/legal/static/consumer/Tolvenar_Payment_Authorization.pdf', (c) =>
    c.body(
      pdf(['Payment Authorization', 'United States', 'This is sample text and says nothing.']),
      200,
      { 'content-type': 'application/pdf' },
    ),
  );
};

/**
 * Built once, as the module loads. It may stand below the route that uses it, because handlers run
 * only later.
 */
const missing = page({
  title: 'Page not found',
  paragraphs: ['There is no such page.'],
});

/** "Canada", "français": the country or language of a locale, in that language. */
function nameOf(type: 'region' | 'language', locale: string) {
  // "fr-CA" gives "fr" and "CA". Callers pass locales with both parts, as `of` throws on an empty
  // code.
  const [language = '', region = ''] = locale.split('-');
  return new Intl.DisplayNames(locale, { type }).of(type === 'region' ? region : language);
}
