import { useEffect, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { getShowInternalHardship } from '../../../profile/store/consumerFlagSelectors';
import { listOrders } from '../../store/actions';
import {
  getIsFetching,
  getIsFetchingEnabled,
  getLacksOwedOrders,
  getListsErrorMessage,
  getOrdersWithFilter,
} from '../../store/selectors';

const NEAR = 100;

/**
 * Takes the scroll events of the list and loads another page for each time that it comes near its end, and by itself
 * until all orders are there of which something is owed.
 */
export function useActiveOrderPages(isListShown: boolean) {
  const dispatch = useDispatch();
  const isFetching = useSelector(getIsFetching);
  const hasMorePages = useSelector(getIsFetchingEnabled);
  const hasActiveOrders = useSelector(getOrdersWithFilter('ACTIVE')).length > 0;
  const lacksOwed = useSelector(getLacksOwedOrders);
  const hasFailed = useSelector(getListsErrorMessage) !== null;
  const isUnderArrangement = useSelector(getShowInternalHardship);
  const [isNearEnd, setIsNearEnd] = useState(false);
  const isPageComing = useRef(false);

  useEffect(() => {
    if (!isFetching) isPageComing.current = false;
  }, [isFetching]);

  // After a failure the consumer has to reach the end again.
  const isWanted = (lacksOwed && !hasFailed) || (isNearEnd && hasActiveOrders);
  const canLoad = isListShown && hasMorePages && !isFetching && !isUnderArrangement;
  useEffect(() => {
    if (!isWanted || !canLoad) return;
    setIsNearEnd(false);
    isPageComing.current = true;
    // What is known to follow needs no pause between pages without it.
    dispatch(listOrders(true, lacksOwed ? 'ALL' : 'ACTIVE'));
  }, [dispatch, isWanted, lacksOwed, canLoad]);

  return ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    // The same scroll goes on, and the page will make the list longer.
    if (isPageComing.current) return;
    const { layoutMeasurement, contentOffset, contentSize } = nativeEvent;
    setIsNearEnd(layoutMeasurement.height + contentOffset.y >= contentSize.height - NEAR);
  };
}
