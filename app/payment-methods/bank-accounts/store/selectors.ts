/*
 * Reads the bank account slice of the store. The plain selectors hand out what the reducer stored,
 * while the lists of valid, invalid and linked accounts are derived from the last exchange. Those
 * are memoized, so a list stays the same array until the stored accounts change and a component
 * that selects it isn't rendered again for nothing.
 */
import { createSelector } from 'reselect';
import type { BankAccount } from './records';

export const getBankAccountSelectedId = ({ bankAccount }: StoreState) =>
  bankAccount.accountSaved.selectedId;
export const getBankAccountsSaved = ({ bankAccount }: StoreState) =>
  bankAccount.accountSaved.accounts;

/** Undefined until the service has answered. The action of this name asks it. */
export const getBankAccountEligibility = ({ bankAccount }: StoreState) =>
  bankAccount.eligibility?.eligible;
/**
 * Undefined, like its neighbour, while no eligibility is stored; false is an answer.
 */
export const getBankAccountUpdatePaymentEligibility = ({ bankAccount }: StoreState) =>
  bankAccount.eligibility?.orderDefault;

export const getBankAccountLinkingToken = ({ bankAccount }: StoreState) => bankAccount.token;
export const getBankAccountError = ({ bankAccount }: StoreState) => bankAccount.error;
export const getHasBankAccountError = ({ bankAccount }: StoreState) =>
  Boolean(bankAccount.error?.key);

export const getBankAccountSelectBank = ({ bankAccount }: StoreState) =>
  bankAccount.accountSelect.bank;
/**
 * Null before any exchange, and also after an answer that held no array of accounts.
 */
export const getBankAccountSelectAccounts = ({ bankAccount }: StoreState) =>
  bankAccount.accountSelect.accounts;
export const getBankAccountSelectAccountSelected = ({ bankAccount }: StoreState) =>
  bankAccount.accountSelect.selected;

export const getIsLinking = ({ bankAccount }: StoreState) => bankAccount.isLinking;

/**
 * It doesn't matter who linked the account: either flag moves it behind those that can still be
 * chosen.
 */
export const isLinked = (account: BankAccount) =>
  account.linkedThisConsumer || account.linkedOtherConsumers;

/** Undefined before any exchange, which an empty list is not. */
const accountsThat = (fits: (account: BankAccount) => boolean) =>
  createSelector([getBankAccountSelectAccounts], (accounts) => accounts?.filter(fits));

export const getBankAccountSelectValidAccounts = accountsThat((each) => each.validAccount);
export const getBankAccountSelectInvalidAccounts = accountsThat((each) => !each.validAccount);
/**
 * Not exclusive with the list below: an account with both flags set is in both.
 */
export const getBankAccountSelectValidLinkedSelfAccounts = accountsThat(
  (each) => each.validAccount && each.linkedThisConsumer,
);
export const getBankAccountSelectValidLinkedOtherAccounts = accountsThat(
  (each) => each.validAccount && each.linkedOtherConsumers,
);

/** Those that can be chosen come first. */
export const getBankAccountSelectValidAccountsSorted = createSelector(
  [getBankAccountSelectValidAccounts],
  (valid) => valid && [...valid.filter((each) => !isLinked(each)), ...valid.filter(isLinked)],
);
