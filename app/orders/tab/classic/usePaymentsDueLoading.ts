import { useEffect } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { useIsFocused } from '../../../base/navigation/useIsFocused';
import { runAfterInteractions } from '../../../platform/runAfterInteractions';
import { getCreditLimit } from '../../../profile/store/creditLimitActions';
import { getOtbLimitTransparencyEnabled } from '../../../services/flags/store/selectors';
import {
  getOrderPagePreference,
  getShouldShowOrderInfoTip,
  preloadOrders,
} from '../../store/actions';
import { getHasDoneFirstOwingFetch, getHasOverdueOrders } from '../../store/selectors';

/** Loads what is missing as the screen opens, and the spending limit each time it comes in front. */
export function usePaymentsDueLoading() {
  const dispatch = useDispatch();
  const store = useStore<StoreState>();
  const isFocused = useIsFocused();
  const showsLimit = useSelector(getOtbLimitTransparencyEnabled);

  useEffect(() => {
    dispatch(getOrderPagePreference());
    dispatch(getShouldShowOrderInfoTip());
    return runAfterInteractions(() => {
      const state = store.getState();
      const hasSums = getHasOverdueOrders(state) !== null;
      if (!hasSums || !getHasDoneFirstOwingFetch(state)) dispatch(preloadOrders());
    });
  }, [dispatch, store]);

  useEffect(() => {
    if (isFocused && showsLimit) dispatch(getCreditLimit());
  }, [dispatch, isFocused, showsLimit]);
}
