import { put, select, takeLeading } from 'typed-redux-saga';
import { moveNow } from '../../base/navigation/moveNow';
import { plain } from '../../base/navigation/navigationActions';
import { guard, guarded } from '../../base/workflows/guarded';
import { untilSignOut } from '../../base/workflows/untilSignOut';
import { preloadOrders } from '../../orders/store/actions';
import { ORDER_APPROVED } from '../../orders/store/orderNotificationTypes';
import { getTolvenarCardEnabled } from '../../services/flags/store/selectors';
import { clearPreApproval } from '../store/actions';
import { checkActivePromotions } from '../store/promoEventsActions';
import type { InStoreOrder } from '../store/records';
import { sendInStorePurchasePing } from './sendInStorePurchasePing';

function* handleOrderApproved({ payload: order }: { type: string; payload?: InStoreOrder }) {
  if (!(yield* select(getTolvenarCardEnabled))) return;
  if (order) {
    yield* put(checkActivePromotions());
    moveNow(plain('tolvenarCardPreApprovalSuccessModal', { order }));
    yield* guard(sendInStorePurchasePing)(order);
  }
  yield* put(clearPreApproval());
  yield* put(preloadOrders());
}

export const watchOrderApproved = guarded(
  takeLeading,
  ORDER_APPROVED,
  untilSignOut(handleOrderApproved),
);
