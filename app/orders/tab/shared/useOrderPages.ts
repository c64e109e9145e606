import { useEffect, useRef, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { listOrders, type OrderFilter } from '../../store/actions';
import {
  getFetchedIds,
  getHasDoneFirstFetch,
  getHasDoneFirstOwingFetch,
  getIsFetching,
  getIsFetchingEnabled,
  getListsErrorMessage,
  getOrdersWithFilter,
} from '../../store/selectors';

/** The orders of one kind for a list that loads more of them as its end is reached. */
export function useOrderPages(filter: OrderFilter) {
  const dispatch = useDispatch();
  const orders = useSelector(getOrdersWithFilter(filter));
  const isFetching = useSelector(getIsFetching);
  const hasFirstPage = useSelector(getHasDoneFirstFetch);
  const hasMorePages = useSelector(getIsFetchingEnabled);
  const ids = useSelector(getFetchedIds);
  const errorMessage = useSelector(getListsErrorMessage);

  const hasAskedForFirst = useRef(false);
  const [end, setEnd] = useState<{ rows: number }>();
  // Whole pages may hold none. That there is none, only the last page tells, or the list of what is owed.
  const isOwedKnown = useSelector(getHasDoneFirstOwingFetch);
  const mayFollow = !orders.length && !(filter === 'ACTIVE' && isOwedKnown);
  const isAtEnd = (mayFollow || end?.rows === orders.length) && hasMorePages && ids.length > 0;
  const asked = useRef<{ end: typeof end; ids: typeof ids }>(undefined);

  useEffect(() => {
    if (hasFirstPage || isFetching || hasAskedForFirst.current) return;
    hasAskedForFirst.current = true;
    dispatch(listOrders(false, filter));
  }, [dispatch, filter, hasFirstPage, isFetching]);

  useEffect(() => {
    // The service knows no filter: a page without such an order leaves the end where it was, and the next one follows.
    if (!isAtEnd || isFetching) return;
    // After a failure the consumer has to reach the end again.
    if (asked.current?.end === end && asked.current?.ids === ids) return;
    asked.current = { end, ids };
    // With a filter the next page may have to wait: not while there is nothing to look at.
    dispatch(listOrders(true, orders.length ? filter : 'ALL'));
  }, [dispatch, filter, end, isAtEnd, isFetching, ids, orders.length]);

  const isUnknown = !orders.length && (!hasFirstPage || isAtEnd);
  return {
    orders,
    isLoading: isUnknown && (isFetching || !errorMessage),
    isFetching,
    hasMorePages,
    errorMessage: isUnknown && !isFetching ? errorMessage : null,
    tryAgain: () => dispatch(listOrders(false, filter)),
    onEndReached: () => setEnd({ rows: orders.length }),
  };
}
