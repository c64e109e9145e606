/*
 * Works out a reader's language and country from a request, and writes texts and prices to suit
 * them. Both parts of the locale fall back separately, so "de-DE" becomes "en-AU".
 */
import type { CountryCode } from '../../app/base/settings';
import { countryCodes } from '../countries';

export type Language = 'en' | 'fr';
export type Wording = Record<Language, string>;

/**
 * One argument serves for both languages.
 */
export const wording = (en: string, fr = en): Wording => ({ en, fr });

/** Who reads a reply, and under which address they reach this service. */
export interface Reader {
  /** "http://127.0.0.1:3000" */
  origin: string;
  locale: string;
  country: CountryCode;
  language: Language;
}

/** An unknown or absent locale reads as Australian. */
export function readerOf(requestUrl: string, givenLocale?: string): Reader {
  const url = new URL(requestUrl);
  // Only null or undefined moves on to the next source; an empty givenLocale counts as given.
  const locale = givenLocale ?? url.searchParams.get('locale') ?? '';
  const country = countryCodes.find((code) => locale.endsWith(`-${code}`)) ?? 'AU';
  const language = locale.startsWith('fr') ? 'fr' : 'en';
  return { origin: `http://${url.host}`, locale: `${language}-${country}`, country, language };
}

export function formatPrice(
  cents: number,
  { country, language }: Pick<Reader, 'country' | 'language'>,
) {
  const amount = (cents / 100).toFixed(2);
  // 1250 cents read "12,50 $", with a space that does not break the line.
  if (language === 'fr') return `${amount.replace('.', ',')}\u00a0$`;
  return `${country === 'GB' ? '£' : '$'}${amount}`;
}
