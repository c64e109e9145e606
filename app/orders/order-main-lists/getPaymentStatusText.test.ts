/*
 * Checks the status text for paid, refunded, cancelled and overdue instalments, and that no text
 * is given when an amount it depends on is missing or negative.
 */
import { expect, test } from 'vitest';
import { getPaymentStatusText } from './getPaymentStatusText';

const money = (amount: number) => ({ amount, currency: 'AUD' });

// The sum 0.1 + 0.2 is slightly more than 0.3 in floating point; that row passes only if amounts
// are compared in whole cents.
test.each([
  [25, 0, 0, false, 'Paid'],
  [25, 10, 0, false, 'Partial refund'],
  [25, 25, 0, false, 'Refunded'],
  [0.3, 0.1 + 0.2, 0, false, 'Refunded'],
  [0, 0, 0, false, 'Cancelled'],
  [0, 25, 0, false, 'Refunded'],
  [-1, 0, 0, false, undefined],
  [0, 0, 0, true, 'Overdue'],
  [5, 0, 10, true, 'Overdue inc. $10.00 late fee'],
  [0, 0, -1, true, undefined],
])('%d paid, %d refunded, a late fee of %d, overdue %s: %s', (...amountsAndText) => {
  const [paid, refunded, fee, overdue, text] = amountsAndText;
  const summary = {
    paid: money(paid),
    refundedInstallment: money(refunded),
    owedLateFee: money(fee),
  };
  expect(getPaymentStatusText(summary, overdue)).toBe(text);
  // Only the amounts that matter in the given state are taken away: the late fee when overdue,
  // else the other two.
  for (const name of overdue ? ['owedLateFee'] : ['paid', 'refundedInstallment']) {
    for (const missing of [undefined, { currency: 'AUD' }])
      expect(getPaymentStatusText({ ...summary, [name]: missing }, overdue)).toBeUndefined();
  }
});
