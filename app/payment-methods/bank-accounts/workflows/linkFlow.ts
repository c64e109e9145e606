/*
 * Leads a consumer through linking a bank account: fetching a token, exchanging the linking
 * window's success for the bank's accounts, and saving the chosen one. Each step is started by an
 * action, and what one step stores, such as the bank's accounts, is read by a later one. Steps
 * that wait for the service note their place with `fromHere` beforehand and move from that place
 * afterwards, once the app is uncovered. The watchers take one action at a time and drop repeats
 * while a step is running.
 */
import { put, type SagaGenerator, select, takeLeading } from 'typed-redux-saga';
import { fromHere, type Here } from '../../../base/navigation/fromHere';
import { moveNow } from '../../../base/navigation/moveNow';
import { plain } from '../../../base/navigation/navigationActions';
import { REPLACE } from '../../../base/navigation/records';
import { ask } from '../../../base/workflows/ask';
import { guarded } from '../../../base/workflows/guarded';
import { untilSignOut } from '../../../base/workflows/untilSignOut';
import { t } from '../../../i18n/translator';
import { ProductAnalytics } from '../../../services/analytics/ProductAnalytics';
import { doSaveBankAccount } from '../../../services/api/paymentMethods';
import { waitForUncovering } from '../../../services/device/workflows/privacyCover';
import type { ApiError } from '../../../services/request/ApiError';
import { request } from '../../../services/requestActions';
import { errand } from '../../../services/workflows/errand';
import { showOutcome } from '../../../ui/toast/store/actions';
import * as bank from '../store/actions';
import type { BankAccount } from '../store/records';
import { getBankAccountSelectAccounts } from '../store/selectors';
import { toldOfAccount } from '../toldOfAccount';

const GENERIC_ERROR = 'bankAccountErrorAccountSelectGeneric';
const NO_ACCOUNTS = 'bankAccountErrorAccountSelectNoAccounts';
const SUCCESS = 'bankAccountSuccessAccountSelect';
/**
 * In answer to an exchange this means that the bank has no account to offer, which gets its own
 * screen; other errors get the generic one.
 */
const PRECONDITION_FAILED = 412;

/**
 * A function and not a constant, so the text is looked up when it is needed and not when the
 * module loads.
 */
const genericError = () => t('bankAccount.error.accountSelect.generic.subheader');
const noAccounts = () => t('bankAccount.error.accountSelect.noAccounts.subheader');

function* startLinking() {
  moveNow(plain('addBankAccount'));
  // Taken after the move and before the wait, so that it stands for the add screen. Taken after
  // the answer, it would stand for wherever the consumer had gone meanwhile.
  const here = fromHere();
  const { error } = yield* ask(bank.getPlaidLinkToken(), [
    bank.GET_PLAID_LINK_TOKEN_SUCCESS,
    bank.GET_PLAID_LINK_TOKEN_FAILURE,
  ]);
  // On success there is nowhere to move: the reducer has stored the token that opens the linking
  // window.
  if (!error) return;
  yield* waitForUncovering();
  const isTold = here.move({ type: REPLACE, routeName: 'bankAccountErrorAddBank' });
  if (!isTold) yield* giveUp(here, t('bankAccount.error.addBank.subheader'));
}

function* offerAccounts({ success }: ReturnType<typeof bank.handlePlaidSuccess>) {
  yield* waitForUncovering();
  // Without a public token there is nothing to exchange for accounts, so no request is made.
  if (!success.publicToken) return moveNow(plain(GENERIC_ERROR));
  // The event below stands for the view, once the accounts are known.
  moveNow(plain('selectBankAccount', { bypassEventLog: true }));
  const here = fromHere();
  const { type, error } = yield* ask(bank.getBankAccounts(success.publicToken), [
    bank.GET_BANK_ACCOUNTS_SUCCESS,
    bank.GET_BANK_ACCOUNTS_FAILURE,
  ]);
  if (type === bank.GET_BANK_ACCOUNTS_SUCCESS) {
    const accounts = yield* select(getBankAccountSelectAccounts);
    ProductAnalytics.logEventWithProps('Viewed Select Bank Account', {
      accounts: accounts?.map(toldOfAccount),
    });
  } else if (error) {
    yield* waitForUncovering();
    // Decides both the screen and, should that screen not be reached, the toast that replaces it,
    // so the two tell the same thing.
    const hasNone = (error as ApiError).error === PRECONDITION_FAILED;
    const isTold = here.leadOn(hasNone ? NO_ACCOUNTS : GENERIC_ERROR);
    if (!isTold) yield* giveUp(here, hasNone ? noAccounts() : genericError());
  }
}

/** Whoever has gone elsewhere comes back to no screen that can't go on. */
function* giveUp(here: Here, text: string): SagaGenerator<void> {
  here.goBack();
  yield* put(showOutcome(text, 'FAILURE'));
}

function* endLinking({ exit }: ReturnType<typeof bank.handlePlaidExit>) {
  // Logged for every exit, while only one with an error code goes on to move to another screen.
  ProductAnalytics.logEventWithProps('Triggered Exit In Plaid Link Flow', { error: { exit } });
  if (!exit.error?.code) return;
  yield* waitForUncovering();
  moveNow(plain(GENERIC_ERROR));
}

/**
 * Saves the account and sees the consumer to the outcome. The request sends only the fingerprint,
 * the linked accounts are read by an action of their own, and `isAmongLinked` judges from the
 * store whether the link exists.
 */
function* linkAccount({ account }: ReturnType<typeof bank.saveBankAccount>) {
  const { outcome, here } = yield* errand(
    request(
      doSaveBankAccount,
      [bank.SAVE_BANK_ACCOUNT_SUCCESS, bank.SAVE_BANK_ACCOUNT_FAILURE],
      account.fingerprint,
    ),
    {
      readAnew: bank.getBankAccountsSavedAction,
      failure: genericError,
      isMade: (state) => isAmongLinked(state, account),
      // Signing in at a bank may lead through its own app, so ours may be covered just now.
      *onceMade(here) {
        yield* waitForUncovering();
        if (!here.leadOn(SUCCESS)) here.goBack();
      },
    },
  );
  yield* waitForUncovering();
  if (outcome === 'refused' || outcome === 'unsent') here.leadOn(GENERIC_ERROR);
  // Comes last because `isLinking` has been true since the request. Put before the move, it would
  // end the linking state while the consumer is still on the screen being left.
  yield* put(bank.linkingEnded());
}

/** The list names accounts only as a consumer knows them: one that was linked before may end in the same digits. */
function isAmongLinked({ bankAccount }: StoreState, { numberMask }: BankAccount) {
  const { accountSaved, accountSelect } = bankAccount;
  // Digits alone could match an account at another bank, so the bank's name must match as well. A
  // list that hasn't loaded counts as empty, and the account then as not linked.
  const linked = (accountSaved.accounts ?? []).filter(
    (each) => each.numberMask === numberMask && each.issuingBank === accountSelect.bank?.name,
  );
  // These flags date from the exchange, before this account was saved, so they count only the
  // earlier links.
  const linkedBefore = (accountSelect.accounts ?? []).filter(
    (each) => each.numberMask === numberMask && each.linkedThisConsumer,
  );
  // If an account ending in 1234 was linked before and another ending in 1234 is now saved, the
  // list holds one at first, and 1 > 1 is false; once it holds both, 2 > 1 is true. With digits
  // not linked before, 1 > 0 is enough.
  return linked.length > linkedBefore.length;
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
/**
 * A second press while an account is being saved starts no second request.
 */
export const watchLinkAccount = guarded(
  takeLeading,
  bank.SAVE_BANK_ACCOUNT_REQUEST,
  untilSignOut(linkAccount),
);
