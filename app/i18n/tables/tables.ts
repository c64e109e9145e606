import { en } from './en/en';
import { enAU } from './en-AU';
import { enCA } from './en-CA';
import { enGB } from './en-GB';
import { enNZ } from './en-NZ';
import { enUS } from './en-US';

export type Table = { readonly [member: string]: string | Table };

/** Where the texts of a locale are looked up, in this order. */
export const tablesOfLocale = {
  'en-AU': ['en-AU', 'en'],
  'en-CA': ['en-CA', 'en'],
  'en-GB': ['en-GB', 'en'],
  'en-NZ': ['en-NZ', 'en'],
  'en-US': ['en-US', 'en'],
  'fr-CA': ['fr-CA', 'fr', 'en'],
};

export const tables: Record<string, Table> = {
  en,
  'en-AU': enAU,
  'en-CA': enCA,
  'en-GB': enGB,
  'en-NZ': enNZ,
  'en-US': enUS,
};

/** Most consumers never need them. Until they are there, and if they can't be had, the texts are English. */
export async function loadFrench() {
  Object.assign(tables, (await import('./french')).french);
}
