import { put, select, spawn } from 'typed-redux-saga';
import { moveNow } from '../../base/navigation/moveNow';
import { plain } from '../../base/navigation/navigationActions';
import { guard } from '../../base/workflows/guarded';
import { preloadOrders } from '../../orders/store/actions';
import { ORDER_APPROVED } from '../../orders/store/orderNotificationTypes';
import { getTolvenarCardEnabled } from '../../services/flags/store/selectors';
import { clearPreApproval } from '../store/actions';
import { checkActivePromotions } from '../store/promoEventsActions';
import type { InStoreOrder } from '../store/records';
import { forEachOrderOnce } from './forEachOrderOnce';
import { sendInStorePurchasePing } from './sendInStorePurchasePing';

interface Approval {
  type: string;
  payload?: InStoreOrder;
}

function* handleOrderApproved({ payload: order }: Approval) {
  if (!(yield* select(getTolvenarCardEnabled))) return;
  if (order) {
    yield* put(checkActivePromotions());
    moveNow(plain('tolvenarCardPreApprovalSuccessModal', { order }));
    yield* spawn(guard(sendInStorePurchasePing), order);
  }
  yield* put(clearPreApproval());
  yield* put(preloadOrders());
}

export const watchOrderApproved = forEachOrderOnce(
  ORDER_APPROVED,
  ({ payload }: Approval) => payload,
  handleOrderApproved,
);
