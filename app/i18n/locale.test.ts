import { expect, test } from 'vitest';
import { type AppSettings, setSettings } from '../base/settings';
import { appSettings } from '../platform/host';
import { phonePart } from '../platform/phonePart';
import { requestContext } from '../services/request/requestContext';
import { initialiseLocale } from './locale';
import { currentLocale } from './translator';

const settings: AppSettings = appSettings();

test.each([
  ['OCEANIA', 'CA', 'fr_CA', 'fr-CA'],
  ['NORTH_AMERICA', 'CA', 'en_CA', 'en-CA'],
  ['NORTH_AMERICA', 'CA', 'fr_FR', 'en-CA'],
  ['NORTH_AMERICA', 'US', 'fr_CA', 'en-US'],
  ['NORTH_AMERICA', null, 'fr_CA', 'fr-CA'],
  ['NORTH_AMERICA', null, 'en_AU', 'en-GB'],
  ['OCEANIA', null, 'fr_CA', 'en-GB'],
  ['OCEANIA', 'NZ', 'en_AU', 'en-NZ'],
] as const)(
  'a British build in %s %s on a %s phone speaks %s',
  (region, country, phone, locale) => {
    setSettings({ ...settings, defaultRegion: 'EUROPE' });
    phonePart('device').languages.set([phone]);
    initialiseLocale(region, country);
    expect([currentLocale(), requestContext.getCurrentLocale()]).toEqual([locale, locale]);
  },
);
