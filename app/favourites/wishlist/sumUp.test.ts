import { expect, test } from 'vitest';
import { calculatePaymentAmounts } from '../../instore/calculatePaymentAmounts';
import { sumUp } from './sumUp';

const priced = (price: string, currencyCode?: string) => ({ id: price, price, currencyCode });

test.each([
  [[], '£0.00', false],
  [[priced('19.99', 'GBP'), priced('5.01'), priced('')], '£25.00', false],
  [[priced('1', 'GBP'), priced('2', 'EUR')], '£3.00', true],
])('%j make %s', (products, formattedAmount, hasMultipleCurrencies) => {
  expect(sumUp(products, 'GB')).toMatchObject({
    total: { formattedAmount },
    hasMultipleCurrencies,
  });
});

test('prices are summed in whole cents', () => {
  const { amount } = sumUp([priced('12.70'), priced('10.10')], 'AU').total;
  expect(calculatePaymentAmounts(amount, 'AU')).toEqual(['$5.70', '$5.70', '$5.70', '$5.70']);
});
