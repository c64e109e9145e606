import { useEffect, useEffectEvent } from 'react';
import { useSelector, useStore } from 'react-redux';
import * as bank from '../../payment-methods/bank-accounts/store/actions';
import {
  getBankAccountSelectedId,
  getBankAccountUpdatePaymentEligibility,
} from '../../payment-methods/bank-accounts/store/selectors';
import { existingCardSelected } from '../../payment-methods/store/actions';
import { getCards, getExistingCardToken } from '../../payment-methods/store/selectors';
import { useChooser } from '../../payment-methods/useChooser';
import { easeNextLayout } from '../../platform/layoutAnimation';

export type MethodChoice = ReturnType<typeof useMethodChoice>;

/** A saved card, Apple Pay or a bank account. The chosen account lies in the store, too. */
export function useMethodChoice(
  methodId: string | null,
  paymentMethod: string | null,
  takesBankAccounts: boolean,
) {
  const { dispatch, getState } = useStore<StoreState>();
  const { applePaySelected, selectApplePay, logChange } = useChooser(
    methodId,
    paymentMethod,
    'Change Payment Method - V2',
  );
  const token = useSelector(getExistingCardToken);
  const bankAccountId = useSelector(getBankAccountSelectedId) || null;

  function choose(isApplePay: boolean, accountId: string | null, cardToken: string) {
    selectApplePay(isApplePay);
    dispatch(bank.selectBankAccount(accountId));
    dispatch(existingCardSelected(cardToken));
  }

  function onSelectApplePay() {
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
    if (applePaySelected) choose(true, null, '');
    else dispatch(bank.selectBankAccount(null));
    if (!takesBankAccounts) return;

    const isEligible = getBankAccountUpdatePaymentEligibility(getState());
    dispatch(bank.getBankAccountEligibility());
    dispatch(bank.getBankAccountsSavedAction());
    if (paymentMethod !== 'ACH_BANK_ACCOUNT') return;
    const saved = getCards(getState());
    const card = saved.find(({ preferred }) => preferred) ?? saved[0];
    dispatch(
      isEligible ? bank.selectBankAccount(methodId) : existingCardSelected(card?.token ?? null),
    );
  });
  useEffect(() => enter(), []);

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
