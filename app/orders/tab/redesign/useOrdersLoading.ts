import { useCallback, useEffect, useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useNavigation } from '../../../base/navigation/useNavigation';
import { runAfterInteractions } from '../../../platform/runAfterInteractions';
import { getCreditLimit } from '../../../profile/store/creditLimitActions';
import { ProductAnalytics } from '../../../services/analytics/ProductAnalytics';
import { getShouldShowOrderInfoTip, preloadOrders } from '../../store/actions';
import { getLogAmplitudeEvent } from '../../store/selectors';

/** Loads what the tab shows, as it opens and each time it comes in front. Gives back what loads it anew. */
export function useOrdersLoading() {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const logsEvents = useSelector(getLogAmplitudeEvent);

  const load = useCallback(() => {
    dispatch(preloadOrders());
    dispatch(getCreditLimit());
  }, [dispatch]);

  // Opening the tab also brings it in front, but is one reason to load, not two.
  const callOff = useRef<() => void>(undefined);
  const loadSoon = useCallback(() => {
    callOff.current?.();
    callOff.current = runAfterInteractions(load);
  }, [load]);
  useEffect(() => () => callOff.current?.(), []);

  useEffect(() => {
    if (logsEvents) ProductAnalytics.logEvent('Order Management - Check - V2');
    dispatch(getShouldShowOrderInfoTip());
    loadSoon();
  }, [dispatch, loadSoon, logsEvents]);

  useEffect(() => navigation.onFocus(loadSoon), [navigation, loadSoon]);

  return load;
}
