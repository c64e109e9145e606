import { expect, test } from 'vitest';
import { type AppSettings, setSettings } from '../base/settings';
import { appSettings } from '../platform/host';
import { getLocalisedImage } from './localisedImages';

const settings: AppSettings = appSettings();

const table = {
  prompt: [
    { image: 'nobody', brand: [] },
    { image: 'british', brand: ['Dunshale'] },
    { image: 'french', countryCode: ['CA'], locale: ['fr-CA'] },
    { image: 'canadian', countryCode: ['CA'], locale: ['en-CA'] },
    { image: 'american', countryCode: ['US'] },
    { image: 'american English', countryCode: ['US'], locale: ['en-US'] },
  ],
};

test.each([
  ['Tolvenar', 'CA', 'fr-CA', 'french'],
  ['Tolvenar', 'CA', 'en-US', 'canadian'],
  ['Tolvenar', 'US', 'en-US', 'american'],
  ['Dunshale', 'GB', 'en-GB', 'british'],
  ['Tolvenar', 'AU', 'en-AU', undefined],
] as const)('%s in %s, %s: %s', (appName, country, locale, image) => {
  setSettings({ ...settings, appName });
  expect(getLocalisedImage('prompt', country, locale, table)?.image).toBe(image);
  expect(getLocalisedImage('unknown', country, locale, table)).toBeNull();
});
