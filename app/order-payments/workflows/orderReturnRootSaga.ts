import { all, fork, put, takeLeading } from 'typed-redux-saga';
import { NavigationService } from '../../base/navigation/NavigationService';
import { screenInFront } from '../../base/navigation/screenInFront';
import { guarded } from '../../base/workflows/guarded';
import { untilSignOut } from '../../base/workflows/untilSignOut';
import { t } from '../../i18n/translator';
import { doFinaliseOrderReturn } from '../../services/api/orders';
import { request } from '../../services/requestActions';
import { answerTo } from '../../services/workflows/answerTo';
import { showToast } from '../../ui/toast/store/actions';
import {
  FINALISE_ORDER_RETURN_FAILURE,
  FINALISE_ORDER_RETURN_REQUEST,
  FINALISE_ORDER_RETURN_SUCCESS,
  type finaliseOrderReturn,
  NAVIGATE_RETURN_RESULT,
  navigateToOrderReturnResult,
} from '../store/orderReturnActions';
import { reloadOrders } from './reloadOrders';

/**
 * Well or badly, it ends on the result screen, which reads the outcome from the store.
 * Who has left hears of it by a toast.
 */
function* sendNotice({ type: _, ...notice }: ReturnType<typeof finaliseOrderReturn>) {
  const { isSuccess } = yield* answerTo(
    request(
      doFinaliseOrderReturn,
      [FINALISE_ORDER_RETURN_SUCCESS, FINALISE_ORDER_RETURN_FAILURE],
      notice,
    ),
  );
  yield* reloadOrders(notice.orderReturnedId);
  if (screenInFront() === 'returnDetails') {
    yield* put(navigateToOrderReturnResult(notice.orderReturnedId));
  } else {
    const texts = isSuccess ? 'returnSuccess.dateNotPushed' : 'returnError.preConditionFailed';
    const status = isSuccess ? 'SUCCESS' : 'FAILURE';
    yield* put(showToast(t(`orders.return.${texts}.title`), undefined, false, status));
  }
}

function showResult({ orderId }: ReturnType<typeof navigateToOrderReturnResult>): undefined {
  NavigationService.navigate('returnResult', { orderId });
}

export function* orderReturnRootSaga(): Generator {
  yield* all([
    fork(guarded(takeLeading, FINALISE_ORDER_RETURN_REQUEST, untilSignOut(sendNotice))),
    fork(guarded(takeLeading, NAVIGATE_RETURN_RESULT, showResult)),
  ]);
}
