/*
 * Chooses the sign-up sentence for a country and leaves it to the caller what the sentence is made
 * of, be it plain text or elements. Each blurb uses the caller's builder as a template tag, so the
 * wording stands here in one piece while links travel as data, with a name and a route.
 */
import { type CountryCode, settings } from '../../base/settings';
import { t } from '../translator';
import { type ByCountryAndLocale, findByCountryAndLocale } from './findByCountryAndLocale';

export interface LegalLink {
  name: string;
  /** Opens the document. */
  route: 'crpWebView' | 'termsWebView' | 'privacyWebView' | 'optOutWebView';
}

/** What stands between two fixed pieces of the sentence. */
export type LegalInsertion = string | LegalLink | undefined;

/** Also a template tag. It gets one insertion fewer than pieces. */
type BuildText<Text> = (pieces: readonly string[], ...insertions: LegalInsertion[]) => Text;

interface Insertions {
  brand: string;
  terms: LegalLink;
  privacy: LegalLink;
  optOut: LegalLink;
  /**
   * Undefined unless it is asked for. The template passes it on all the same, so a builder has to
   * turn undefined into nothing.
   */
  creditReporting?: LegalLink;
  /** Before the credit-reporting link. */
  comma?: string;
}

/**
 * Generic in itself, so that one table serves builders with different results.
 */
type Blurb = <Text>(text: BuildText<Text>, insertions: Insertions) => Text;

/**
 * Line breaks and spaces inside the backticks belong to the text, such as the blank line for AU
 * and NZ. The Canadian sentences take no credit-reporting link, so asking for one changes nothing
 * there.
 */
const LEGAL_BLURB_BY_COUNTRY_CODE_AND_LOCALE: ByCountryAndLocale<Blurb> = {
  AU: {
    'en-AU': (text, { brand, terms, comma, creditReporting, privacy, optOut }) =>
      text`By continuing, you consent to ${brand} disclosing your personal information to external agencies to help verify your identity. We provide our services and handle your personal information in accordance with our ${terms}${comma}${creditReporting} and ${privacy}.

We send or show you marketing from time to time. You can unsubscribe at any time ${optOut}.`,
  },
  NZ: {
    'en-NZ': (text, { brand, terms, comma, creditReporting, privacy, optOut }) =>
      text`By continuing, you consent to ${brand} disclosing your personal information to credit reporting bodies and other external agencies, as required by law, to help verify your identity. We provide our services and handle your personal information in accordance with our ${terms}${comma}${creditReporting} and ${privacy}.

We send or show you marketing from time to time. You can unsubscribe at any time ${optOut}.`,
  },
  GB: {
    'en-GB': (text, { brand, terms, comma, creditReporting, privacy }) =>
      text`I confirm that my personal details are correct and that I am over 18. I consent to ${brand} disclosing my information to other companies to verify my identity, and I agree to ${brand}'s ${terms}${comma}${creditReporting} and ${privacy}.`,
  },
  US: {
    'en-US': (text, { brand, terms, comma, creditReporting, privacy }) =>
      text`I agree to the ${terms}${comma}${creditReporting} and ${privacy}. I consent to receive electronic communications, and I affirm that the information I provide is my own. ${brand} may contact me, including by SMS, about my account and my payments.`,
  },
  CA: {
    'en-CA': (text, { privacy, terms }) =>
      text`I agree to the ${privacy} and ${terms}, and I consent to receive electronic communications and SMS messages.`,
    'fr-CA': (text, { privacy, terms }) =>
      text`J’accepte la ${privacy} et les ${terms}, et je consens à recevoir des communications électroniques et des textos.`,
  },
};

/**
 * What a consumer of the country agrees to at sign-up, as `buildText` puts it together from text and links; null for a
 * country without such a sentence.
 */
export function getLegalBlurb<Text>(
  buildText: BuildText<Text>,
  countryCode: CountryCode,
  locale: string | null,
  includeCreditReportingPolicy: boolean,
): Text | null {
  // A locale that the country lacks gets the default language: ('US', 'fr-CA') gives the en-US
  // sentence.
  const blurb = findByCountryAndLocale(LEGAL_BLURB_BY_COUNTRY_CODE_AND_LOCALE, countryCode, locale);
  // The builder is not called at all in this case.
  if (!blurb) return null;
  // Link names come from `t` and follow the translator's current locale, whereas the wording
  // around them follows the `locale` argument.
  const creditReporting = { name: t('sharedComponents.crp'), route: 'crpWebView' } as const;
  // Comma and link come together or not at all: "Terms of Service, Credit Reporting Policy and
  // Privacy Policy" with them, "Terms of Service and Privacy Policy" without. Spreading false adds
  // nothing.
  return blurb(buildText, {
    brand: settings.appName,
    terms: { name: t('sharedComponents.termsOfService'), route: 'termsWebView' },
    privacy: { name: t('sharedComponents.privacyPolicy'), route: 'privacyWebView' },
    optOut: { name: '(?)', route: 'optOutWebView' },
    ...(includeCreditReportingPolicy && { comma: ', ', creditReporting }),
  });
}
