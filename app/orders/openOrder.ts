import { moveNow } from '../base/navigation/moveNow';
import { plain } from '../base/navigation/navigationActions';
import { getState } from '../base/workflows/dispatch';
import * as flags from '../services/flags/store/selectors';
import { orderUtils } from './store/orderUtils';
import { getOrderItemById } from './store/selectors';

/** Shows an order, right after a press: whoever wants to see one needs no more than its id. */
export const openOrder = (orderId: string) =>
  void moveNow(plain(orderRoute(), orderParams(orderId)));

/** The redesign has a screen of its own for an order. For links; else `openOrder`. */
export const orderRoute = () =>
  flags.getOrderRedesignV1Enabled(getState()) ? 'orderMain' : 'order';

/** What the order's screen and its header know before the order is loaded. */
export function orderParams(orderId: string) {
  const state = getState();
  const order = getOrderItemById(orderId)(state);
  return {
    orderId,
    title: orderUtils.title(order),
    orderPaid: orderUtils.filter('INACTIVE')(order),
    isTolvenarCardEnabled: flags.getTolvenarCardEnabled(state),
    isReportProblemButtonEnabled: flags.getReportProblemButtonEnabled(state),
  };
}
