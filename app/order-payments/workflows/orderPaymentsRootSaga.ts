import { all, fork, takeLatest } from 'typed-redux-saga';
import { guarded } from '../../base/workflows/guarded';
import * as orders from '../../orders/store/actions';

/** Still to be built: paying before the due date, another payment method for an order, a later date. */
const notBuiltYet = () => undefined;

const watch = (type: string) => guarded(takeLatest, type, notBuiltYet);

export const watchCreateFlow = watch(orders.ORDER_PAYMENT_FLOW_REQUESTED);
export const watchOrderPayNowUserComplete3DS = watch(orders.ORDER_PAY_NOW_USER_COMPLETE_3DS);
export const watchOrderChangePreferredCard = watch(orders.ORDER_CHANGE_PREFERRED_CARD_REQUEST);
export const watchOrderChangePreferredCardUserComplete3DS = watch(
  orders.ORDER_CHANGE_PREFERRED_CARD_USER_COMPLETE_3DS,
);
export const watchPaymentRescheduleAvailabilityCheck = watch(
  orders.PAYMENT_RESCHEDULE_AVAILABILITY_REQUEST,
);
export const watchPaymentReschedule = watch(orders.PAYMENT_RESCHEDULE_DATE_REQUEST);

export function* orderPaymentsRootSaga(): Generator {
  yield* all(
    [
      watchCreateFlow,
      watchOrderPayNowUserComplete3DS,
      watchOrderChangePreferredCard,
      watchOrderChangePreferredCardUserComplete3DS,
      watchPaymentRescheduleAvailabilityCheck,
      watchPaymentReschedule,
    ].map((watcher) => fork(watcher)),
  );
}
