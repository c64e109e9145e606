import { getOpenRoute } from '../../base/navigation/getOpenRoute';
import { leave } from '../../base/navigation/leave';
import type { RouteName } from '../../base/navigation/routes';
import { screenInFront } from '../../base/navigation/screenInFront';

/** The consumer may have opened the screen for another order by now. */
function isOpenFor(orderId: string, routeName: RouteName) {
  const { order, orderNumber = order?.id ?? orderId } = getOpenRoute(routeName)?.params ?? {};
  return String(orderNumber) === String(orderId);
}

/** Closes the screen, if it is still open for this order. */
export const leaveFor = (orderId: string, routeName: RouteName) =>
  isOpenFor(orderId, routeName) && leave(routeName);

/** The consumer looks at one of the screens with this order on it, or at the bank's check above it. */
export function isInFrontFor(orderId: string, routeNames: readonly RouteName[]) {
  const inFront = screenInFront();
  return routeNames.some(
    (routeName) =>
      (routeName === inFront || inFront === 'addCard3DSWebView') &&
      getOpenRoute(routeName) !== undefined &&
      isOpenFor(orderId, routeName),
  );
}
