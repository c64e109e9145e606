import { useEffect, useEffectEvent, useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import { setApplePayCardAccepted } from '../orders/store/actions';
import { getApplePayCardAccepted } from '../orders/store/selectors';
import { ProductAnalytics } from '../services/analytics/ProductAnalytics';
import { currentApplePayContext } from './currentApplePayContext';
import {
  existingCardSelected,
  listCards,
  resetNewCard,
  useExistingPaymentMethod as toSavedMethods,
} from './store/actions';
import { getNewCardTabSelected, hasCardList } from './store/selectors';

/** What the choosers of both designs do alike. They start at the order's own method; the chosen card lies in the store. */
export function useChooser(ownToken: string | null, ownMethod: string | null, event: string) {
  const { dispatch, getState } = useStore<StoreState>();
  const [applePaySelected, setApplePaySelected] = useState(ownMethod === 'APPLE_PAY');
  const wasSheetRefused = !useSelector(getApplePayCardAccepted);

  const logChange = (paymentMethod: 'ApplePay' | 'CreditCard' | 'BankAccount') =>
    ProductAnalytics.logEventWithProps(event, { paymentMethod, context: currentApplePayContext() });

  const enter = useEffectEvent(() => {
    if (!hasCardList(getState())) dispatch(listCards());
    dispatch(existingCardSelected(ownToken));
    if (applePaySelected) logChange('ApplePay');
  });

  useEffect(() => {
    enter();
    return () => {
      if (getNewCardTabSelected(getState())) dispatch(toSavedMethods());
      dispatch(resetNewCard());
    };
  }, [dispatch, getState]);

  useEffect(() => {
    if (!wasSheetRefused || !applePaySelected || ownMethod !== 'CREDIT_CARD') return;
    setApplePaySelected(false);
    dispatch(existingCardSelected(ownToken));
    dispatch(setApplePayCardAccepted(true));
  }, [dispatch, wasSheetRefused, applePaySelected, ownMethod, ownToken]);

  function selectApplePay(isSelected: boolean) {
    // A sheet that was closed on another screen must not undo this choice.
    if (isSelected && wasSheetRefused) dispatch(setApplePayCardAccepted(true));
    setApplePaySelected(isSelected);
  }

  return { applePaySelected, selectApplePay, logChange };
}
