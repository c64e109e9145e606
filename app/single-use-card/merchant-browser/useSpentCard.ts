import { useCallback, useEffect, useRef } from 'react';
import { useStore } from 'react-redux';
import { LIST_ORDERS_REQUEST, listOrders } from '../../orders/store/actions';
import { orderUtils } from '../../orders/store/orderUtils';
import { getOrderItems } from '../../orders/store/selectors';
import { getHasFailed, IsLoading } from '../../services/loading/isLoading';

/**
 * Gives the question whether the held card has paid: the service then has an order by single-use card that it had not
 * when the card came. What the shop's pages say doesn't count.
 */
export function useSpentCard(checkoutToken?: string) {
  const store = useStore<StoreState>();
  const earlier = useRef<ReturnType<typeof readOrders>>(undefined);
  const answer = useRef<Promise<boolean>>(undefined);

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
    if (getHasFailed(state, LIST_ORDERS_REQUEST)) return undefined;
    const orders = Object.values(getOrderItems(state)).filter(orderUtils.isGhostCardOrder);
    return new Set(orders.map(({ id }) => id));
  }, [store]);

  useEffect(() => {
    answer.current = undefined;
    earlier.current = checkoutToken ? readOrders() : undefined;
  }, [checkoutToken, readOrders]);

  /** Who asks while the orders are being read gets the same answer. */
  return useCallback(() => {
    const ask = async () => {
      const before = await earlier.current;
      const now = await readOrders();
      answer.current = undefined;
      if (!before && now) earlier.current = Promise.resolve(now);
      return Boolean(before && now && [...now].some((id) => !before.has(id)));
    };
    answer.current ??= ask();
    return answer.current;
  }, [readOrders]);
}
