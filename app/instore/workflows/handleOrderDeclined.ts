import { put, select, takeLeading } from 'typed-redux-saga';
import { ORDER_DECLINED_ACTIONS as reasons } from '../../base/constants/enumerations';
import { moveNow } from '../../base/navigation/moveNow';
import {
  navigateToInStoreLocationsModal,
  navigateToTolvenarCard,
  navigateToTolvenarCardPaymentList,
} from '../../base/navigation/navigationActions';
import { dispatch } from '../../base/workflows/dispatch';
import { guarded } from '../../base/workflows/guarded';
import { t } from '../../i18n/translator';
import { changeTolvenarCardPin } from '../../instore-card/store/actions';
import { ORDER_DECLINED } from '../../orders/store/orderNotificationTypes';
import { getTolvenarCardEnabled } from '../../services/flags/store/selectors';
import { showHelpCenter } from '../../services/helpdesk/actions';
import { readAnew } from '../../services/workflows/readAnew';
import { formatMoney, type Money } from '../../ui/format/money';
import { showToastWithMoreOptions } from '../../ui/toast/store/actions';
import { clearPreApproval, getCurrentPreApproval } from '../store/actions';

interface Decline {
  reason?: string;
  minimum_order_amount?: Money;
  maximum_order_amount?: Money;
  maximum_otb_amount?: Money;
}

const TEXTS = 'POS.card.orderDeclined.error';

function* handleOrderDeclined({ payload = {} }: { type: string; payload?: Decline }) {
  if (!(yield* select(getTolvenarCardEnabled))) return;
  const reason = payload.reason ?? '';
  const text = (name: string) =>
    t(`${TEXTS}.${reason}.${name}`, {
      defaults: [{ scope: `${TEXTS}.default.${name}` }],
      minOrderAmount: formatMoney(payload.minimum_order_amount) ?? 0,
      maxOrderAmount: formatMoney(payload.maximum_order_amount) ?? 0,
      maxOtbAmount: formatMoney(payload.maximum_otb_amount) ?? 0,
    });
  yield* put(
    showToastWithMoreOptions({
      message: text('text'),
      toastStatus: 'FAILURE',
      pressToDismiss: true,
      textToDismiss: text('label'),
      onTextToDimissPress: () => routeOrderDeclined(reason),
    }),
  );
  yield* put(clearPreApproval());
  // It names none and may come twice: the next one may be out by now.
  yield* readAnew([getCurrentPreApproval()]);
}

function routeOrderDeclined(reason: string) {
  switch (reason) {
    case reasons.MERCHANT_NOT_SUPPORTED:
      return moveNow(navigateToInStoreLocationsModal());
    case reasons.INCORRECT_PIN_ENTERED:
      return dispatch(changeTolvenarCardPin());
    case reasons.FRAUD_CHECKER_DECLINE:
      return dispatch(showHelpCenter());
    case reasons.CARD_NOT_ENABLED:
    case reasons.INSUFFICIENT_FUNDS:
      return moveNow(navigateToTolvenarCardPaymentList());
    default:
      return moveNow(navigateToTolvenarCard());
  }
}

export const watchOrderDeclined = guarded(takeLeading, ORDER_DECLINED, handleOrderDeclined);
