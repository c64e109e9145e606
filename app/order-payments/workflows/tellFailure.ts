import { put, type SagaGenerator, select } from 'typed-redux-saga';
import type { RouteName } from '../../base/navigation/routes';
import { orderPaymentFlowFailure } from '../../orders/store/actions';
import { paymentError } from '../../orders/store/failures';
import { getOrderItemById } from '../../orders/store/selectors';
import { doCloseFailureModal } from '../../payment-methods/store/actions';
import { showOutcome } from '../../ui/toast/store/actions';
import { isInFrontFor } from './leaveFor';

/** Ends a payment or a change of method. Whoever has left its screens hears by a toast which shop it is about. */
export function* tellFailure(
  orderId: string,
  error: unknown,
  screens: readonly RouteName[],
): SagaGenerator<void> {
  if (isInFrontFor(orderId, screens)) {
    yield* put(orderPaymentFlowFailure(orderId, error, false));
    return;
  }
  yield* endSilently(orderId, error);
  // A card's failure would greet the next one that is added.
  if ((error as { type?: string } | undefined)?.type) yield* put(doCloseFailureModal());
  const message = yield* select(getFailureWithShop(orderId, error));
  yield* put(showOutcome(message, 'FAILURE'));
}

/** For what the consumer has ended or has been told already, and for what stands beside its field. */
export const endSilently = (orderId: string, error?: unknown) =>
  put(orderPaymentFlowFailure(orderId, error, true));

/** "Lumen Home: This card has expired." */
export const getFailureWithShop = (orderId: string, error: unknown) => (state: StoreState) => {
  const { errorMessage } = paymentError(orderPaymentFlowFailure(orderId, error, true));
  const shop = getOrderItemById(orderId)(state)?.merchantInfo?.name;
  return [shop, errorMessage].filter(Boolean).join(': ');
};
