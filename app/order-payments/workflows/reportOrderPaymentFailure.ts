import { put, type SagaGenerator } from 'typed-redux-saga';
import { orderPaymentFlowFailure } from '../../orders/store/actions';
import { ProductAnalytics } from '../../services/analytics/ProductAnalytics';

/** Ends a payment that failed. `failure` is whatever made it fail; with `hideError` the consumer sees no text. */
export function* reportOrderPaymentFailure(
  failure: unknown,
  isPayingWithApplePay: boolean,
  hideError = false,
): SagaGenerator<void> {
  yield* put(orderPaymentFlowFailure(failure, hideError));
  ProductAnalytics.logEventWithProps('Order Pay Instalment', {
    paymentMethod: isPayingWithApplePay ? 'APPLE_PAY' : 'CREDIT_CARD',
    status: 'Failure',
  });
}
