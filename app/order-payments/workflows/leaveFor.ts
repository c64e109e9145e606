import { getOpenRoute } from '../../base/navigation/getOpenRoute';
import { leave } from '../../base/navigation/leave';
import type { RouteName } from '../../base/navigation/routes';

/** Closes the screen, unless the consumer has opened it for another order by now. */
export function leaveFor(orderId: string, routeName: RouteName) {
  const { order, orderNumber = order?.id ?? orderId } = getOpenRoute(routeName)?.params ?? {};
  return String(orderNumber) === String(orderId) && leave(routeName);
}
