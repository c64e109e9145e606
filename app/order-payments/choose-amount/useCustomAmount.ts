import { useState } from 'react';
import type { NavigateRecord } from '../../base/navigation/records';
import { useNavigation } from '../../base/navigation/useNavigation';
import { currentLocale, t } from '../../i18n/translator';
import { orderUtils } from '../../orders/store/orderUtils';
import type { OrderRecord } from '../../orders/store/records';
import { dismissKeyboard } from '../../platform/keyboard';
import type { PaymentParams } from '../pay/paymentParams';
import { customAmountOf, validateCustomAmount } from './customAmount';

/** The amount field of both designs, and the way on from it. */
export function useCustomAmount(
  order: OrderRecord,
  toPayment: (params: PaymentParams) => NavigateRecord,
) {
  const navigation = useNavigation();
  const [text, setText] = useState<string>();
  const { amount: owed = 0, currency = '' } = order.orderSummary?.owed ?? {};
  const error = validateCustomAmount(text, owed, currency, currentLocale());
  const money = text && !error ? { amount: customAmountOf(text), currency } : undefined;

  function confirm() {
    if (!money) return;
    dismissKeyboard();
    const title = orderUtils.title(order);
    navigation.dispatch(
      toPayment({ title, order, paymentType: 'PARTIAL', paymentSchedule: money }),
    );
  }

  const field = {
    autoFocus: true,
    keyboardType: 'decimal-pad',
    returnKeyType: 'next',
    accessibilityLabel: t('orders.partialPayment.input.accessibilityLabel'),
    value: text ?? '',
    onChangeText: setText,
  } as const;
  return { field, error, money, currency, confirm };
}
