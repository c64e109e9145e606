/*
 * Two effects fill the store for the screen. One runs on mount and, once interactions have
 * settled, preloads the orders if something is lacking. The other asks for the credit limit and
 * follows focus and the flag.
 */
import { useEffect } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { useIsFocused } from '../../../base/navigation/useIsFocused';
import { runAfterInteractions } from '../../../platform/runAfterInteractions';
import { getCreditLimit } from '../../../profile/store/creditLimitActions';
import { getOtbLimitTransparencyEnabled } from '../../../services/flags/store/selectors';
import { IsLoading } from '../../../services/loading/isLoading';
import {
  AMOUNT_DUE_SUMMARY_REQUEST,
  getOrderPagePreference,
  getShouldShowOrderInfoTip,
  LIST_OWING_PAYMENT_SCHEDULES_REQUEST,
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
      // Read only now and not through selectors, so that requests begun or finished while the
      // screen was opening count.
      const state = store.getState();
      // Something lacks only if it is neither there nor on its way. An overdue state of false
      // counts as there, null does not.
      const lacks = (isThere: boolean, type: string) => !isThere && !IsLoading(state, type);
      if (
        lacks(getHasOverdueOrders(state) !== null, AMOUNT_DUE_SUMMARY_REQUEST) ||
        lacks(getHasDoneFirstOwingFetch(state), LIST_OWING_PAYMENT_SCHEDULES_REQUEST)
      )
        dispatch(preloadOrders());
    });
  }, [dispatch, store]);

  useEffect(() => {
    if (isFocused && showsLimit) dispatch(getCreditLimit());
  }, [dispatch, isFocused, showsLimit]);
}
