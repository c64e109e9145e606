import { useEffect, useRef, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { listOrders, type OrderFilter } from '../../store/actions';
import {
  getFetchedIds,
  getHasDoneFirstFetch,
  getIsFetching,
  getIsFetchingEnabled,
  getOrdersState,
  getOrdersWithFilter,
} from '../../store/selectors';

/** The orders of one kind for a list that loads more of them as its end is reached. */
export function useOrderPages(filter: OrderFilter) {
  const dispatch = useDispatch();
  const orders = useSelector(getOrdersWithFilter(filter));
  const isFetching = useSelector(getIsFetching);
  const hasFirstPage = useSelector(getHasDoneFirstFetch);
  const hasMorePages = useSelector(getIsFetchingEnabled);
  const lastId = useSelector((state: StoreState) => getFetchedIds(state).at(-1));
  const errorMessage = useSelector((state: StoreState) => getOrdersState(state).errorMessage);

  const hasAskedForFirst = useRef(false);
  const askedAfterId = useRef<string>(undefined);
  const [end, setEnd] = useState<{ rows: number }>();

  useEffect(() => {
    if (hasFirstPage || isFetching || hasAskedForFirst.current) return;
    hasAskedForFirst.current = true;
    dispatch(listOrders(false, filter));
  }, [dispatch, filter, hasFirstPage, isFetching]);

  useEffect(() => {
    // The service knows no filter: a page without such an order leaves the end where it was, and the next one follows.
    const isAtEnd = end?.rows === orders.length;
    if (!isAtEnd || !hasFirstPage || !hasMorePages || isFetching) return;
    // After a failure the consumer has to reach the end again.
    if (askedAfterId.current === lastId) return;
    askedAfterId.current = lastId;
    dispatch(listOrders(true, filter));
  }, [dispatch, filter, end, orders.length, hasFirstPage, hasMorePages, isFetching, lastId]);

  const isFirstPageMissing = !hasFirstPage && (isFetching || !errorMessage);
  return {
    orders,
    isLoading: isFirstPageMissing,
    isFetching,
    hasMorePages,
    errorMessage: isFetching || orders.length ? null : errorMessage,
    tryAgain: () => dispatch(listOrders(false, filter)),
    onEndReached() {
      askedAfterId.current = undefined;
      setEnd({ rows: orders.length });
    },
  };
}
