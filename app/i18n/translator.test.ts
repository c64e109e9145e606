import { beforeEach, expect, test } from 'vitest';
import { type AppSettings, setSettings } from '../base/settings';
import { appSettings } from '../platform/host';
import { phonePart } from '../platform/phonePart';
import { tMarkup } from './tMarkup';
import { setLocale, t, textNames } from './translator';

const settings: AppSettings = appSettings();

const { events } = phonePart('reports');

beforeEach(() => {
  setSettings(settings);
  setLocale('en-AU');
  events.set([]);
});

const invalidAccounts = 'bankAccount.accountSelect.invalidAccounts';
const declined = 'POS.card.orderDeclined.error.OPEN_TO_BUY_EXPIRED.label';

test.each([
  ['a country has its own text', 'en-AU', declined, {}, 'Authorise now'],
  ['and the base has the others', 'en-CA', declined, {}, 'Authorize now'],
  ['an empty text is a text', 'en-GB', 'referral.message', {}, ''],
  [
    'a text does not hide the group that the base has in its place',
    'en-US',
    'orders.partialPayment.paymentError',
    { minError: '$0.01', maxError: '$1.00' },
    'Your amount should be between $0.01 and $1.00.',
  ],
  [
    'French falls back to English',
    'fr-CA',
    'tolvenarCard.howItWorks.subtitle',
    {},
    'Common questions',
  ],
  [
    'only a point separates',
    'en-AU',
    'auth.reducer.auth/LOGIN_ERROR.no_password',
    {},
    'Please enter a password.',
  ],
  [
    'one',
    'en-AU',
    invalidAccounts,
    { count: 1 },
    '1 account can’t be linked because it isn’t a checking account.',
  ],
  [
    'none',
    'en-AU',
    invalidAccounts,
    { count: 0 },
    '0 accounts can’t be linked because they aren’t checking accounts.',
  ],
  [
    'several',
    'en-AU',
    invalidAccounts,
    { count: 3 },
    '3 accounts can’t be linked because they aren’t checking accounts.',
  ],
  [
    'a group without a count has no text',
    'en-AU',
    invalidAccounts,
    { defaultValue: 'Sorry' },
    'Sorry',
  ],
  [
    'other keys come before the default',
    'en-AU',
    'tabBar.unknown',
    { defaults: [{ scope: 'tabBar.none' }, { scope: 'tabBar.card' }], defaultValue: 'Sorry' },
    'Card',
  ],
  [
    'the default is filled',
    'en-AU',
    'tabBar.unknown',
    { defaultValue: 'Hi {{name}}', name: 'Jo' },
    'Hi Jo',
  ],
  [
    'the caller’s brand wins',
    'en-AU',
    'cards.applePayPaymentSheetPay',
    { appName: 'TOLVENAR' },
    'PAY TOLVENAR',
  ],
  ['an absent value leaves nothing', 'en-AU', 'profile.header', { name: undefined }, 'Hi, '],
  [
    'a value is not read as a text',
    'en-AU',
    'profile.header',
    { name: '{{appName}} $&' },
    'Hi, {{appName}} $&',
  ],
])('%s', (_, locale, key, options, text) => {
  setLocale(locale);
  expect(t(key, options)).toBe(text);
  expect(events.get()).toEqual([]);
});

test('texts follow the language and the brand', () => {
  expect(t('favorites.title')).toBe('Favourites');
  setLocale('en-US');
  expect(t('favorites.title')).toBe('Favorites');
  expect(t('emptyList.shopWith')).toBe('Shop with Tolvenar');
  setSettings({ ...settings, appName: 'Dunshale' });
  setLocale('en-GB');
  expect(t('emptyList.shopWith')).toBe('Shop with Dunshale');
});

test('a missing text is shown as such and reported once for each language', () => {
  const marker = '[missing "en-AU.orders.nothing" translation]';
  expect([t('orders.nothing'), t('orders.nothing')]).toEqual([marker, marker]);
  expect(events.get()).toMatchObject([
    { name: 'Missing Translation', properties: { locale: 'en-AU', scope: 'orders.nothing' } },
  ]);
  setLocale('en-AU');
  t('orders.nothing');
  expect(events.get()).toHaveLength(2);
  events.set([]); // no other test may end with one
});

test('the country decides how many texts a group has', () => {
  const suggestions = 'favorites.wishlists.listNamingSuggestions';
  expect(textNames(suggestions)).toHaveLength(6);
  setLocale('en-GB');
  expect(textNames(suggestions)).toEqual(['name0', 'name1', 'name2', 'name3']);
});

test('a shop’s name brings no markup into a text, a default keeps its own', () => {
  const body = tMarkup('orders.pendingOrder.body', { storeName: 'Finch & Sons <b>' });
  expect(body).toContain('<b>Finch &amp; Sons &lt;b&gt;</b>');
  expect(tMarkup('orders.nothing', { defaultValue: body })).toBe(body);
});
