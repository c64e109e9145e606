/*
 * Keeps what is known about linking bank accounts: eligibility, link token, the accounts a bank
 * offered, those already linked, and the last error. `changeOf` turns an action into just the
 * fields it changes, and `bankAccountReducer` lays them over the state. Each loading request
 * clears the error, and its failure sets it again.
 */
import type { Action } from 'redux';
import * as bank from './actions';
import type { BankAccount, BankEligibility, BankInstitution, SavedBankAccount } from './records';

export const GENERIC_ERROR_CODE = 'generic_error';

interface BankAccountState {
  /**
   * Null before the first answer, and again after a failure of any of the four loading requests.
   */
  eligibility: BankEligibility | null;
  /** Opens the bank-linking window. */
  token: string | null;
  /** What the last exchange brought, and the account that was last sent to be linked. */
  accountSelect: {
    bank: BankInstitution | null;
    accounts: BankAccount[] | null;
    selected: BankAccount | null;
  };
  /** An account is being linked. */
  isLinking: boolean;
  accountSaved: {
    accounts: SavedBankAccount[] | null;
    /** 0 before any choice, null once the choice was cleared. */
    selectedId: string | 0 | null;
  };
  error: { key: string; message?: string } | null;
}

declare global {
  // Merges into the global interface, which is how selectors can read this slice from `StoreState`
  // without importing it.
  interface StoreState {
    bankAccount: BankAccountState;
  }
}

interface BankAction extends Action<string> {
  account?: BankAccount;
  bankAccountId?: string | null;
  /**
   * `accounts` is unknown because two answers use the name for different records; `accountsOf`
   * checks only that it is an array.
   */
  data?:
    | (BankEligibility & { plaidLinkToken?: string; bank?: BankInstitution; accounts?: unknown })
    | null;
  error?: { json?: { errorCode?: string; message?: string } };
}

const initialState: BankAccountState = {
  eligibility: null,
  token: null,
  accountSelect: { bank: null, accounts: null, selected: null },
  isLinking: false,
  accountSaved: { accounts: null, selectedId: 0 },
  error: null,
};

export function bankAccountReducer(state = initialState, action: BankAction): BankAccountState {
  const change = changeOf(state, action);
  // An action that changes nothing gives back the same object, so nobody who compares by reference
  // sees a change.
  return change ? { ...state, ...change } : state;
}

function changeOf(
  { accountSelect, accountSaved }: BankAccountState,
  { type, data, error, account, bankAccountId }: BankAction,
): Partial<BankAccountState> | undefined {
  switch (type) {
    case bank.GET_BANK_ACCOUNT_ELIGIBILITY_REQUEST:
    case bank.GET_PLAID_LINK_TOKEN_REQUEST:
    case bank.GET_BANK_ACCOUNTS_REQUEST:
    case bank.GET_BANK_ACCOUNTS_SAVED_REQUEST:
      return { error: null };
    case bank.SELECT_BANK_ACCOUNT:
      // A missing id becomes null too, so the initial 0 never comes back through this action.
      return { accountSaved: { ...accountSaved, selectedId: bankAccountId ?? null } };
    case bank.SAVE_BANK_ACCOUNT_REQUEST:
      // The bank and its accounts must survive this, because the link flow compares them with the
      // linked accounts afterwards.
      return {
        accountSelect: { ...accountSelect, selected: account ?? null },
        isLinking: true,
        error: null,
      };
    case bank.BANK_ACCOUNT_LINKING_ENDED:
      return { isLinking: false };

    case bank.GET_BANK_ACCOUNT_ELIGIBILITY_SUCCESS:
      return { eligibility: data ?? null };
    case bank.GET_PLAID_LINK_TOKEN_SUCCESS:
      return { token: data?.plaidLinkToken ?? null };
    case bank.GET_BANK_ACCOUNTS_SUCCESS:
      return {
        accountSelect: { ...accountSelect, bank: data?.bank ?? null, accounts: accountsOf(data) },
      };
    case bank.GET_BANK_ACCOUNTS_SAVED_SUCCESS:
      return { accountSaved: { ...accountSaved, accounts: accountsOf(data) }, error: null };

    case bank.GET_BANK_ACCOUNT_ELIGIBILITY_FAILURE:
    case bank.GET_PLAID_LINK_TOKEN_FAILURE:
    case bank.GET_BANK_ACCOUNTS_FAILURE:
    case bank.GET_BANK_ACCOUNTS_SAVED_FAILURE:
      // A failure without an `error` gives undefined and leaves the state alone. An empty error
      // code falls back to the generic one, so a stored error has a key in any case.
      return (
        error && {
          eligibility: null,
          error: { key: error.json?.errorCode || GENERIC_ERROR_CODE, message: error.json?.message },
        }
      );
  }
}

/**
 * Drops empty entries, so [a, null, b] becomes [a, b]. Anything but an array gives null, which
 * stays distinct from an empty list.
 */
const accountsOf = (data: BankAction['data']) =>
  Array.isArray(data?.accounts) ? data.accounts.filter(Boolean) : null;
