/*
 * Hosts the page of one order and turns swipes into navigation to the order before or after it.
 * The orders are read from the store at the moment of the swipe, so the screen does not render
 * again whenever they change. The content is keyed by order id, so another order starts with fresh
 * state.
 */
import { useEffect } from 'react';
import { useDispatch, useStore } from 'react-redux';
import type { ScreenProps } from '../../base/navigation/table';
import { clearOrder, navigateToOrder } from '../store/actions';
import { orderUtils } from '../store/orderUtils';
import { getOrderItems } from '../store/selectors';
import { OrderContent } from './OrderContent';
import { swipeHandlers } from './swipeHandlers';

declare global {
  interface RouteParameters {
    order: {
      orderId: string;
      /** Stands in the header. */
      title?: string;
      orderPaid?: boolean;
      /** Of the swipe that led here. */
      direction?: string;
      isTolvenarCardEnabled?: boolean;
      isReportProblemButtonEnabled?: boolean;
    };
  }
}

/** One order with its instalments. A swipe over the upper part shows its neighbour. */
export function OrderScreen({ orderId, isTolvenarCardEnabled, navigation }: ScreenProps<'order'>) {
  const dispatch = useDispatch();
  const store = useStore<StoreState>();
  // The effect does nothing on mounting; its cleanup clears the order when the screen goes away.
  useEffect(() => () => void dispatch(clearOrder()), [dispatch]);

  const swipe = swipeHandlers((direction) => {
    const items = getOrderItems(store.getState());
    // Compared as numbers, because as text "10" would come before "9".
    const ids = Object.keys(items).sort((one, other) => Number(one) - Number(other));
    const place = ids.indexOf(orderId ?? '');
    // Without this an order that is not in the list would have place -1, and a step forward would
    // land on the first one.
    if (place < 0) return;
    // With ids 7, 9 and 12 and order 9 open, leftToRight leads to 7 and the other direction to 12.
    // Beyond either end there is no neighbour and the swipe has no effect.
    const step = direction === 'leftToRight' ? -1 : 1;
    const neighbour = items[ids[place + step] ?? ''];
    if (!neighbour) return;
    const title = orderUtils.title(neighbour);
    navigation.dispatch(navigateToOrder({ orderId: neighbour.id, title, direction }));
  });

  if (!orderId) return null;
  return (
    <OrderContent
      key={orderId}
      orderId={orderId}
      isTolvenarCardEnabled={isTolvenarCardEnabled}
      swipe={swipe}
    />
  );
}
