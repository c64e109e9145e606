import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { setLocale } from '../../i18n/translator';
import type { CheckResult } from './CheckResult';
import { isValidEmail, isValidPhoneNumber } from './contacts';
import { isValidDob, isValidExpiryDate } from './dates';
import { dialledAtHome } from './dialledAtHome';
import {
  isValidAusLicence,
  isValidNZLicence,
  isValidNZLicenceVersion,
  isValidPassportNumber,
} from './documents';
import { isValidName } from './isValidName';
import { nameAsSent } from './nameAsSent';
import { isValidDecimalNumber } from './numbers';

beforeEach(() => {
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(2024, 1, 29, 12) });
  setLocale('en-AU');
});
afterEach(() => {
  vi.useRealTimers();
});

const isValid = ({ isValid }: CheckResult) => isValid;

test.each<[(typed: string) => CheckResult, string[], string[]]>([
  [(typed) => isValidAusLicence(typed, 'VIC'), ['1', '1234567890'], ['', '12345678901', '12A']],
  [(typed) => isValidAusLicence(typed, 'QLD'), ['12345678', '123456789'], ['1234567']],
  [(typed) => isValidAusLicence(typed, 'NSW'), ['12_45A', '12345678'], ['123456789', '12345']],
  [(typed) => isValidAusLicence(typed, 'SA'), ['A12345'], ['12345', '1234567']],
  [(typed) => isValidAusLicence(typed, 'WA'), ['1234567'], ['123456A', '12345678']],
  [isValidNZLicence, ['ab123456'], ['A1234567', 'AB12345']],
  [isValidNZLicenceVersion, ['1A2'], ['12', '1-2']],
  [(typed) => isValidPassportNumber(typed, 'AU'), ['A1234567', 'AB1234567'], ['A123456']],
  [(typed) => isValidPassportNumber(typed, 'NZ'), ['AB123456', 'A1234567'], ['AB1234567']],
  [
    (typed) => isValidPassportNumber(typed, 'FR'),
    ['12AB56789012CD'],
    ['12AB56789012CDE', '1-2', ''],
  ],
  [isValidPhoneNumber, ['0491570006', '12'], ['+61491570006', '0491 570 006', '']],
  [
    isValidEmail,
    ['a@b.co', 'Write to mara@example.com, please'],
    ['mara@example', 'mara@Example.com', 'marA@example.com', ''],
  ],
  [isValidName, ["O'Neil", 'Anne-Zoë ', 'Usera'], ['', ' Anne', 'Anne2', 'USER', 'Registered']],
])('%s', (check, good, bad) => {
  expect(good.filter((typed) => !isValid(check(typed)))).toEqual([]);
  expect(bad.filter((typed) => isValid(check(typed)))).toEqual([]);
});

test.each([
  isValidAusLicence('123', ''),
  isValidAusLicence('123', 'XY'),
  isValidPassportNumber('A1234567', ''),
])('nothing is valid without a place, and there is nothing to say about it', (result) => {
  expect(result).toEqual({ isValid: false, description: '' });
});

test.each([
  [isValidDob, '28/02/2006', ''],
  [isValidDob, '01/03/2006', 'You must be 18 or older to use Tolvenar.'],
  [isValidDob, '01/03/1913', ''],
  [isValidDob, '28/02/1913', 'You must be under 110 to use Tolvenar.'],
  [isValidDob, '1/3/1990', 'Please enter a valid date.'],
  [isValidDob, '31/02/1990', 'Please enter a valid date.'],
  [isValidExpiryDate, '29/02/2024', 'Passport expiry date should be a future date.'],
  [isValidExpiryDate, '01/03/2024', ''],
])('%o of %s: "%s"', (check, typed, description) => {
  expect(check(typed)).toEqual({ isValid: !description, description });
});

test.each([
  ['', 'givenNames', false, 'We need your legal given names.'],
  ['', 'otherGivenNames', true, undefined],
  ['7', 'lastName', false, 'Your last name can’t hold numbers or special characters.'],
] as const)('"%s" as %s', (typed, field, isValid, description) => {
  expect(isValidName(typed, field)).toEqual({ isValid, description });
});

test.each([
  ['AU', '+61 491 570 006', '0491570006'],
  ['AU', '0491 570 006', '0491570006'],
  ['GB', '+44 (0)7700-900110', '07700900110'],
  ['CA', '+1 (613) 555-0142', '6135550142'],
  ['NZ', '+61491570006', '+61491570006'],
] as const)('in %s, %s is dialled %s', (countryCode, typed, dialled) => {
  expect(dialledAtHome(typed, countryCode)).toBe(dialled);
});

test('an amount has at most two decimals', () => {
  const typed = ['12', '12.5', '12.55', '12.555', '.5', '12.'];
  expect(typed.filter(isValidDecimalNumber)).toEqual(['12', '12.5', '12.55']);
});

test.each([
  ['AU', 'Siobhán O’Brien', "Siobhán O'Brien"],
  ['NZ', 'Āwhina Te Rangi-Hīroa', 'Āwhina Te Rangi-Hīroa'],
  ['US', 'D’Angelo', "D'Angelo"],
  ['CA', 'Hélène L’Écuyer', "Hélène L'Écuyer"],
  ['GB', 'Siân O’Neill-D’Arcy', "Siân O'Neill-D'Arcy"],
])('%s: "%s" is a name, and goes out as "%s"', (_, typed, sent) => {
  expect([isValidName(typed).isValid, nameAsSent(typed)]).toEqual([true, sent]);
});
