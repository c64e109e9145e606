import dayjs from 'dayjs';
import { expect, test } from 'vitest';
import type { PaymentScheduleRecord } from '../../orders/store/records';
import { now } from '../../platform/clock';
import { customAmountOf, validateCustomAmount } from './customAmount';
import {
  getDefaultInstallmentSelection,
  getSelectedInstallmentsTotal,
  isDueToday,
  isValidInstallmentSelection,
  isValidInstallmentSelectionNew,
} from './ticks';

const inHours = (hours: number) => dayjs(now()).add(hours, 'hour');
const kinds = {
  overdue: { dueDate: inHours(-100), overdue: true },
  today: { dueDate: inHours(0) },
  next: { dueDate: inHours(100), nextDue: true },
  later: { dueDate: inHours(400) },
  unshipped: { dueDate: null },
};
const listOf = (names: string) =>
  names.split(' ').map((name) => ({
    ...kinds[name as keyof typeof kinds],
    summary: { owed: { amount: 25.1 } },
  })) as PaymentScheduleRecord[];
const ticksOf = (marks: string) => [...marks].map((mark) => mark === 'x');

test.each([
  [20, true],
  [-20, true],
  [30, false],
  [-30, false],
])('due in %i hours is due today: %s', (hours, isToday) => {
  expect(isDueToday(inHours(hours))).toBe(isToday);
});

test.each([
  ['overdue today later', 'xx-'],
  ['today later', 'x-'],
  ['overdue overdue later', 'xx-'],
  ['next later', 'x-'],
  ['unshipped unshipped', '--'],
])('%s starts as %s', (names, marks) => {
  expect(getDefaultInstallmentSelection(listOf(names))).toEqual(ticksOf(marks));
});

test.each([
  ['overdue today later', '-x-', true, true],
  ['overdue today later', '-xx', false, false],
  ['overdue today later', 'xxx', true, true],
  ['overdue today later', '---', false, false],
  ['today today', '-x', true, false],
  ['today later', 'x-', true, true],
  ['overdue overdue later', '-x-', true, true],
  ['next unshipped', '-x', true, true],
])('%s ticked %s: older design %s, redesign %s', (names, marks, older, redesign) => {
  expect(isValidInstallmentSelection(listOf(names), ticksOf(marks))).toBe(older);
  expect(isValidInstallmentSelectionNew(listOf(names), ticksOf(marks))).toBe(redesign);
});

test('instalments add up to whole cents', () => {
  expect(getSelectedInstallmentsTotal(listOf('today next later later'), ticksOf('xxx-'))).toBe(
    75.3,
  );
});

test.each([
  ['0.01', 'en-AU', 0.01],
  ['75', 'en-AU', 75],
  ['12.', 'en-AU', 12],
  ['10.125', 'en-AU', 10.13],
  ['1.005', 'en-AU', 1.01],
  ['12,50', 'fr-CA', 12.5],
  ['12.50', 'fr-CA', 12.5],
])('"%s" in %s is %d', (text, locale, amount) => {
  expect(validateCustomAmount(text, 75, 'AUD', locale)).toBeUndefined();
  expect(customAmountOf(text)).toBe(amount);
});

test.each(['', '.', '0', '0.009', '75.01', '12,5', ' 12', '1e1', '1.2.3'])(
  '"%s" is no amount to pay',
  (text) => {
    expect(validateCustomAmount(text, 75, 'GBP', 'en-GB')).toBe(
      'Your amount should be between £0.01 and £75.00.',
    );
  },
);

test('a field that nobody has typed into shows no error', () => {
  expect(validateCustomAmount(undefined, 75, 'AUD', 'en-AU')).toBeUndefined();
});
