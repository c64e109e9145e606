/*
 * Pins down how dates are written, read from typed text and counted against the app's clock. Fixed
 * days serve for the formats, while the later tests build their times from `now()`, the clock that
 * the functions read too.
 */
import dayjs from 'dayjs';
import { expect, test } from 'vitest';
import { setSettings } from '../../base/settings';
import { now } from '../../platform/clock';
import { appSettings } from '../../platform/host';
import { dateUtils } from './dateUtils';
import { readShortDate } from './readShortDate';

const march5 = dayjs('2024-03-05');

test('date values, and only they, in the formats of orders', () => {
  expect(dateUtils.formatAsDate(march5)).toBe('05 March 2024');
  expect(dateUtils.formatAsLongDate(march5)).toBe('March 05 2024');
  expect(dateUtils.formatAsOrderDateFull(march5, 'US')).toBe('Tue, March 05');
  expect(dateUtils.formatAsOrderDateFull(march5)).toBe('Tue, 05 March');
  // The same text gives nothing here and a date on the next line, because `formatAs` parses its
  // input first.
  expect(dateUtils.formatAsDate('2024-03-05')).toBe('');
  expect(dateUtils.formatAs('2024-03-05')).toBe('05 March 2024');
  expect(dateUtils.formatAs(undefined)).toBe('');
  expect(dateUtils.formatAs('soon')).toBe('');
});

// A day counts only if the parsed date gives back the typed day, month and year: 05/13/2024 runs
// over into January 2025, so its month no longer matches 13. A year of two digits already fails
// the pattern.
test.each([
  ['05/03/2024', '2024-03-05'],
  ['5/3/2024', '2024-03-05'],
  ['29/02/2024', '2024-02-29'],
  ['31/02/2024', undefined],
  ['05/13/2024', undefined],
  ['05/03/0024', undefined],
  ['05/03/20', undefined],
  ['', undefined],
])('"%s" typed as a day', (typed, day) => {
  expect(readShortDate(typed)?.format('YYYY-MM-DD')).toBe(day);
});

test('short dates in other forms', () => {
  expect(dateUtils.formatAsPreferredDateByCountry('05/03/2024', 'US')).toBe('March 05 2024');
  expect(dateUtils.formatAsPreferredDateByCountry('05/03/2024', 'NZ')).toBe('05 March 2024');
  expect(dateUtils.formatAsPreferredDateByCountry('31/02/2024', 'NZ')).toBe('');
  expect(dateUtils.convertShortToIso('05/03/2024')).toBe('2024-03-05');
  expect(dateUtils.convertShortToIso('')).toBe('');
  // No such day gives "Invalid date" here, but the empty text from
  // `formatAsPreferredDateByCountry`.
  expect(dateUtils.convertShortToTLFormat('31/02/2024')).toBe('Invalid date');
  expect(dateUtils.convertUnixToShort(march5.valueOf())).toBe('05/03/2024');
  // Zero counts as missing, since the value is tested for truth before it is read.
  expect(dateUtils.convertUnixToShort(0)).toBe('');
  expect(dateUtils.convertUnixToShort('soon')).toBe('Invalid date');
});

test('when an order that is charged as it ships falls due', () => {
  setSettings(appSettings());
  const due = dateUtils.convertChargeAtShipInstallmentDateToText;
  expect(due(2, true)).toBe('2 weeks later');
  expect(due(1)).toBe('2 weeks after item ships');
  expect(due(5, true)).toBeUndefined();
});

const hour = 3_600_000;

// Days are cut towards zero, so 20 and -1.1 hours both give 0, and 0 does not tell whether the
// time has passed. `activeNow` compares milliseconds instead. The rows at -0.9 and -1.1 keep clear
// of the exact limit, so a clock that moves on between two readings does not upset them.
test.each([
  [30, 1, true],
  [20, 0, true],
  [-0.9, 0, true],
  [-1.1, 0, false],
  [-30, -1, false],
])('%d hours from now: %d days remain, active in the last hour: %s', (hours, days, isActive) => {
  const time = now() + hours * hour;
  expect(dateUtils.getDaysRemaining(time)).toBe(days);
  expect(dateUtils.activeNow(time, hour)).toBe(isActive);
});

test('the time since', () => {
  expect(dateUtils.formatAsRelativeTime(now() - 49 * hour)).toBe('2 days ago');
  expect(dateUtils.formatAsRelativeTime(undefined)).toBe('');
  expect(dateUtils.getDaysRemaining('')).toBeNull();
  // A missing time becomes NaN, and no comparison with NaN is true.
  expect(dateUtils.activeNow(undefined, hour)).toBe(false);
});
