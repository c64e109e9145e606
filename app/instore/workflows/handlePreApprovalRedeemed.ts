import { put, select, spawn } from 'typed-redux-saga';
import { PRE_APPROVAL_REDEMPTION_STATUS_MAP } from '../../base/constants/enumerations';
import { moveNow } from '../../base/navigation/moveNow';
import { navigateToRedemptionSuccess, plain } from '../../base/navigation/navigationActions';
import { guard } from '../../base/workflows/guarded';
import { preloadOrders } from '../../orders/store/actions';
import { vibrate } from '../../platform/vibration';
import { EventTracker } from '../../services/analytics/EventTracker';
import * as preApprovals from '../store/actions';
import { checkActivePromotions } from '../store/promoEventsActions';
import { getCurrentPreApprovalId } from '../store/selectors';
import { closeCode } from './closeCode';
import { forEachOrderOnce } from './forEachOrderOnce';
import { sendInStorePurchasePing } from './sendInStorePurchasePing';

type Redemption = ReturnType<typeof preApprovals.preApprovalRedeemed>;

function* handlePreApprovalRedeemed({ message }: Redemption) {
  const { status, preApproval, order, error } = message;
  const shownId = (yield* select(getCurrentPreApprovalId)) ?? preApproval?.id;
  // The app may have learned of the purchase before, and show the next code.
  const isShown = !preApproval || preApproval.id === shownId;
  vibrate();
  if (isShown) yield* closeCode();
  if (status === PRE_APPROVAL_REDEMPTION_STATUS_MAP.SUCCESSFUL) {
    EventTracker.preApprovalRedeemed();
    yield* put({ type: preApprovals.PRE_APPROVAL_REDEMPTION_SUCCESSFUL, message });
    yield* put(checkActivePromotions()); // the purchase has used one up
    moveNow(navigateToRedemptionSuccess(order?.id?.toString()));
    yield* spawn(guard(sendInStorePurchasePing), order ?? {});
    yield* put(preloadOrders());
  } else {
    yield* put({ type: preApprovals.PRE_APPROVAL_REDEMPTION_FAILED, message });
    const params = { reason: error?.reason, cardBrand: error?.cardBrand };
    moveNow(plain('preApprovalRedemptionFailureModal', params));
  }
  if (isShown) yield* put(preApprovals.clearPreApproval());
}

export const watchPreApprovalRedeemed = forEachOrderOnce(
  preApprovals.PRE_APPROVAL_REDEEMED,
  // A refused order has no id, but it has ended its pre-approval.
  ({ message: { order, preApproval } }: Redemption) =>
    order?.id === undefined && preApproval ? { id: `refused with ${preApproval.id}` } : order,
  handlePreApprovalRedeemed,
);
