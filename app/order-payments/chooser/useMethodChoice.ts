import { useEffect, useEffectEvent, useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import { setApplePayCardAccepted } from '../../orders/store/actions';
import { getApplePayCardAccepted } from '../../orders/store/selectors';
import * as bank from '../../payment-methods/bank-accounts/store/actions';
import {
  getBankAccountSelectedId,
  getBankAccountUpdatePaymentEligibility,
} from '../../payment-methods/bank-accounts/store/selectors';
import { currentApplePayContext } from '../../payment-methods/currentApplePayContext';
import {
  existingCardSelected,
  listCards,
  resetNewCard,
  useExistingPaymentMethod as toSavedMethods,
} from '../../payment-methods/store/actions';
import * as cards from '../../payment-methods/store/selectors';
import { easeNextLayout } from '../../platform/layoutAnimation';
import { ProductAnalytics } from '../../services/analytics/ProductAnalytics';

export type MethodChoice = ReturnType<typeof useMethodChoice>;

/** A saved card, Apple Pay or a bank account, starting at the order's own. Card and account lie in the store. */
export function useMethodChoice(
  methodId: string | null,
  paymentMethod: string | null,
  takesBankAccounts: boolean,
) {
  const { dispatch, getState } = useStore<StoreState>();
  const [applePaySelected, setApplePaySelected] = useState(false);
  const token = useSelector(cards.getExistingCardToken);
  const bankAccountId = useSelector(getBankAccountSelectedId) || null;
  const wasSheetRefused = !useSelector(getApplePayCardAccepted);

  function choose(isApplePay: boolean, accountId: string | null, cardToken: string) {
    setApplePaySelected(isApplePay);
    dispatch(bank.selectBankAccount(accountId));
    dispatch(existingCardSelected(cardToken));
  }

  function onSelectApplePay() {
    // A sheet that was closed on another screen must not undo this choice.
    if (wasSheetRefused) dispatch(setApplePayCardAccepted(true));
    choose(true, null, '');
    if (!applePaySelected) logChange('ApplePay');
  }

  function handleSelectCard(cardToken: string) {
    easeNextLayout();
    choose(false, null, cardToken);
    if (applePaySelected || bankAccountId) logChange('CreditCard');
  }

  function handleSelectBankAccount(id: string) {
    choose(false, id, '');
    if (applePaySelected || token) logChange('BankAccount');
  }

  const enter = useEffectEvent(() => {
    dispatch(bank.selectBankAccount(null));
    if (!getState().cards.hasDoneFirstFetch) dispatch(listCards());
    dispatch(existingCardSelected(methodId));
    if (paymentMethod === 'APPLE_PAY') onSelectApplePay();
    if (!takesBankAccounts) return;

    const isEligible = getBankAccountUpdatePaymentEligibility(getState());
    dispatch(bank.getBankAccountEligibility());
    dispatch(bank.getBankAccountsSavedAction());
    if (paymentMethod !== 'ACH_BANK_ACCOUNT') return;
    const saved = cards.getCards(getState());
    const card = saved.find(({ preferred }) => preferred) ?? saved[0];
    dispatch(
      isEligible ? bank.selectBankAccount(methodId) : existingCardSelected(card?.token ?? null),
    );
  });

  useEffect(() => {
    enter();
    return () => {
      if (cards.getNewCardTabSelected(getState())) dispatch(toSavedMethods());
      dispatch(resetNewCard());
    };
  }, [dispatch, getState]);

  useEffect(() => {
    if (!wasSheetRefused || !applePaySelected || paymentMethod !== 'CREDIT_CARD') return;
    setApplePaySelected(false);
    dispatch(existingCardSelected(methodId));
    dispatch(setApplePayCardAccepted(true));
  }, [dispatch, wasSheetRefused, applePaySelected, paymentMethod, methodId]);

  const isCardChosen = !applePaySelected && !bankAccountId;
  const chosenKind = applePaySelected ? 'APPLE_PAY' : 'ACH_BANK_ACCOUNT';
  return {
    applePaySelected,
    bankAccountId,
    isCardChosen,
    token,
    hasSelectionChanged: isCardChosen ? token !== methodId : chosenKind !== paymentMethod,
    onSelectApplePay,
    handleSelectCard,
    handleSelectBankAccount,
  };
}

const logChange = (paymentMethod: 'CreditCard' | 'ApplePay' | 'BankAccount') =>
  ProductAnalytics.logEventWithProps('Change Payment Method - V2', {
    paymentMethod,
    context: currentApplePayContext(),
  });
