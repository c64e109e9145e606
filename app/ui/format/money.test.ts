/*
 * Pins down how amounts become text: from an amount with a currency or a country, from French
 * wording, with an exchange rate, and from cents. Rows of the first table give the full spelling,
 * then the trimmed one.
 */
import { expect, test } from 'vitest';
import {
  centsToDollarsString,
  formatAmountWithExchangeRate,
  formatMoney,
  formatNumberAsMoney,
  getCurrencySymbol,
  respellAmounts,
} from './money';

// The sign comes from the amount before rounding, so -0.001 keeps its minus, while -0 is not below
// zero and has none. Null converts to 0 but undefined to NaN, hence "$0.00" for one and null for
// the other.
test.each([
  [40, 'AUD', '$40.00', '$40'],
  [40.5, 'GBP', '£40.50', '£40.50'],
  ['1000.00', 'USD', '$1000.00', '$1000'],
  [-12.3, 'NZD', '-$12.30', '-$12.30'],
  [-0.001, 'AUD', '-$0.00', '-$0.00'],
  [-0, 'AUD', '$0.00', '$0'],
  [39.999, 'CAD', '$40.00', '$40.00'], // not whole before it is rounded
  [40.001, 'CAD', '$40.00', '$40.00'],
  [0.125, 'AUD', '$0.13', '$0.13'],
  [1.005, 'AUD', '$1.00', '$1.00'], // a little less than it looks
  [null, 'AUD', '$0.00', '$0'],
  [12, 'EUR', 'EUR 12.00', 'EUR 12'],
  ['abc', 'AUD', null, null],
  [undefined, 'AUD', null, null],
  [Number.NEGATIVE_INFINITY, 'AUD', null, null],
  [12, '', null, null],
])('%s %s is %s, trimmed %s', (amount, currency, full, trimmed) => {
  expect(formatMoney({ amount, currency })).toBe(full);
  expect(formatMoney({ amount, currency }, true)).toBe(trimmed);
});

test('an amount in the currency of a country', () => {
  expect(formatNumberAsMoney(25, 'GB', true)).toBe('£25');
  // `formatMoney` would take this text; here the type is checked first.
  expect(formatNumberAsMoney('25', 'GB')).toBeNull();
  expect(formatNumberAsMoney(25, 'FR')).toBeNull();
  expect(getCurrencySymbol('GB')).toBe('£');
  expect(getCurrencySymbol('FR')).toBeUndefined();
});

// In "Dès 2027 120 $" the four digits cannot open a group of thousands, so 120 moves alone. In
// "1,299.00 $" no match may start after the comma, and the text stays whole.
test.each([
  ['84,95\u00a0$', '$84.95'],
  ['1\u00a0299,00\u00a0$', '$1299.00'],
  ['-25 $', '-$25'],
  [
    'Économisez 25 $ sur tout achat de 120 $ ou plus.',
    'Économisez $25 sur tout achat de $120 ou plus.',
  ],
  ['En 2027, 20 % dès 50 $', 'En 2027, 20 % dès $50'],
  ['Was $25 $19 or £5.50', 'Was $25 $19 or £5.50'],
  ['25.50 $', '$25.50'],
  ['1,299.00 $', '1,299.00 $'],
  ['Dès 2027 120 $', 'Dès 2027 $120'],
  [null, null],
])('%s in the app is %s', (text, respelled) => {
  expect(respellAmounts(text)).toBe(respelled);
});

test('amounts that are written as they come', () => {
  expect(formatAmountWithExchangeRate(50.5, 'USD', 1.4321)).toBe('($50.5 USD @ 1.4321)');
  expect(formatAmountWithExchangeRate('67.90', 'EUR', '1.20', true)).toBe('[67.90 EUR @ 1.20]');
  expect([5, 1999, -250].map(centsToDollarsString)).toEqual(['0.05', '19.99', '-2.50']);
});
