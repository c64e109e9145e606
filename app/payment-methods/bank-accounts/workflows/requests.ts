import { put, select, takeLeading } from 'typed-redux-saga';
import { isAndroid } from '../../../base/platformHelpers';
import { guarded } from '../../../base/workflows/guarded';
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
    yield* put(
      request(api.doGetBankAccountEligibility, [
        bank.GET_BANK_ACCOUNT_ELIGIBILITY_SUCCESS,
        bank.GET_BANK_ACCOUNT_ELIGIBILITY_FAILURE,
      ]),
    );
  },
);

export const watchLinkToken = guarded(
  takeLeading,
  bank.GET_PLAID_LINK_TOKEN_REQUEST,
  function* loadLinkToken() {
    const packageName: [string?] = isAndroid ? [getBundleId()] : [];
    yield* put(
      request(
        api.doGetPlaidLinkToken,
        [bank.GET_PLAID_LINK_TOKEN_SUCCESS, bank.GET_PLAID_LINK_TOKEN_FAILURE],
        ...packageName,
      ),
    );
  },
);

export const watchExchange = guarded(
  takeLeading,
  bank.GET_BANK_ACCOUNTS_REQUEST,
  function* exchangePublicToken({ publicToken }: ReturnType<typeof bank.getBankAccounts>) {
    yield* put(
      request(
        api.doGetBankAccounts,
        [bank.GET_BANK_ACCOUNTS_SUCCESS, bank.GET_BANK_ACCOUNTS_FAILURE],
        publicToken,
      ),
    );
  },
);

export const watchSavedAccounts = guarded(
  takeLeading,
  bank.GET_BANK_ACCOUNTS_SAVED_REQUEST,
  function* loadSavedAccounts() {
    yield* put(
      request(api.doGetBankAccountsSaved, [
        bank.GET_BANK_ACCOUNTS_SAVED_SUCCESS,
        bank.GET_BANK_ACCOUNTS_SAVED_FAILURE,
      ]),
    );
  },
);
