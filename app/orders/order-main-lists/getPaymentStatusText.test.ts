import { expect, test } from 'vitest';
import { getPaymentStatusText } from './getPaymentStatusText';

const money = (amount: number) => ({ amount, currency: 'AUD' });

test.each([
  [25, 0, 0, false, 'Paid'],
  [25, 10, 0, false, 'Partial refund'],
  [25, 25, 0, false, 'Refunded'],
  [0.3, 0.1 + 0.2, 0, false, 'Refunded'],
  [0, 0, 0, false, 'Cancelled'],
  [0, 25, 0, false, undefined],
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
  expect(getPaymentStatusText({ ...summary, owedLateFee: undefined }, overdue)).toBeUndefined();
  for (const name of Object.keys(summary)) {
    const withoutAmount = { ...summary, [name]: { currency: 'AUD' } };
    expect(getPaymentStatusText(withoutAmount, overdue)).toBeUndefined();
  }
});
