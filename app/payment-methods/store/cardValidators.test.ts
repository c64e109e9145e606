import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import {
  luhnCheck,
  type Verdict,
  validateBillingAddress,
  validateCardCvv,
  validateCardExpiry,
  validateCardName,
  validateCardNumber,
} from './cardValidators';

beforeAll(() => void vi.useFakeTimers({ toFake: ['Date'], now: new Date(2030, 5, 30) }));
afterAll(() => void vi.useRealTimers());

const said = (verdict: Verdict) =>
  verdict.isValid ? (verdict.extraData ?? 'passes') : verdict.description;

const visa = { name: 'VISA', regex: '^4', supported: true };
const INVALID = 'This is not a valid card number';

test.each([
  ['', [visa], 'Card number is required'],
  ['4111111111111111', [visa], 'VISA'],
  ['4111111111111112', [visa], INVALID],
  ['4111111111111111', [], INVALID],
  ['4111111111111111', [{ name: 'OTHER', regex: '11', supported: false }, visa], INVALID],
  ['4111111111111111', [{ name: 'BROKEN', regex: '^(4', supported: false }, visa], 'VISA'],
])('number %s with %j', (cardNumber, configuration, text) => {
  expect(said(validateCardNumber({ cardNumber }, configuration))).toBe(text);
});

test('the check digit allows spaces and dashes, and nothing else', () => {
  expect(['5555 5555-5555 4444', '5555.5555.5555.4444', ''].map(luhnCheck)).toEqual([
    true,
    false,
    true,
  ]);
});

test.each([
  ['Ann 1234 5678 901', true],
  ['Ann 1234 5678 9012', false],
  ['Ann 1234-5678-9012', true],
  ['', false],
])('name "%s"', (cardHolderName, isValid) => {
  expect(validateCardName({ cardHolderName }).isValid).toBe(isValid);
});

test.each([
  ['06', '30', true],
  ['05', '30', false],
  ['01', '68', true],
  ['01', '69', false],
  ['00', '35', false],
  ['13', '35', false],
  ['ab', '35', false],
  ['06', '', false],
])('expiry %s/%s in June 2030', (cardExpiryMonth, cardExpiryYear, isValid) => {
  expect(validateCardExpiry({ cardExpiryMonth, cardExpiryYear }).isValid).toBe(isValid);
});

test.each([
  ['AMEX', '123', 'Security code must be four digits'],
  ['AMEX', '1234', 'passes'],
  ['VISA', '1234', 'Security code must be three digits'],
  [undefined, '12a', 'passes'],
])('code for %s: %s', (brand, cardSecurityCode, text) => {
  expect(said(validateCardCvv({ brand, cardSecurityCode }))).toBe(text);
});

test.each([
  [{}, 'passes'],
  [{ street1: '', city: '' }, 'Address line 1 is required'],
  [{ state: '', country: 'GB' }, 'County is required'],
  [{ state: '' }, 'State is required'],
  [
    { street2: '4111 1111 1111', city: '411111111111' },
    'Address line 2 contains invalid characters',
  ],
])('an address with %j', (change, text) => {
  const address = { street1: '1 Elm Way', city: 'Otley', state: 'Yorkshire', postcode: 'LS21' };
  expect(said(validateBillingAddress({ ...address, ...change }))).toBe(text);
});
