import { takeLeading } from 'typed-redux-saga';
import { NavigationService } from '../../../base/navigation/NavigationService';
import { ask } from '../../../base/workflows/ask';
import { guarded } from '../../../base/workflows/guarded';
import { untilSignOut } from '../../../base/workflows/untilSignOut';
import { ProductAnalytics } from '../../../services/analytics/ProductAnalytics';
import { doSaveBankAccount } from '../../../services/api/paymentMethods';
import { waitForUncovering } from '../../../services/device/workflows/privacyCover';
import type { ApiError } from '../../../services/request/ApiError';
import { request } from '../../../services/requestActions';
import { answerTo } from '../../../services/workflows/answerTo';
import * as bank from '../store/actions';

const GENERIC_ERROR = 'bankAccountErrorAccountSelectGeneric';
const NO_ACCOUNTS = 'bankAccountErrorAccountSelectNoAccounts';
const SUCCESS = 'bankAccountSuccessAccountSelect';
const PRECONDITION_FAILED = 412;

function* startLinking() {
  NavigationService.navigate('addBankAccount');
  const { error } = yield* ask(bank.getPlaidLinkToken(), [
    bank.GET_PLAID_LINK_TOKEN_SUCCESS,
    bank.GET_PLAID_LINK_TOKEN_FAILURE,
  ]);
  if (!error) return;
  yield* waitForUncovering();
  NavigationService.navigateReplace({
    key: 'addBankAccount',
    routeName: 'bankAccountErrorAddBank',
  });
}

function* offerAccounts({ success }: ReturnType<typeof bank.handlePlaidSuccess>) {
  if (!success.publicToken) return yield* open(GENERIC_ERROR);
  yield* waitForUncovering();
  // The event below stands for the view, once the accounts are known.
  NavigationService.navigate('selectBankAccount', { bypassEventLog: true });
  const { type, data, error } = yield* ask(bank.getBankAccounts(success.publicToken), [
    bank.GET_BANK_ACCOUNTS_SUCCESS,
    bank.GET_BANK_ACCOUNTS_FAILURE,
  ]);
  if (type === bank.GET_BANK_ACCOUNTS_SUCCESS) {
    const { accounts } = (data ?? {}) as { accounts?: unknown };
    ProductAnalytics.logEventWithProps('Viewed Select Bank Account', { accounts });
  } else if (error) {
    yield* open((error as ApiError).error === PRECONDITION_FAILED ? NO_ACCOUNTS : GENERIC_ERROR);
  }
}

function* endLinking({ exit }: ReturnType<typeof bank.handlePlaidExit>) {
  ProductAnalytics.logEventWithProps('Triggered Exit In Plaid Link Flow', { error: { exit } });
  if (exit.error?.code) yield* open(GENERIC_ERROR);
}

function* linkAccount({ account }: ReturnType<typeof bank.saveBankAccount>) {
  const { isSuccess, error } = yield* answerTo(
    request(
      doSaveBankAccount,
      [bank.SAVE_BANK_ACCOUNT_SUCCESS, bank.SAVE_BANK_ACCOUNT_FAILURE],
      account.fingerprint,
    ),
  );
  if (isSuccess) yield* open(SUCCESS);
  else if (error) yield* open(GENERIC_ERROR);
}

/** Signing in at a bank may lead through its own app, so ours may be covered just now. */
function* open(route: typeof GENERIC_ERROR | typeof NO_ACCOUNTS | typeof SUCCESS) {
  yield* waitForUncovering();
  NavigationService.navigate(route);
}

export const watchLinkStart = guarded(
  takeLeading,
  bank.HANDLE_PLAID_START,
  untilSignOut(startLinking),
);
export const watchLinkSuccess = guarded(
  takeLeading,
  bank.HANDLE_PLAID_SUCCESS,
  untilSignOut(offerAccounts),
);
export const watchLinkExit = guarded(takeLeading, bank.HANDLE_PLAID_EXIT, untilSignOut(endLinking));
export const watchLinkAccount = guarded(
  takeLeading,
  bank.SAVE_BANK_ACCOUNT_REQUEST,
  untilSignOut(linkAccount),
);
