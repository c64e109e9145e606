/*
 * Tests the checks of the four documents by the first one that fails, so the order of the checks
 * is tested along with their wording. Each table row changes a valid document and gives the
 * outcome expected, and an empty change shows that the document itself passes.
 */
import dayjs from 'dayjs';
import { beforeAll, expect, test } from 'vitest';
import { setSettings } from '../../base/settings';
import { appSettings } from '../../platform/host';
import {
  type Checks,
  checkAustralianLicence,
  checkMedicare,
  checkNZLicence,
  checkPassport,
} from './checks';

// The settings must be in place before a check runs. The tables are built earlier, while the file
// loads, so they may hold plain values but call no check.
beforeAll(() => setSettings(appSettings()));

/**
 * The apostrophe and the hyphen are deliberate: the passing rows also prove that a surname may
 * contain them.
 */
const person = {
  givenNames: 'Isla',
  otherGivenNames: '',
  surname: "O'Hara-Penrose",
  dob: '07/03/1990',
};

/**
 * Gives the field and description of the first failure, so a row with two faults shows which is
 * reported first.
 */
function firstFailure<Document>(checks: Checks<Document>) {
  const failed = checks.find(([, { isValid }]) => !isValid);
  return failed ? `${failed[0]}: ${failed[1].description}` : 'passes';
}

// Two rows have two faults each. An empty first name is reported before an empty licence number,
// and a seven-digit QLD number before a missing birth date. 31/02/1990 has the right shape but is
// no real day.
test.each([
  [{}, /^passes/],
  [{ givenNames: '', licenceNumber: '' }, /^givenNames: Please enter your first name/],
  [{ otherGivenNames: 'M4y' }, /^otherGivenNames: Invalid other given names/],
  [{ surname: 'User' }, /^surname: Invalid surname/],
  [
    { licenceNumber: '1234567', dob: '' },
    /^licenceNumber: QLD licences must contain 8 or 9 digits/,
  ],
  [{ dob: '31/02/1990' }, /^dob: Please enter a valid date/],
])('an Australian licence with %j', (change, outcome) => {
  // The change is spread last so that it replaces the valid values.
  const licence = { ...person, stateCode: 'QLD', licenceNumber: '12345678', ...change };
  expect(firstFailure(checkAustralianLicence(licence))).toMatch(outcome);
});

// Here too the order counts: the number is reported before the version, and the version before the
// birth date.
test.each([
  [{}, /^passes/],
  [{ givenNames: '' }, /^givenNames: Invalid first name/],
  [{ licenceNumber: 'A1234567', versionNumber: '' }, /^licenceNumber/],
  [{ versionNumber: undefined, dob: '' }, /^versionNumber/],
])('a New Zealand licence with %j', (change, outcome) => {
  const licence = { ...person, licenceNumber: 'AB123456', versionNumber: '123', ...change };
  expect(firstFailure(checkNZLicence(licence))).toMatch(outcome);
});

test.each([
  [{}, /^passes/],
  [{ name: '' }, /^name: Please enter your full name/],
  [{ medicareNumber: '123456789' }, /^medicareNumber: .* exactly 10 digits/],
  [{ referenceNumber: '' }, /^referenceNumber/],
  [{ expiryDate: '31/02/2030' }, /^expiryDate: Please enter a valid month and year/],
  [{ expiryDate: '01/08/203' }, /^expiryDate/],
])('a Medicare card that has run out, with %j', (change, outcome) => {
  // The card ran out in 2020 and still passes, so a past expiry date is no fault here. 31/02/2030
  // fails as an impossible day and 01/08/203 for its three-digit year.
  const card = {
    colour: 'Blue',
    name: 'Isla M Penrose',
    dob: person.dob,
    medicareNumber: '1234567890',
    referenceNumber: '1',
    expiryDate: '01/08/2020',
    ...change,
  };
  expect(firstFailure(checkMedicare(card))).toMatch(outcome);
});

// The NZ row with a computed date takes the first day of the current month, which is today at the
// latest and so never in the future, whenever the test runs. The first AU row shows that an
// Australian passport needs no expiry date.
test.each([
  ['AU', { expiryDate: undefined }, /^passes/],
  ['AU', { passportNumber: '12345678', givenNames: '' }, /^passportNumber/],
  ['NZ', { surname: '' }, /^surname: Please enter your family name/],
  ['NZ', { expiryDate: dayjs().format('01/MM/YYYY') }, /^expiryDate: .* should be a future date/],
  ['FR', {}, /^passes/],
])('a passport of %s with %j', (issuer, change, outcome) => {
  const passport = { ...person, passportNumber: 'A1234567', expiryDate: '01/01/2999', ...change };
  expect(firstFailure(checkPassport(passport, issuer))).toMatch(outcome);
});
