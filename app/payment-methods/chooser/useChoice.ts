import { useEffect, useEffectEvent, useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import { setApplePayCardAccepted } from '../../orders/store/actions';
import { getApplePayCardAccepted } from '../../orders/store/selectors';
import { easeNextLayout } from '../../platform/layoutAnimation';
import { ProductAnalytics } from '../../services/analytics/ProductAnalytics';
import { currentApplePayContext } from '../currentApplePayContext';
import {
  existingCardSelected,
  listCards,
  resetNewCard,
  useExistingPaymentMethod as toSavedMethods,
} from '../store/actions';
import { getNewCardTabSelected } from '../store/selectors';

/** What is chosen, starting at the order's own method. The chosen card lies in the store. */
export function useChoice(cardToken: string | null, cardMethod: string | null) {
  const { dispatch, getState } = useStore<StoreState>();
  const [applePaySelected, setApplePaySelected] = useState(cardMethod === 'APPLE_PAY');
  const wasSheetRefused = !useSelector(getApplePayCardAccepted);

  const enter = useEffectEvent(() => {
    if (!getState().cards.hasDoneFirstFetch) dispatch(listCards());
    dispatch(existingCardSelected(cardToken));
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
    if (!wasSheetRefused || !applePaySelected || cardMethod !== 'CREDIT_CARD') return;
    setApplePaySelected(false);
    dispatch(existingCardSelected(cardToken));
    dispatch(setApplePayCardAccepted(true));
  }, [dispatch, wasSheetRefused, applePaySelected, cardMethod, cardToken]);

  return {
    applePaySelected,
    onSelectApplePay() {
      // A sheet that was closed on another screen must not undo this choice.
      if (wasSheetRefused) dispatch(setApplePayCardAccepted(true));
      // With an empty wallet "Continue" pays with the store's choice: no card may stay there unmarked.
      if (cardMethod === 'APPLE_PAY') dispatch(existingCardSelected(cardToken));
      setApplePaySelected(true);
      if (!applePaySelected) logChange('ApplePay');
    },
    handleSelectCard(token: string) {
      easeNextLayout();
      setApplePaySelected(false);
      dispatch(existingCardSelected(token));
      if (applePaySelected) logChange('CreditCard');
    },
  };
}

const logChange = (paymentMethod: 'ApplePay' | 'CreditCard') =>
  ProductAnalytics.logEventWithProps('Change Payment Method', {
    paymentMethod,
    context: currentApplePayContext(),
  });
