import { useEffect, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { getShowInternalHardship } from '../../../profile/store/consumerFlagSelectors';
import { listOrders } from '../../store/actions';
import { getIsFetching, getIsFetchingEnabled, getOrdersWithFilter } from '../../store/selectors';

const NEAR = 100;

/** Takes the scroll events of the list and loads another page for each time that it comes near its end. */
export function useActiveOrderPages(isListShown: boolean) {
  const dispatch = useDispatch();
  const isFetching = useSelector(getIsFetching);
  const hasMorePages = useSelector(getIsFetchingEnabled);
  const hasActiveOrders = useSelector(getOrdersWithFilter('ACTIVE')).length > 0;
  const isUnderArrangement = useSelector(getShowInternalHardship);
  const [isNearEnd, setIsNearEnd] = useState(false);
  const isPageComing = useRef(false);

  useEffect(() => {
    if (!isFetching) isPageComing.current = false;
  }, [isFetching]);

  const isWanted = isNearEnd && isListShown && hasActiveOrders && !isUnderArrangement;
  const canLoad = hasMorePages && !isFetching;
  useEffect(() => {
    if (!isWanted || !canLoad) return;
    setIsNearEnd(false);
    isPageComing.current = true;
    dispatch(listOrders(true, 'ACTIVE'));
  }, [dispatch, isWanted, canLoad]);

  return ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    // The same scroll goes on, and the page will make the list longer.
    if (isPageComing.current) return;
    const { layoutMeasurement, contentOffset, contentSize } = nativeEvent;
    setIsNearEnd(layoutMeasurement.height + contentOffset.y >= contentSize.height - NEAR);
  };
}
