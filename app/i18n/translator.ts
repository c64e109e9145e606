import { I18n } from 'i18n-js';
import {
  DEFAULT_COUNTRY_CODES_BY_REGION,
  DEFAULT_LANGUAGE_BY_COUNTRY_CODE,
} from '../base/constants/regions';
import { settings } from '../base/settings';
import { ProductAnalytics } from '../services/analytics/ProductAnalytics';
import { tables, tablesOfLocale } from './tables/tables';

type TextValue = string | number | null | undefined;

export interface TextOptions {
  /** Shown when neither the key nor one of `defaults` has a text. */
  defaultValue?: string;
  /** Keys to try after the first, in this order. */
  defaults?: { scope: string }[];
  /** Chooses between `one` and `other`; also a value of the text. */
  count?: number;
  /** What stands in the text's {{name}}. */
  [name: string]: TextValue | { scope: string }[];
}

const i18n = new I18n();
i18n.translations = tables;
for (const [locale, codes] of Object.entries(tablesOfLocale)) i18n.locales.register(locale, codes);
i18n.missingTranslation.register('report', (_, key) => reportMissingText(String(key)));
i18n.missingBehavior = 'report';
// The library's own writes a marker for an absent value, and fills placeholders that stand in a value.
i18n.interpolate = (_, text, values) =>
  text.replace(/\{\{(\w+)\}\}/g, (_placeholder, name) => String(values[name] ?? ''));

let chosenLocale: string | undefined;
const finishedTexts = new Map<string, string>();

/**
 * The text of a key in the consumer's language. Never call it while a module loads: the language is not known yet.
 * `TLHtmlText` takes texts of `tMarkup`.
 */
export function t(key: string, options?: TextOptions): string {
  const question = options ? key + JSON.stringify(options) : key;
  const known = finishedTexts.get(question);
  if (known !== undefined) return known;
  const text = translate(key, {
    appName: settings.appName,
    website: settings.legalHosts.main,
    ...options,
  });
  finishedTexts.set(question, text);
  return text;
}

function translate(key: string, options: TextOptions): string {
  i18n.locale = currentLocale();
  const text: unknown = i18n.t(key, options);
  if (typeof text === 'string') return text;
  // The key names a group of texts.
  return options.defaultValue === undefined
    ? reportMissingText(key)
    : i18n.interpolate(i18n, options.defaultValue, options);
}

function reportMissingText(key: string): string {
  const locale = currentLocale();
  ProductAnalytics.logEventWithProps('Missing Translation', { locale, scope: key });
  return `[missing "${locale}.${key}" translation]`;
}

/** The names of a group's texts, where the consumer's language decides how many there are. */
export function textNames(group: string): string[] {
  i18n.locale = currentLocale();
  return Object.keys(i18n.get(group) ?? {});
}

export const currentLocale = (): string => chosenLocale ?? defaultLocale();

/** The language of the build's own region, for as long as the consumer's country is not known. */
export const defaultLocale = (): string =>
  DEFAULT_LANGUAGE_BY_COUNTRY_CODE[DEFAULT_COUNTRY_CODES_BY_REGION[settings.defaultRegion]];

/** Only `initialiseLocale` calls it: requests have to follow. */
export function setLocale(locale: string) {
  finishedTexts.clear();
  chosenLocale = locale;
}
