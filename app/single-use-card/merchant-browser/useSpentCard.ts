import { useCallback, useEffect, useRef } from 'react';
import { useStore } from 'react-redux';
import { LIST_ORDERS_REQUEST, listOrders } from '../../orders/store/actions';
import { orderUtils } from '../../orders/store/orderUtils';
import type { OrderRecord } from '../../orders/store/records';
import { getOrderItems } from '../../orders/store/selectors';
import { getHasFailed, IsLoading } from '../../services/loading/isLoading';

const timeOf = ({ orderDate }: OrderRecord) => orderDate?.valueOf() ?? 0;

/**
 * Gives the question whether the held card has paid: the service then has an order by single-use card that is newer
 * than all it had when the card came. What the shop's pages say doesn't count.
 */
export function useSpentCard(checkoutToken?: string) {
  const store = useStore<StoreState>();
  const earlier = useRef<ReturnType<typeof readOrders>>(undefined);

  /** Always anew: an answer that is on its way may be from before the payment. */
  const readOrders = useCallback(async () => {
    await new Promise<void>((resolve) => {
      const stop = store.subscribe(() => {
        if (IsLoading(store.getState(), LIST_ORDERS_REQUEST)) return;
        stop();
        resolve();
      });
      store.dispatch(listOrders());
    });
    const state = store.getState();
    return getHasFailed(state, LIST_ORDERS_REQUEST)
      ? undefined
      : Object.values(getOrderItems(state));
  }, [store]);

  useEffect(() => {
    earlier.current = checkoutToken ? readOrders() : undefined;
  }, [checkoutToken, readOrders]);

  return useCallback(async () => {
    const before = await earlier.current;
    const now = await readOrders();
    if (!before && now) earlier.current = Promise.resolve(now);
    if (!before || !now) return false;
    const newest = Math.max(0, ...before.map(timeOf));
    return now.some((order) => orderUtils.isGhostCardOrder(order) && timeOf(order) > newest);
  }, [readOrders]);
}
