import { expect, test } from 'vitest';
import { calculatePaymentAmounts } from './calculatePaymentAmounts';

test.each([
  [10.01, 'AU', '$2.50', '$2.51'],
  [99.99, 'AU', '$24.99', '$25.02'],
  [4.6, 'AU', '$1.15', '$1.15'],
  [0.03, 'AU', '$0.00', '$0.03'],
  [0.000001, 'AU', '$0.00', '$0.00'],
  [-5, 'AU', '-$1.25', '-$1.25'],
  [100, 'GB', '£25.00', '£25.00'],
  [100, 'FR', '', ''],
])('%s in %s', (total, country, share, last) => {
  expect(calculatePaymentAmounts(total, country)).toEqual([share, share, share, last]);
});
