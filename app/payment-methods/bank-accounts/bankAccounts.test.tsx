/*
 * Drives the linking of bank accounts through the running app, with a service whose replies can be
 * failed, delayed or held. Most tests sign in a US consumer with openList, go through the bank's
 * window with signInAt and then check the route, the held state or the requests sent. Others call
 * the reducer or the event log directly, or draw only the payment screens. Because replies arrive
 * asynchronously, a test has to wait for an action, a state or a request before it checks what
 * must not have happened.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { type BankId, publicTokenOf } from '../../../server/bank-accounts/bankNames';
import { appUnderTest, arrivalAt, pass, route, tracked, until } from '../../../tests/appUnderTest';
import { drawApp } from '../../../tests/drawApp';
import { goTo } from '../../../tests/goTo';
import { isOpen } from '../../base/navigation/isOpen';
import { NavigationService } from '../../base/navigation/NavigationService';
import { phonePart } from '../../platform/phonePart';
import { setFlags } from '../../services/flags/store/actions';
import { screens } from '../screens';
import { LIST_CARDS_SUCCESS, listCards } from '../store/actions';
import {
  navigateToBankAccount,
  navigateToPaymentMethod,
} from '../store/paymentMethodNavigationActions';
import { bankAccountEventLog } from './screens/bankAccountEventLog';
import * as bank from './store/actions';
import type { BankAccount } from './store/records';
import { bankAccountReducer } from './store/reducer';
import * as held from './store/selectors';

const app = appUnderTest();
const state = () => app.store.getState();
const LINK_TOKEN = 'POST consumers/bank-accounts/create-link-token';

/**
 * Leaves the app on the chosen list with cards loaded and eligibility asked for. The flag has to
 * be set before eligibility is requested, because with the flag off no request goes out.
 */
async function openList({ email = 'us@example.com', list = 'paymentList', isOn = true } = {}) {
  await app.startIn('US');
  await app.logIn(email);
  app.store.dispatch(setFlags({ 'ach-eligibility-enabled': { enabled: isOn } }));
  goTo(list);
  app.store.dispatch(listCards());
  await app.store.seen(LIST_CARDS_SUCCESS);
  app.store.dispatch(bank.getBankAccountEligibility());
  // With the flag off there is no success action to come, so waiting for it would never end.
  if (isOn) await app.store.seen(bank.GET_BANK_ACCOUNT_ELIGIBILITY_SUCCESS);
}

/**
 * Stands in for the consumer's sign-in at the bank. The public token is made from the link token
 * in the store, so the link token must have arrived first. It returns once the success is
 * dispatched, not when the exchange is done, so callers wait for that themselves.
 */
async function signInAt(id: BankId) {
  app.store.dispatch(navigateToBankAccount());
  await app.store.seen(bank.GET_PLAID_LINK_TOKEN_SUCCESS);
  const publicToken = publicTokenOf(id, state().bankAccount.token ?? '');
  app.store.dispatch(bank.handlePlaidSuccess({ publicToken }));
}

test.each([
  [{}, 'selectPaymentMethodBottomSheet'],
  [{ list: 'paymentMethods' }, 'selectPaymentMethodBottomSheet'],
  [{ isOn: false }, 'addCard'],
  [{ email: 'new.us@example.com' }, 'addCard'],
  [{ list: 'preApprovalPaymentList' }, 'addCardInPreApprovals'],
])('adding from %j leads to %s', async (options, destination) => {
  await openList(options);
  app.store.dispatch(navigateToPaymentMethod());
  expect(route()).toBe(destination);
  // Opening the list asks once about eligibility and choosing where to go adds no request. With
  // the flag off nothing is asked at all.
  const asked = await app.asked('GET consumers/bank-accounts/eligible');
  expect(asked).toHaveLength('isOn' in options ? 0 : 1);
});

test('who is not eligible is told so, but not after a failed request', async () => {
  await openList({ email: 'hardship.us@example.com' });
  app.store.dispatch(navigateToBankAccount());
  expect(route()).toBe('bankAccountErrorEligibility');
  // The same consumer now has a failed reading behind them. The error takes precedence over the
  // missing eligibility, so another screen opens.
  await app.service.failNext('GET consumers/bank-accounts', 500);
  app.store.dispatch(bank.getBankAccountsSavedAction());
  await app.store.seen(bank.GET_BANK_ACCOUNTS_SAVED_FAILURE);
  app.store.dispatch(navigateToBankAccount());
  expect(route()).toBe('bankAccountErrorAddBank');
});

test('while the service has not said who may add an account, nobody is told that they can’t', async () => {
  await openList();
  const eligible = 'GET consumers/bank-accounts/eligible';
  // Puts a refusal in the store first. The test then shows that this old answer isn't used while a
  // newer one is awaited.
  await app.service.replyNext(eligible, { status: 200, body: { eligible: false } });
  app.store.dispatch(bank.getBankAccountEligibility());
  await until(() => expect(held.getBankAccountEligibility(state())).toBe(false));
  await app.service.hold(eligible);
  app.store.dispatch(bank.getBankAccountEligibility());
  app.store.dispatch(navigateToBankAccount());
  // Three requests: one from openList, one answered with the refusal and the one now held.
  await until(async () => expect(await app.asked(eligible)).toHaveLength(3));
  // The consumer stays on the list until the held answer is released, and only then reaches the
  // linking screen.
  expect(route()).toBe('paymentList');
  await app.service.release();
  await arrivalAt('addBankAccount');
});

test.each([
  [false, 'bankAccountErrorAddBank'],
  [true, 'paymentList'],
])('a failed link token, the screen left %s: %s', async (hasLeft, destination) => {
  await openList();
  await app.service.failNext(LINK_TOKEN, 500);
  app.store.dispatch(navigateToBankAccount());
  app.store.dispatch(bank.handlePlaidStart());
  // Going back before the failure arrives means that no error screen may open over the list.
  if (hasLeft) NavigationService.goBack();
  await app.store.seen(bank.GET_PLAID_LINK_TOKEN_FAILURE);
  expect(route()).toBe(destination);
  // The linking screen must be gone from the navigation state too, not merely covered by the error
  // screen. Otherwise going back from the error would return to it.
  expect(isOpen('addBankAccount')).toBe(false);
  expect(await app.asked(LINK_TOKEN)).toHaveLength(1);
});

// Only an exit with a non-empty error code counts as a failure. Without an error, or with an empty
// code, the consumer simply closed the window and stays put.
test.each([
  [{}, 'paymentList'],
  [{ error: { code: '' } }, 'paymentList'],
  [{ error: { code: 'DOWN' } }, 'bankAccountErrorAccountSelectGeneric'],
])('the window’s exit %j leaves the consumer on %s', async (exit, destination) => {
  await openList();
  app.store.dispatch(bank.handlePlaidExit(exit));
  expect(route()).toBe(destination);
});

test('an exchange that fails otherwise than by 412 ends on the generic screen', async () => {
  await openList();
  await app.service.failNext('POST consumers/bank-accounts/add-public-token', 400);
  await signInAt('harbourlight');
  await arrivalAt('bankAccountErrorAccountSelectGeneric');
  // The failed exchange also clears eligibility and accounts, so nothing from before the failure
  // is offered again.
  expect(held.getBankAccountEligibility(state())).toBeUndefined();
  expect(held.getBankAccountSelectValidAccounts(state())).toBeUndefined();
});

test('a double press links once, and the service lists the account', async () => {
  await openList();
  await signInAt('fernhollow');
  await app.store.seen(bank.GET_BANK_ACCOUNTS_SUCCESS);
  expect(tracked()).toContain('Viewed Select Bank Account');
  // The defaults keep the destructuring from throwing when no accounts are held; the next check
  // then fails with a readable message.
  const [{ fingerprint = '' } = {}] = held.getBankAccountSelectAccounts(state()) ?? [];
  expect(fingerprint).toBeTruthy();
  // The fingerprint is what links an account, so it must not appear anywhere in the reported
  // events.
  expect(JSON.stringify(phonePart('reports').events.get())).not.toContain(fingerprint);
  for (const account of held.getBankAccountSelectValidAccounts(state()) ?? []) {
    // Dispatched twice with nothing awaited in between, as a quick double press would do. The
    // second must be dropped while the first is under way.
    app.store.dispatch(bank.saveBankAccount(account));
    app.store.dispatch(bank.saveBankAccount(account));
  }
  await arrivalAt('bankAccountSuccessAccountSelect');
  expect(await app.asked('POST consumers/bank-accounts/link-account')).toHaveLength(1);
  app.store.dispatch(bank.getBankAccountsSavedAction());
  // toMatchObject also compares the length of an array, so exactly these two accounts are
  // expected: one saved before and the new one.
  await until(() =>
    expect(held.getBankAccountsSaved(state())).toMatchObject([
      { id: 'bank-account-6789' },
      { issuingBank: 'Fernhollow Credit', numberMask: '4410' },
    ]),
  );
});

/**
 * Submits the first account in the order the screen uses. The accounts must have been loaded,
 * because the cast would hide an undefined one.
 */
const chooseAccount = () =>
  app.store.dispatch(
    bank.saveBankAccount(held.getBankAccountSelectValidAccountsSorted(state())?.[0] as BankAccount),
  );

test.each([
  ['exchanged', 'POST consumers/bank-accounts/add-public-token', 500],
  ['exchanged', 'POST consumers/bank-accounts/add-public-token', 412],
  ['linked', 'POST consumers/bank-accounts/link-account', 500],
  ['linked', 'POST consumers/bank-accounts/link-account', undefined],
] as const)(
  'who goes to another tab while it is %s stays there (%s: %s)',
  async (step, call, status) => {
    await openList();
    // Linking needs the accounts loaded before the slow reply is set up. For the exchange,
    // signInAt itself sends the request under test, so it has to come after.
    if (step === 'linked') {
      await signInAt('fernhollow');
      await app.store.seen(bank.GET_BANK_ACCOUNTS_SUCCESS);
    }
    // The delay keeps the reply back until release, leaving time to change tabs. In the last row
    // status and body are both undefined, and the call ends in success.
    await app.service.replyNext(call, { delay: 60_000, status, body: status && {} });
    if (step === 'linked') chooseAccount();
    else await signInAt('fernhollow');
    // The request must be on its way before the consumer leaves, or the test would not cover an
    // answer that arrives late.
    await until(async () => expect(await app.asked(call)).toHaveLength(1));
    NavigationService.navigate('orders');
    await app.service.release();
    // Waits until the outcome has been handled. Checking the route earlier would pass even if the
    // late answer then pulled the consumer away.
    await until(() =>
      expect(state().loading[step === 'linked' ? 'SAVE_BANK_ACCOUNT' : 'GET_BANK_ACCOUNTS']).toBe(
        status ? 'FAILURE' : 'SUCCESS',
      ),
    );
    expect(route()).toBe('ordersManagement');
  },
);

test.each([
  ['the first reading', 200],
  ['a later one', 503],
])('an account whose link got no answer counts as linked once %s shows it', async (_, status) => {
  await openList();
  await signInAt('fernhollow');
  await app.store.seen(bank.GET_BANK_ACCOUNTS_SUCCESS);
  // In the second row the first look at the saved accounts fails, so success has to come from a
  // later one.
  if (status !== 200) await app.service.failNext('GET consumers/bank-accounts', status);
  // This hold is never released, so the success screen can only come from reading the saved
  // accounts.
  await app.service.hold('POST consumers/bank-accounts/link-account');
  chooseAccount();
  await until(async () =>
    expect(await app.asked('POST consumers/bank-accounts/link-account')).toHaveLength(1),
  );
  await until(async () => {
    await pass(1);
    expect(route()).toBe('bankAccountSuccessAccountSelect');
  });
});

test('one that was not linked is not taken for another with the same last digits', async () => {
  await openList();
  await signInAt('fernhollow');
  await app.store.seen(bank.GET_BANK_ACCOUNTS_SUCCESS);
  const { bank: issuer, accounts } = state().bankAccount.accountSelect;
  const [account] = accounts ?? [];
  // The twin shares name and last digits with the chosen account, differs in fingerprint and is
  // already linked to this consumer.
  const twin = { ...account, fingerprint: 'twin', linkedThisConsumer: true };
  app.store.dispatch({
    type: bank.GET_BANK_ACCOUNTS_SUCCESS,
    data: { bank: issuer, accounts: [account, twin] },
  });
  // The service lists one account with these digits, which may just as well be the twin. Bank and
  // digits alone therefore don't prove that the chosen account was linked.
  const linked = [{ id: '1', issuingBank: issuer?.name, numberMask: account?.numberMask }];
  await app.service.replyNext('GET consumers/bank-accounts', {
    status: 200,
    body: { accounts: linked },
  });
  await app.service.failNext('POST consumers/bank-accounts/link-account', 503);
  chooseAccount();
  // The outcome stays unclear, so the consumer gets an informative toast and remains on the
  // selection screen.
  await until(() => expect(app.store.toasts()).toMatchObject([{ toastStatus: 'INFO' }]));
  expect(route()).toBe('selectBankAccount');
});

// The service's error code becomes the key, and an empty or absent code becomes generic_error. A
// message is kept only when there is one.
test.each([
  [{ json: { errorCode: 'timeout_error' } }, { key: 'timeout_error' }],
  [{ json: { errorCode: '', message: 'No' } }, { key: 'generic_error', message: 'No' }],
  [{}, { key: 'generic_error' }],
  [undefined, null],
])('the failure %j is kept as %j', (error, expected) => {
  const eligible = bankAccountReducer(undefined, {
    type: bank.GET_BANK_ACCOUNT_ELIGIBILITY_SUCCESS,
    data: { eligible: true },
  });
  const after = bankAccountReducer(eligible, { type: bank.GET_BANK_ACCOUNTS_FAILURE, error });
  expect(after.error).toEqual(expected);
  // A failure with an error also drops the eligibility held so far; one without leaves it as it
  // was.
  expect(after.eligibility).toEqual(error ? null : { eligible: true });
});

test('what events tell of a chosen account can’t link it', () => {
  const { dispatch } = drawApp(screens);
  const account = {
    fingerprint: 'key-to-it',
    name: 'Everyday',
    numberMask: '4410',
    validAccount: true,
  };
  act(() => goTo('selectBankAccount'));
  // The accounts are put straight into the store, so the screen can be pressed without a service.
  dispatch({ type: bank.GET_BANK_ACCOUNTS_SUCCESS, data: { accounts: [account] } });
  fireEvent.click(screen.getByText(/Everyday/));
  const told = JSON.stringify(phonePart('reports').events.get());
  // The first check proves that the choice was reported at all; without it, the second would pass
  // on an empty log.
  expect(told).toContain('Everyday');
  expect(told).not.toContain('key-to-it');
});

test('of the window’s events only the known ones are told', async () => {
  await app.startIn('US');
  // Starting the app may report events of its own, so only those added from here on are compared.
  const before = tracked().length;
  // TRANSITION_VIEW has no entry in PLAID_EVENT_MAPPINGS and must leave no trace between the other
  // two.
  for (const event of ['OPEN', 'TRANSITION_VIEW', 'FAIL_OAUTH']) bankAccountEventLog({ event });
  expect(tracked().slice(before)).toEqual(['Viewed Plaid Link', 'User fails 0Auth flow']);
});
