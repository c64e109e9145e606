import { useCallback, useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { runAfterInteractions } from '../../../platform/runAfterInteractions';
import { getCreditLimit } from '../../../profile/store/creditLimitActions';
import { ProductAnalytics } from '../../../services/analytics/ProductAnalytics';
import { useNavigation } from '../../../shell/navigation/core/useNavigation';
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

  useEffect(() => {
    if (logsEvents) ProductAnalytics.logEvent('Order Management - Check - V2');
    dispatch(getShouldShowOrderInfoTip());
    return runAfterInteractions(load);
  }, [dispatch, load, logsEvents]);

  useEffect(() => navigation.onFocus(load), [navigation, load]);

  return load;
}
