/*
 * Runs the Apple Pay flows in a whole app against a simulated phone sheet, wallet and service.
 * Most tests sign in through a shared start, request a token, let the sheet end in some way, and
 * then read the recorded actions, the store slice and the trace counters. The wording of the sheet
 * is tested directly, without the app. The sheet and wallet are shared between tests, so their
 * state is put back before every test.
 */
import dayjs from 'dayjs';
import { beforeEach, expect, test } from 'vitest';
import { walletCards } from '../../../server/apple-pay/walletCards';
import { appUnderTest, arrivalAt, pass, route, tracked, until } from '../../../tests/appUnderTest';
import { NavigationService } from '../../base/navigation/NavigationService';
import { SIGN_OUT_SUCCESS } from '../../login/store/actions';
import { phonePart } from '../../platform/phonePart';
import { setFlags } from '../../services/flags/store/actions';
import { ApplePayNative } from './ApplePayNative';
import * as actions from './store/actions';
import type { ApplePayPurpose } from './store/records';
import { sheetDetailsOf } from './workflows/sheetDetailsOf';

const app = appUnderTest();
const sheet = phonePart('applePay');
const wallet = phonePart('wallet');
const slice = () => app.store.getState().applePay;
const EXCHANGE = 'POST payment-sources';

beforeEach(async () => {
  // Listeners live in a module-level map and would otherwise outlast the test that opened the
  // sheet.
  await ApplePayNative.unsubscribe();
  sheet.shown.set(null);
  sheet.fault.set('none');
  sheet.isSupported.set(true);
  wallet.cards.set([walletCards.debit]);
});

async function start(isOn = true) {
  await app.startIn('AU');
  await app.logIn();
  // Waits for the routing that sign-in brings. If it came later, it could refill the store after a
  // test has emptied it on purpose.
  await until(() => expect(slice().paymentRoutingConfig).not.toBeNull());
  const flag = { enabled: isOn };
  app.store.dispatch(setFlags({ 'apple-pay-servicing': flag, 'apple-pay-standard': flag }));
  // The flags must be set before this, because availability depends on them. The update sets
  // isFetching at once, so waiting for false means waiting for its answer.
  app.store.dispatch(actions.updateApplePayAvailability());
  await until(() => expect(slice().isFetching).toBe(false));
}

const request = (purpose: object = {}) =>
  app.store.dispatch({ type: actions.GET_APPLE_PAY_TOKEN_REQUEST, paymentId: '77', ...purpose });

async function openSheet() {
  request();
  await until(() => expect(sheet.shown.get()).not.toBeNull());
}

const failures = () =>
  app.store.actions.filter(({ type }) => type === actions.GET_APPLE_PAY_TOKEN_FAILURE);
/**
 * Takes the latest trace of that name, as one run may leave several. An empty object means that it
 * counted no failure.
 */
const counters = () =>
  phonePart('reports')
    .traces.get()
    .findLast(({ name }) => name === 'metric_get_apple_pay_token')?.counters;

const due = (dueDate: string | null) => ({
  dueDate: dueDate ? dayjs(dueDate) : null,
  originalAmount: { amount: 25, currency: 'USD' },
});
const change = (...paymentSchedules: ReturnType<typeof due>[]): ApplePayPurpose => ({
  paymentType: 'ORDER_PAYMENT_CHANGE',
  paymentSchedules,
});
/**
 * Three unpaid instalments of 25 USD: the sheet should read '3x PAYMENTS OF' with 25 USD as its
 * amount, not 75, and name 7 March as the next date.
 */
const three = change(due('2025-03-07'), due('2025-03-21'), due('2025-04-04'));

// The third case has both an amount of 9 and 25 owed: what is owed wins, and without a currency
// the country's GBP is used. The two cases with the same three dates differ only in the order of
// day and month, and a null date drops the note on the next payment.
test.each<[ApplePayPurpose, 'GB' | 'US', string, string, string]>([
  [{}, 'GB', 'AUTHORISATION FOR 4 PAYMENTS.', 'TOLVENAR', '0.00 GBP'],
  [
    { paymentType: 'ORDER', paymentSchedules: { amount: 12.5, currency: 'NZD' } },
    'GB',
    'PAY TOLVENAR',
    'TOLVENAR',
    '12.5 NZD',
  ],
  [
    { paymentType: 'ORDER', paymentSchedules: { amount: 9, summary: { owed: { amount: 25 } } } },
    'GB',
    'PAY TOLVENAR',
    'TOLVENAR',
    '25 GBP',
  ],
  [three, 'GB', '3x PAYMENTS OF', 'TOLVENAR (NEXT PAYMENT ON 07/03/25)', '25 USD'],
  [three, 'US', '3x PAYMENTS OF', 'TOLVENAR (NEXT PAYMENT ON 03/07/25)', '25 USD'],
  [change(due(null)), 'US', '1x PAYMENTS OF', 'TOLVENAR', '25 USD'],
])('sheet %#: its line and its total', (purpose, country, line, total, money) => {
  const [value, currency] = money.split(' ');
  const amount = { value, currency };
  expect(sheetDetailsOf(purpose, country)).toEqual({
    id: 'tolvenar',
    displayItems: [{ label: line, amount }],
    total: { label: total, amount },
  });
});

// The flag and the phone's support are both needed before the card matters; a missing card alone
// still leaves Apple Pay possible.
test.each([
  [true, true, true, 'available'],
  [true, true, false, 'availableNoUsablePaymentMethod'],
  [true, false, true, 'notAvailable'],
  [false, true, true, 'notAvailable'],
])('flag %s, supported %s, a card %s: %s', async (isOn, isSupported, hasCard, expected) => {
  sheet.isSupported.set(isSupported);
  if (!hasCard) wallet.cards.set([]);
  await start(isOn);
  expect(slice().applePayAvailability).toBe(expected);
});

test('an approved sheet becomes a payment source; a missing routing is asked for first', async () => {
  await start();
  // A success without data makes the reducer store null, so the flow has to ask for the routing
  // again.
  app.store.dispatch({ type: actions.GET_APPLE_PAY_PAYMENT_ROUTING_SUCCESS, data: {} });
  await openSheet();
  sheet.pay({ billing_address: undefined });
  const { paymentSourceId } = await app.store.seen(actions.GET_APPLE_PAY_TOKEN_SUCCESS);
  expect(paymentSourceId).toMatch(/^source-/);
  const [exchange] = await app.asked(EXCHANGE);
  expect(exchange?.body).toMatchObject({
    user_id: app.consumer.id,
    transaction_reference: { id: '77' },
    source: { payment_network: 'VISA' },
  });
  // A successful run leaves the trace without a failure count.
  expect(counters()).toEqual({});
});

test('closing the sheet is no failure to count, and its listeners go', async () => {
  await start();
  await openSheet();
  sheet.close();
  // A failure sent after the close must find no listener, or a second token failure would be
  // recorded below.
  sheet.outcomes.send({ event: 'applePayOnPaymentFailure' });
  expect(failures()).toMatchObject([{ userCancelled: true }]);
  expect(app.count(actions.GET_APPLE_PAY_PAYMENT_TOKEN_FAILURE)).toBe(1);
  expect(counters()).toEqual({});
  expect(tracked().join()).not.toContain('apple_pay_');
});

const approve = async (payment?: Parameters<typeof sheet.pay>[0]) => {
  await openSheet();
  sheet.pay(payment);
};
/**
 * Returns a function so that the fault is set only after the app has started. It requests without
 * waiting for the sheet, which in these cases never appears.
 */
const breakAt = (fault: 'preparing' | 'opening') => () => {
  sheet.fault.set(fault);
  request();
};

// The last column lists the expected failures in order, without their common prefix. The broken
// token gives two, since the flow reports the parse error and then the lack of a token.
test.each<[string, () => unknown, string[]]>([
  ['a failed sheet', () => openSheet().then(sheet.fail), ['payment_sheet_failure']],
  ['a sheet that can’t be prepared', breakAt('preparing'), ['payment_sheet_failure']],
  ['a sheet that can’t open', breakAt('opening'), ['payment_sheet_failure']],
  ['a change without instalments', () => request(change()), ['payment_sheet_failure']],
  [
    'a token that is no JSON',
    () => approve({ apple_pay_token: '{' }),
    ['token_json_parse_error', 'token_json_null'],
  ],
  [
    'no routing',
    async () => {
      // Emptying the stored routing forces a lookup, and the next line makes that lookup fail.
      // With the routing still stored, the service would not be asked.
      app.store.dispatch({ type: actions.GET_APPLE_PAY_PAYMENT_ROUTING_SUCCESS, data: {} });
      await app.service.failNext('GET consumers/payment-routing', 500);
      await approve();
    },
    ['payment_routing_failure'],
  ],
  [
    'an exchange without a source',
    () => app.service.replyNext(EXCHANGE, { status: 200, body: {} }).then(() => approve()),
    ['exchange_token_failure'],
  ],
])('%s ends the flow with a counted failure', async (_, provoke, metrics) => {
  await start();
  await provoke();
  const expected = metrics.map((name) => ({ metric: `apple_pay_${name}`, userCancelled: false }));
  await until(() => expect(failures()).toMatchObject(expected));
  // The counter rises once for each reported failure, so the broken token gives 2 and the other
  // cases give 1.
  expect(counters()).toEqual({ apple_pay_token_failure: metrics.length });
  expect(app.count(actions.GET_APPLE_PAY_TOKEN_SUCCESS)).toBe(0);
  expect(sheet.shown.get()).toBeNull();
});

test('a prepaid card behind Apple Pay is refused with its type', async () => {
  wallet.cards.set([walletCards.prepaid]);
  await start();
  await approve();
  const { error } = await app.store.seen(actions.GET_APPLE_PAY_TOKEN_FAILURE);
  // The refusal comes from the service during the exchange, and its card type has to survive the
  // nesting for a reader of the failure action.
  expect(error).toMatchObject({ error: { json: { data: { card_type: 'PREPAID' } } } });
});

test('a sheet that is approved after a sign-out exchanges nothing', async () => {
  await start();
  await openSheet();
  app.store.dispatch({ type: SIGN_OUT_SUCCESS });
  // The simulated sheet can still be approved after the sign-out, but the flow that waited for it
  // has ended, so no exchange may follow.
  sheet.pay();
  expect(app.count(actions.EXCHANGE_APPLE_PAY_TOKEN_FOR_PAYMENT_TOKEN_REQUEST)).toBe(0);
});

test('only a saved preference goes back, and the next start knows it', async () => {
  await start();
  NavigationService.navigate('paymentList');
  // The first attempt fails and must leave the user on the payment list; only the second, which is
  // saved, leads to the profile.
  await app.service.failNext('POST consumers/applepay/preferred', 500);
  app.store.dispatch(actions.changePreferredPaymentMethodAsApplePay(true));
  await app.store.seen(actions.CHANGE_PREFERRED_PAYMENT_METHOD_TO_APPLE_PAY_FAILURE);
  expect(route()).toBe('paymentList');
  app.store.dispatch(actions.changePreferredPaymentMethodAsApplePay(true));
  await arrivalAt('profile');
  // Starting again shows that the preference is read back and was not merely left in the store by
  // the change.
  app.start();
  await until(() => expect(app.store.getState().cards.preferredPaymentMethod).toBe('APPLE_PAY'));
});

test('the tooltip shows for 15 seconds, once', async () => {
  await start();
  app.store.dispatch(actions.triggerShowApplePayTooltip());
  await app.store.seen(actions.SHOW_APPLE_PAY_TOOL_TIP);
  // Checks both sides of the 15 seconds: still shown after 14, gone after 16.
  await pass(14);
  expect(slice().showApplePayToolTip).toBe(true);
  await pass(2);
  expect(slice().showApplePayToolTip).toBe(false);
  // The second trigger finds the mark stored by the first, so the count stays at 1.
  app.store.dispatch(actions.triggerShowApplePayTooltip());
  await pass(2);
  expect(app.count(actions.SHOW_APPLE_PAY_TOOL_TIP)).toBe(1);
});
