/*
 * Joins the route's params with the latest reading of the order and turns them into an amount to
 * show and a payment to send. Both are worked out from the same params, so the consumer pays the
 * sum on the screen. The rest of the result comes from useOrderMethod.
 */
import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { useNavigation } from '../../base/navigation/useNavigation';
import { doOrderPaymentFlow } from '../../orders/store/actions';
import type { PaymentChoice } from '../../payment-methods/PaymentsContainer';
import { formatMoney } from '../../ui/format/money';
import type { Instalments } from '../choose-amount/ticks';
import { useNewReading } from '../choose-amount/useNewReading';
import { useOrderMethod } from '../useOrderMethod';
import {
  getPaidSchedule,
  getPaymentTotal,
  orderIdIn,
  type PaymentParams,
  withOwed,
} from './paymentParams';

/** What the payment screens of both designs show and do. */
export function usePayment(given: PaymentParams) {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const orderId = orderIdIn(given);
  // Empty until a reading arrives; withOwed then finds no match and keeps the amounts of the
  // route. A payment of 25.10 turns into 15.10 once a reading says so.
  const [unpaid, setUnpaid] = useState<Instalments>([]);
  useNewReading(orderId, (_, instalments) => setUnpaid(instalments));
  const params = withOwed(given, unpaid);

  function pay({ cardParams, isNewCard, isPayingWithApplePay }: PaymentChoice) {
    // After a success the button is there again for as long as the screen slides away.
    if (!navigation.isFocused()) return;
    dispatch(
      doOrderPaymentFlow(
        cardParams,
        isNewCard,
        isPayingWithApplePay,
        params.paymentType,
        getPaidSchedule(params),
        orderId,
        params.backRoute,
      ),
    );
  }

  return { ...useOrderMethod(orderId), orderId, amount: formatMoney(getPaymentTotal(params)), pay };
}
