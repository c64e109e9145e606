/*
 * Checks the text tables against the keys that the app needs, taken from a list and from the
 * source code, and against one another. Paths are relative, so the tests have to run from the
 * directory that holds `app`.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { beforeAll, expect, test } from 'vitest';
import { setSettings } from '../base/settings';
import { appSettings } from '../platform/host';
import { type Table, tables, tablesOfLocale } from './tables/tables';
import { setLocale, t, textNames } from './translator';

const keys = readFileSync('app/i18n/keys.txt', 'utf8').trim().split('\n');

beforeAll(() => setSettings(appSettings()));

/**
 * Relies on `t` answering an unknown key with a text that starts this way.
 */
const isMissing = (key: string) => t(key).startsWith('[missing ');

test.each(Object.keys(tablesOfLocale))('%s has a text for every key', (locale) => {
  setLocale(locale);
  expect(keys.filter(isMissing)).toEqual([]);
});

/**
 * Turns { tabBar: { shop: 'Shop' } } into [['tabBar.shop', 'Shop']], so that tables can be
 * compared key by key.
 */
const flatten = (table: Table, path = ''): [key: string, text: string][] =>
  Object.entries(table).flatMap(([name, member]) =>
    typeof member === 'string' ? [[path + name, member]] : flatten(member, `${path}${name}.`),
  );

const textsOf = (code: string) => flatten(tables[code] ?? {});

test.each(Object.keys(tablesOfLocale))('%s has of its own only what differs there', (code) => {
  // For 'fr-CA' this is the table 'fr'. A locale without a table of its own has nothing to compare
  // and passes.
  const shared = new Map(textsOf(code.slice(0, 2)));
  const same = textsOf(code).filter(([key, text]) => shared.get(key) === text);
  // The suggestions are listed whole: their number differs.
  expect(same.filter(([key]) => !key.includes('listNamingSuggestions'))).toEqual([]);
});

test('Canada has French of its own, which comes first', () => {
  setLocale('fr-CA');
  expect([t('repayment'), t('tabBar.shop')]).toEqual(['versement', 'Magasiner']);
});

const isEnglish = (code: string) => code.startsWith('en');
const valuesOf = (text: string) => text.match(/\{\{\w+\}\}/g) ?? [];

test('a French text has an English one, and only values that this one may have', () => {
  // Gathers the values from all English tables under each key; {{appName}} is allowed in every
  // text.
  const known: Record<string, string[]> = {};
  for (const [key, text] of Object.keys(tables).filter(isEnglish).flatMap(textsOf))
    known[key] = [...(known[key] ?? ['{{appName}}']), ...valuesOf(text)];
  const unknown = ['fr', 'fr-CA']
    .flatMap(textsOf)
    .filter(([key, text]) => !known[key] || valuesOf(text).some((it) => !known[key]?.includes(it)));
  expect(unknown).toEqual([]);
});

test('every key that the code names has a text', () => {
  setLocale('en-AU');
  // The first group catches t('a.b') and tMarkup('a.b'), the second I18nId="a.b". Calls with a
  // defaultValue are passed over, and keys put together at run time are not seen.
  const asked =
    /\b(?:t|tMarkup)\(\s*'([^']+)'(?!, \{ defaultValue)|\bI18nId(?:=|: )["']([^"']+)["']/g;
  const files = readdirSync('app', { recursive: true, encoding: 'utf8' });
  const unknown = files
    .filter((file) => /\.tsx?$/.test(file) && !/\.test\.tsx?$/.test(file))
    .flatMap((file) =>
      [...readFileSync(`app/${file}`, 'utf8').matchAll(asked)]
        .map(([, first, second]) => first ?? second ?? '')
        .filter((key) => !textNames(key).includes('other') && isMissing(key))
        .map((key) => `${file}: ${key}`),
    );
  expect(unknown).toEqual([]);
});
