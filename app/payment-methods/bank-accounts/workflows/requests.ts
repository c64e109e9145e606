/*
 * Turns the loading actions for bank accounts into calls to the service. Each one puts a `request`
 * that holds the API function and the two action types for its outcome. The answer doesn't return
 * to these watchers but goes through those types to the reducer. Eligibility is written out as a
 * saga because it alone depends on a flag.
 */
import { put, select, takeLeading } from 'typed-redux-saga';
import { isAndroid } from '../../../base/platformHelpers';
import { guarded } from '../../../base/workflows/guarded';
import { on } from '../../../base/workflows/on';
import * as api from '../../../services/api/paymentMethods';
import { getBundleId } from '../../../services/device/deviceFacts';
import { getAchAddBankEnabled } from '../../../services/flags/store/selectors';
import { request } from '../../../services/requestActions';
import * as bank from '../store/actions';

export const watchEligibility = guarded(
  takeLeading,
  bank.GET_BANK_ACCOUNT_ELIGIBILITY_REQUEST,
  function* loadEligibility() {
    // Never answered then: whoever reads its loading state must ask the flag too.
    if (!(yield* select(getAchAddBankEnabled))) return;
    // `put` doesn't wait for the service's answer, so this worker is soon free for the next
    // request.
    yield* put(
      request(api.doGetBankAccountEligibility, [
        bank.GET_BANK_ACCOUNT_ELIGIBILITY_SUCCESS,
        bank.GET_BANK_ACCOUNT_ELIGIBILITY_FAILURE,
      ]),
    );
  },
);

/**
 * Only Android sends the app's identifier along; elsewhere the argument is undefined.
 */
export const watchLinkToken = on(bank.GET_PLAID_LINK_TOKEN_REQUEST, () =>
  request(
    api.doGetPlaidLinkToken,
    [bank.GET_PLAID_LINK_TOKEN_SUCCESS, bank.GET_PLAID_LINK_TOKEN_FAILURE],
    isAndroid ? getBundleId() : undefined,
  ),
);

export const watchExchange = on(
  bank.GET_BANK_ACCOUNTS_REQUEST,
  ({ publicToken }: ReturnType<typeof bank.getBankAccounts>) =>
    request(
      api.doGetBankAccounts,
      [bank.GET_BANK_ACCOUNTS_SUCCESS, bank.GET_BANK_ACCOUNTS_FAILURE],
      publicToken,
    ),
);

export const watchSavedAccounts = on(bank.GET_BANK_ACCOUNTS_SAVED_REQUEST, () =>
  request(api.doGetBankAccountsSaved, [
    bank.GET_BANK_ACCOUNTS_SAVED_SUCCESS,
    bank.GET_BANK_ACCOUNTS_SAVED_FAILURE,
  ]),
);
