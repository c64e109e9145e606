import { beforeEach, expect, test } from 'vitest';
import { setSettings } from '../../base/settings';
import { phonePart } from '../../platform/phonePart';
import * as addresses from './addresses';
import { cleanUrl } from './cleanUrl';
import { requestContext } from './requestContext';
import { addProtocolIfNotPresent } from './urlHelpers';

beforeEach(() => {
  const settings = phonePart('host').appSettings();
  setSettings({
    ...settings,
    defaultRegion: 'EUROPE',
    storeHost: 'https://stores.example/api/v1/',
    serverHostsByRegion: {
      OCEANIA: 'https://v1-oceania.example/v1/',
      NORTH_AMERICA: 'https://america.example/v1/',
      EUROPE: 'https://europe.example/v1/',
    },
    mobileApiProxyHostByRegion: {
      OCEANIA: 'https://proxy-oceania.example/',
      NORTH_AMERICA: 'https://proxy-america.example/',
      EUROPE: 'https://proxy-europe.example/',
    },
  });
  requestContext.setCurrentLocale(null);
  requestContext.setCountryCode(null);
});

test('addresses of the service', () => {
  const { buildKesselCorpUrl, buildCoreV2Url, buildMobileApiProxyUrl, buildStoresUrl } = addresses;
  expect([
    buildKesselCorpUrl('/consumers', 'OCEANIA'),
    buildKesselCorpUrl('consumers', null),
    buildCoreV2Url('login/basic', 'OCEANIA'),
    buildMobileApiProxyUrl('AU', 'loyalty/v2/offers', 'OCEANIA'),
    buildStoresUrl('gift_cards'),
  ]).toEqual([
    'https://v1-oceania.example/v1/consumers',
    'https://europe.example/v1/consumers',
    'https://v1-oceania.example/v2/login/basic',
    'https://proxy-oceania.example/au/loyalty/v2/offers',
    'https://stores.example/api/v1/gift_cards?locale=en-GB',
  ]);
  requestContext.setCurrentLocale('fr-CA');
  expect(buildStoresUrl('stores?app=true', true)).toBe(
    'https://stores.example/api/v1/stores?app=true&locale=fr-CA&all_locales=true',
  );
});

test('the filters of a search', () => {
  const { buildFilterQuery } = addresses;
  expect(buildFilterQuery(['has_offer', 'a&b', 'has_offer'], 'relevance')).toBe(
    'sort_by=relevance&has_offer=true&a%26b=true',
  );
  expect(buildFilterQuery([])).toBe('sort_by=');
});

test('the country of the app stands in for an unknown one', () => {
  expect(requestContext.getCountryCode()).toBe('GB');
  requestContext.setCountryCode('NZ');
  expect(requestContext.getCountryCode()).toBe('NZ');
});

test.each([
  ['', ''],
  [undefined, undefined],
  ['http://img.example/a.png', 'http://img.example/a.png'],
  ['//img.example/a.png', 'https://img.example/a.png'],
])('the image address %s', (given, expected) => {
  expect(addProtocolIfNotPresent(given)).toBe(expected);
});

test.each([
  ['http://shoes.co.uk', 'https://www.shoes.co.uk:8080/?size=9#top', true],
  ['https://shoes.example/boots', 'https://shoes.example/boots/', false],
  ['https://shoes.example/boots', 'https://hats.example/boots', false],
  ['https://shoes.github.io/', 'https://hats.github.io/', false],
  ['not an address', 'not an address', true],
])('%s and %s are the same page: %s', (one, other, isSame) => {
  expect(cleanUrl(one) === cleanUrl(other)).toBe(isSame);
});
