import { readdirSync, readFileSync } from 'node:fs';
import { beforeAll, expect, test } from 'vitest';
import { appSettings } from '../platform/host';
import { setSettings } from '../shell/settings';
import { type Table, tables, tablesOfLocale } from './tables/tables';
import { setLocale, t } from './translator';

const keys = readFileSync('app/i18n/keys.txt', 'utf8').trim().split('\n');

beforeAll(() => setSettings(appSettings()));

const isMissing = (key: string) => t(key).startsWith('[missing ');

test.each(Object.keys(tablesOfLocale))('%s has a text for every key', (locale) => {
  setLocale(locale);
  expect(keys.filter(isMissing)).toEqual([]);
});

const countTexts = (table: Table | string): number =>
  typeof table === 'string'
    ? 1
    : Object.values(table).reduce((sum: number, member) => sum + countTexts(member), 0);

test('the tables of the countries hold only what differs there', () => {
  const countryTables = ['en-AU', 'en-CA', 'en-GB', 'en-NZ', 'en-US'];
  expect(countryTables.map((code) => countTexts(tables[code] ?? {}))).toEqual([7, 26, 15, 10, 61]);
});

test('every key that the code names has a text', () => {
  setLocale('en-AU');
  const asked =
    /\b(?:t|tMarkup)\(\s*'([^']+)'(?!, \{ defaultValue)|\bI18nId(?:=|: )["']([^"']+)["']/g;
  const files = readdirSync('app', { recursive: true, encoding: 'utf8' });
  const unknown = files
    .filter((file) => /\.tsx?$/.test(file) && !/\.test\.tsx?$/.test(file))
    .flatMap((file) =>
      [...readFileSync(`app/${file}`, 'utf8').matchAll(asked)]
        .map(([, first, second]) => first ?? second ?? '')
        .filter(isMissing)
        .map((key) => `${file}: ${key}`),
    );
  expect(unknown).toEqual([]);
});
