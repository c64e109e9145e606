/*
 * Names and creates the actions of bank account linking. The request types come in threes: a
 * creator here makes the request, and its success or failure is dispatched once the service has
 * answered. The others mark steps of the flow, from the start through the linking window's success
 * or exit to the end of linking. `as const` keeps each `type` a literal, so a saga can take its
 * payload's type from the creator's `ReturnType`.
 */
import type { LinkExit, LinkSuccess } from '../../../platform/bankLinking';
import type { BankAccount } from './records';

/**
 * Also the key by which the loading state of this request is looked up, so screens and sagas use
 * it besides the reducer.
 */
export const GET_BANK_ACCOUNT_ELIGIBILITY_REQUEST = 'GET_BANK_ACCOUNT_ELIGIBILITY_REQUEST';
export const GET_BANK_ACCOUNT_ELIGIBILITY_SUCCESS = 'GET_BANK_ACCOUNT_ELIGIBILITY_SUCCESS';
export const GET_BANK_ACCOUNT_ELIGIBILITY_FAILURE = 'GET_BANK_ACCOUNT_ELIGIBILITY_FAILURE';
export const GET_PLAID_LINK_TOKEN_REQUEST = 'GET_PLAID_LINK_TOKEN_REQUEST';
export const GET_PLAID_LINK_TOKEN_SUCCESS = 'GET_PLAID_LINK_TOKEN_SUCCESS';
export const GET_PLAID_LINK_TOKEN_FAILURE = 'GET_PLAID_LINK_TOKEN_FAILURE';
export const GET_BANK_ACCOUNTS_REQUEST = 'GET_BANK_ACCOUNTS_REQUEST';
export const GET_BANK_ACCOUNTS_SUCCESS = 'GET_BANK_ACCOUNTS_SUCCESS';
export const GET_BANK_ACCOUNTS_FAILURE = 'GET_BANK_ACCOUNTS_FAILURE';
export const GET_BANK_ACCOUNTS_SAVED_REQUEST = 'GET_BANK_ACCOUNTS_SAVED_REQUEST';
export const GET_BANK_ACCOUNTS_SAVED_SUCCESS = 'GET_BANK_ACCOUNTS_SAVED_SUCCESS';
export const GET_BANK_ACCOUNTS_SAVED_FAILURE = 'GET_BANK_ACCOUNTS_SAVED_FAILURE';
/**
 * The reducer sets `isLinking` on this request, but neither of its answers clears it:
 * `BANK_ACCOUNT_LINKING_ENDED` does.
 */
export const SAVE_BANK_ACCOUNT_REQUEST = 'SAVE_BANK_ACCOUNT_REQUEST';
export const SAVE_BANK_ACCOUNT_SUCCESS = 'SAVE_BANK_ACCOUNT_SUCCESS';
export const SAVE_BANK_ACCOUNT_FAILURE = 'SAVE_BANK_ACCOUNT_FAILURE';

export const SELECT_BANK_ACCOUNT = 'SELECT_BANK_ACCOUNT';
export const BANK_ACCOUNT_LINKING_ENDED = 'BANK_ACCOUNT_LINKING_ENDED';
export const HANDLE_PLAID_START = 'HANDLE_PLAID_START';
export const HANDLE_PLAID_SUCCESS = 'HANDLE_PLAID_SUCCESS';
export const HANDLE_PLAID_EXIT = 'HANDLE_PLAID_EXIT';

/** Asks the service for it. The selector of this name reads the answer. */
export const getBankAccountEligibility = () =>
  ({ type: GET_BANK_ACCOUNT_ELIGIBILITY_REQUEST }) as const;
export const getPlaidLinkToken = () => ({ type: GET_PLAID_LINK_TOKEN_REQUEST }) as const;
/** The bank's accounts, to link one of them; `getBankAccountsSavedAction` asks for the linked ones. */
export const getBankAccounts = (publicToken: string) =>
  ({ type: GET_BANK_ACCOUNTS_REQUEST, publicToken }) as const;
export const getBankAccountsSavedAction = () =>
  ({ type: GET_BANK_ACCOUNTS_SAVED_REQUEST }) as const;
/**
 * Takes the whole account although only its fingerprint is sent: the reducer keeps it as the
 * selected one, and the link flow later looks for its digits among the linked accounts.
 */
export const saveBankAccount = (account: BankAccount) =>
  ({ type: SAVE_BANK_ACCOUNT_REQUEST, account }) as const;
/** However it ended, the consumer has been told and led on. */
export const linkingEnded = () => ({ type: BANK_ACCOUNT_LINKING_ENDED }) as const;
/** Marks a linked account on a payment screen. */
export const selectBankAccount = (bankAccountId: string | null) =>
  ({ type: SELECT_BANK_ACCOUNT, bankAccountId }) as const;

export const handlePlaidStart = () => ({ type: HANDLE_PLAID_START }) as const;
export const handlePlaidSuccess = (success: LinkSuccess) =>
  ({ type: HANDLE_PLAID_SUCCESS, success }) as const;
/**
 * Carries every exit, with or without an error; only one with an error code leads to the error
 * screen.
 */
export const handlePlaidExit = (exit: LinkExit) => ({ type: HANDLE_PLAID_EXIT, exit }) as const;
