import { all, fork } from 'typed-redux-saga';
import {
  watchOrderChangePreferredCard,
  watchOrderChangePreferredCardUserComplete3DS,
} from './changePaymentMethod';
import { watchLimitAfterPayment } from './completeOrderPaymentFlow';
import { watchPaymentsInDoubt } from './paymentsInDoubt';
import { watchCreateFlow, watchOrderPayNowUserComplete3DS } from './payOrder';
import {
  watchPaymentReschedule,
  watchPaymentRescheduleAvailabilityCheck,
} from './reschedulePayment';

export function* orderPaymentsRootSaga(): Generator {
  yield* all(
    [
      watchCreateFlow,
      watchOrderPayNowUserComplete3DS,
      watchPaymentsInDoubt,
      watchLimitAfterPayment,
      watchOrderChangePreferredCard,
      watchOrderChangePreferredCardUserComplete3DS,
      watchPaymentRescheduleAvailabilityCheck,
      watchPaymentReschedule,
    ].map((watcher) => fork(watcher)),
  );
}
