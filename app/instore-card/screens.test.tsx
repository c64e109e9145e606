/*
 * Tests the card's screens through a drawn app instead of one component at a time. A test puts
 * flags and earlier actions in place, goes to a route, then presses visible text or dispatches the
 * outcome of a request. It judges the result by the text on the screen, the current route or the
 * log of dispatched actions. The tests of the main screen share a helper that brings it to the
 * point where it can take a payment.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { connections } from '../../phone/parts/network';
import type { Phone } from '../../phone/phone';
import { drawApp } from '../../tests/drawApp';
import { goTo } from '../../tests/goTo';
import { moveNow } from '../base/navigation/moveNow';
import { NavigationService } from '../base/navigation/NavigationService';
import { resetToLaunch } from '../base/navigation/navigationActions';
import type { RouteParams } from '../base/navigation/records';
import * as instore from '../instore/store/actions';
import { ORDER_REFUND_ADVICE_SUCCESS } from '../orders/store/actions';
import { connectionStatusChange, updateDeviceContactless } from '../services/device/store/actions';
import { isOpenToLinks } from '../services/links/isOpenToLinks';
import { isPinSuccessPage } from '../services/links/serviceSites';
import { closeToast, openToast } from '../ui/toast/store/actions';
import { getPinPageUrl } from './pin/getPinPageUrl';
import { weakPinList } from './pin/weakPinList';
import { screens } from './screens';
import { maskMobileNumber } from './setup/maskMobileNumber';
import * as card from './store/actions';

// Hoisted code runs before the imports. The platform has to be chosen by then, because modules
// such as the add-to-wallet screen read it once, while they load.
vi.hoisted(() => (globalThis as { phone?: Phone }).phone?.device.chosen.set('android'));

type Given = { type: string } & Record<string, unknown>;

/**
 * The & in the token is there for the test of the PIN page's address, which expects it to come out
 * as a%26b.
 */
const hasCard = { type: card.GET_TOLVENAR_CARD_SUCCESS, data: { token: 'a&b', pinSet: true } };
const inWallet = card.updateTolvenarCardAddedToWallet(true);

/**
 * Flags and earlier actions go in before the navigation, so the screen mounts with them in the
 * store and its first effects see them. The sent helper filters the log when it is called, so a
 * test can count before and after a step.
 */
function open(routeName: string, before: Given[] = [], params?: RouteParams, flags: string[] = []) {
  const app = drawApp(screens);
  app.turnOn(Object.fromEntries(flags.map((flag) => [flag, {}])));
  for (const action of before) app.dispatch(action);
  act(() => void goTo(routeName, params));
  return { ...app, sent: (type: string) => app.actions.filter((action) => action.type === type) };
}
const press = (text: string | RegExp) => fireEvent.click(screen.getByText(text));
/**
 * Looked up afresh at each use, so a test never holds on to an input that a redraw has replaced.
 */
const cells = () => screen.getByLabelText<HTMLInputElement>('PIN code input');
const type = (value: string) => fireEvent.change(cells(), { target: { value } });

test('weak PINs wrap round at the ends of the row of keys only', () => {
  // The Set counts a repeated entry once, so 31 is the number of different PINs.
  expect(new Set(weakPinList).size).toBe(31);
  const isWeak = (pin: string) => weakPinList.includes(pin);
  // In the three weak PINs the 0 is the first or last digit of the run. In 8901 and 1098 the run
  // goes on past the 0, and these are not in the list.
  expect(['7890', '0987', '3210', '8901', '1098'].filter(isWeak)).toEqual(['7890', '0987', '3210']);
});

// Ten digits keep the first three and the last four: 0491570006 becomes 049, three stars, 0006.
// With seven digits those two pieces would be the whole number, and the result is undefined.
test.each([
  ['0491570006', '049***0006'],
  ['1234567', undefined],
])('the number %s is shown as %s', (number, shown) => {
  expect(maskMobileNumber(number)).toBe(shown);
});

// The host alone decides, in upper or lower case. A longer host name, the expected name in front
// of an @, and the expected address inside a query do not count as success.
test.each([
  ['https://WWW.tolvenar.example/any?page', true],
  ['https://pin.www.tolvenar.example/', false],
  ['https://www.tolvenar.example@issuer.example/', false],
  ['https://issuer.example/set_pin?success_url=https://www.tolvenar.example/', false],
])('a load of %s means that the PIN is set: %s', (url, isSet) => {
  expect(isPinSuccessPage(url)).toBe(isSet);
});

test('who was offline sees their card tab load once the phone is connected', () => {
  const app = open('tolvenarCardTryAgainError', [connectionStatusChange(connections.offline)]);
  screen.getByText('The Internet connection has been lost.');
  // The empty list shows that the screen did not try while offline, so the one request found after
  // the change to wifi was caused by that change.
  expect(app.sent(card.GET_TOLVENAR_CARD_REQUEST)).toEqual([]);
  app.dispatch(connectionStatusChange(connections.wifi));
  expect(app.sent(card.GET_TOLVENAR_CARD_REQUEST)).toHaveLength(1);
  expect(app.route().routeName).toBe('tolvenarCardLoading');
});

test('nobody is asked for a card while their list has not come', () => {
  const app = open('tolvenarCardInStore', [hasCard, inWallet]);
  // A list that failed to load is unknown, not empty. The prompt to link a payment method stays
  // away even with the summary flow completed, and comes only with a list that arrived with
  // nothing in it.
  for (const type of ['LIST_CARDS_FAILURE', 'GET_PREFERRED_CARD_FAILURE']) app.dispatch({ type });
  app.dispatch(instore.getPreApprovalSummaryFlowCompleted());
  const addsCard = () => screen.queryByText('Link a payment method');
  expect(addsCard()).toBeNull();
  app.dispatch({ type: 'LIST_CARDS_SUCCESS', data: [] });
  expect(addsCard()).not.toBeNull();
});

test('no value breaks out of the issuer’s address, and no link walks past the checks', () => {
  const app = open('walletTab', [hasCard]);
  // The split drops the start of the address and compares the path and query. An & left as it is
  // would end card_token early and begin another parameter.
  expect(getPinPageUrl(app.getState()).split('/card-issuer')[1]).toBe(
    '/set_pin?one_time_token=&user_token=&card_token=a%26b&application_id=local-au&success_url=https%3A%2F%2Fwww.tolvenar.example%2F&display_headers=false',
  );
  const routes = ['tolvenarCardAddToWallet', 'tolvenarCardUpgradeModal', 'purchaseDeclineWebView'];
  expect(routes.map(isOpenToLinks)).toEqual([false, false, true]);
});

test('a PIN is typed twice, never shown, and forgotten once it is handed over', () => {
  const app = open('tolvenarCardPinNativeContainer', [], {
    prevRouteName: 'tolvenarCardHowItWorks',
  });
  type('1234');
  screen.getByText('PIN is invalid');
  // The letter is dropped, which leaves 48 in the field, while no digit is drawn as text on the
  // screen.
  type('4a8');
  expect([cells().value, screen.queryByText('4')]).toEqual(['48', null]);
  type('4826');
  type('4827');
  screen.getByText('PIN does not match');
  type('4826');
  type('4826');
  // Matching an array checks its length too: 4826 was typed three times, yet one request went out.
  // Its routeName is the prevRouteName that the screen was opened with.
  expect(app.sent(card.TOLVENAR_CARD_PIN_SETUP_REQUEST)).toMatchObject([
    { pin: '4826', routeName: 'tolvenarCardHowItWorks' },
  ]);
  app.dispatch({ type: card.TOLVENAR_CARD_PIN_SETUP_SUCCESS });
  // Success empties the field and brings back the first prompt, so a later visit does not start
  // with the old digits.
  expect(cells().value).toBe('');
  screen.getByText('Choose a 4-digit PIN');
});

test('"re-sent" stands only while the last sending has succeeded', () => {
  const app = open('tolvenarCardSMSVerification', [{ type: card.ID_VERIFICATION_SUCCESS }]);
  const says = () => Boolean(screen.queryByText(/has been re-sent/));
  const afterResend = (outcome: string) => {
    press(/Resend/);
    app.dispatch({ type: outcome });
    return says();
  };
  // The entries are evaluated from left to right, so their order is the story: the first sending
  // does not count as a repeat, a successful repeat shows the line, and a failed one takes it away
  // again.
  expect([
    says(),
    afterResend(card.ID_VERIFICATION_SUCCESS),
    afterResend(card.ID_VERIFICATION_FAILURE),
  ]).toEqual([false, true, false]);
});

test('without a PIN step the wallet step creates the card', () => {
  // A 404 is what marks the card as not found. Together with the flag it makes the screen send the
  // creation by itself, without a press.
  const notFound = { type: card.GET_TOLVENAR_CARD_FAILURE, error: { error: 404 } };
  const app = open('tolvenarCardAddToWallet', [notFound], undefined, ['skip-card-pin-flow']);
  expect(app.sent(card.CREATE_TOLVENAR_CARD_REQUEST)).toMatchObject([{ cardPolicyAgree: true }]);
});

test.each([
  [false, false, /recent|Android \d/],
  [true, false, /restart/],
  [true, true, /^$/],
])('an Android phone that can pay: %s, with NFC on: %s', (canPay, isOn, line) => {
  open('tolvenarCardIncompatible', [
    updateDeviceContactless({
      isDeviceContactlessCompatible: canPay,
      isAndroidDeviceContactlessEnabled: isOn,
    }),
  ]);
  // The fallback to an empty string lets the last row pass when the element is absent as well as
  // when it has no text.
  expect(screen.queryByTestId('deviceInfoText')?.textContent ?? '').toMatch(line);
});

/**
 * Brings in the cards and the preferred card's outcome, then the summary, and ends the flow last,
 * so the screen has its data when loading stops. The summary is passed on as given, so a test
 * names just the fields it needs.
 */
function openMainScreen(summary: object) {
  const app = open('tolvenarCardInStore', [inWallet]);
  app.dispatch({ type: 'LIST_CARDS_SUCCESS', data: [{ token: 'visa', allowed: true }] });
  app.dispatch({ type: 'GET_PREFERRED_CARD_FAILURE' });
  app.dispatch({ type: instore.CREATE_PRE_APPROVAL_SUMMARY_SUCCESS, data: summary });
  app.dispatch(instore.getPreApprovalSummaryFlowCompleted());
  return app;
}

test('the main screen reads dates from a map, tells of its showing once, and takes one press', () => {
  // The keys are out of order and two values are no dates. Key 0 comes before key 1 in the result,
  // and the empty string and the number 7 are left out, which gives 05 Mar and 19 Mar.
  const paymentDates = { 1: '2031-03-19', 0: '2031-03-05', 2: '', 3: 7 };
  const summary = { id: 's1', amount: { amount: '1000' }, repaymentContract: { paymentDates } };
  const app = openMainScreen(summary);
  expect(screen.getByTestId('availableToSpend').textContent).toBe('$1000.00');
  expect(screen.getAllByText(/Mar$/).map((day) => day.textContent)).toEqual(['05 Mar', '19 Mar']);
  press('Pay in-store now with Google Pay');
  // No outcome has arrived since the first press, so this one must not start a second payment.
  press('Pay in-store now with Google Pay');
  expect(app.sent(instore.CREATE_PRE_APPROVAL_FLOW_REQUEST)).toHaveLength(1);
  expect(app.sent('LOG_TOLVENAR_CARD_EVENT')).toMatchObject([
    { eventName: 'Viewed Pre-approval', properties: { pre_approval_id: 's1' } },
  ]);
});

test('the pay button works again once the consumer has closed what told of a failure', () => {
  const app = openMainScreen({ id: 's1', amount: { amount: '1000' } });
  const isDisabled = () =>
    screen.getByRole('button', { name: /^Pay in-store/ }).getAttribute('aria-disabled');
  app.dispatch(openToast({ message: 'Sorry', pressToDismiss: true }));
  app.dispatch({ type: 'TOKENIZE_CARD_FAILURE', resultCode: 'unknown' });
  // The failure has already arrived here, but the toast is still open, and the button waits for it
  // to close. Afterwards the attribute is gone, which reads as null.
  expect(isDisabled()).toBe('true');
  app.dispatch(closeToast());
  expect(isDisabled()).toBeNull();
});

test.each([
  [instore.CANCEL_PRE_APPROVAL_FAILURE, 2],
  [instore.CREATE_PRE_APPROVAL_SUMMARY_FAILURE, 1],
])('after %s and its toast the amount is asked for %i times in all', (type, times) => {
  const app = openMainScreen({ id: 's1', amount: { amount: '1000' } });
  app.dispatch(openToast({ message: 'Sorry', pressToDismiss: true }));
  app.dispatch(instore.preApprovalSummaryExpired());
  app.dispatch(instore.getPreApprovalSummaryFlowCompleted());
  app.dispatch({ type, error: { error: 503 } });
  const asked = app.sent(instore.INITIATE_GET_PRE_APPROVAL_SUMMARY_FLOW).length;
  app.dispatch(closeToast());
  // The count taken before the toast closes stands for one request. A result of 2 therefore means
  // that closing the toast asked once more, and 1 means that it did not.
  expect(app.sent(instore.INITIATE_GET_PRE_APPROVAL_SUMMARY_FLOW).length - asked + 1).toBe(times);
});

test('the agreement on an approved purchase can be read, and stands for no other', () => {
  const summary = { id: 's1', purchasePaymentAgreementDocumentUrl: 'https://agreements.example/1' };
  const app = openMainScreen(summary);
  const approved = (id: string) => ({ id, status: 'ACTIVATED' });
  const read = () => {
    press('Payment Authorization');
    // The parameters are read before going back, since the current route is another one
    // afterwards.
    const { renderedUrl } = app.route().params ?? {};
    act(() => void NavigationService.goBack());
    return renderedUrl;
  };
  app.dispatch({ type: instore.CREATE_PRE_APPROVAL_SUCCESS, data: approved('p1') });
  expect(read()).toBe('https://agreements.example/1#payment-authorization');
  app.dispatch({ type: instore.GET_CURRENT_PRE_APPROVAL_SUCCESS, data: [approved('p1')] });
  expect(read()).toBe('https://agreements.example/1#payment-authorization');
  // The agreement belongs to purchase p1. A refreshed list that still holds p1 keeps it readable,
  // while p2 in its place leaves no address to open.
  app.dispatch({ type: instore.GET_CURRENT_PRE_APPROVAL_SUCCESS, data: [approved('p2')] });
  expect(read()).toBeUndefined();
});

test('a barcode that waits for a security code in its tab keeps nobody from paying with the card', () => {
  const app = openMainScreen({ id: 's1', amount: { amount: '1000' } });
  app.dispatch(instore.createPreApproval('CREDIT_CARD', 'BARCODE'));
  app.dispatch({ type: 'CVV_REQUEST' });
  press('Pay in-store now with Google Pay');
  // The last two actions are compared in order: the waiting request for a security code is
  // cancelled first, and then the new payment starts.
  expect(app.types().slice(-2)).toEqual([
    'CVV_CANCELLED',
    instore.CREATE_PRE_APPROVAL_FLOW_REQUEST,
  ]);
});

test('the tip about paying waits for the button that it points at', () => {
  const app = open('tolvenarCardInStore', [inWallet]);
  const tip = () => screen.queryByText('When you’re ready to pay in-store');
  app.dispatch({ type: 'GET_PREFERRED_CARD_FAILURE' });
  app.dispatch({ type: 'LIST_CARDS_SUCCESS', data: [] });
  app.dispatch(instore.getPreApprovalSummaryFlowCompleted());
  // The tip is switched on while there are no cards and hence no pay button. It is held back and
  // not lost: it appears when a card arrives, without being switched on again.
  app.dispatch({ type: card.SHOW_INSTORE_TOOL_TIP, showInStoreToolTip: true });
  screen.getByText('You haven’t added any payment methods yet');
  expect(tip()).toBeNull();
  app.dispatch({ type: 'LIST_CARDS_SUCCESS', data: [{ token: 'visa', allowed: true }] });
  expect(tip()).not.toBeNull();
});

test('a phone whose clock runs ahead shows the amount, too, and asks for it once', () => {
  // A date far in the past makes the summary look expired from the start. The amount must show all
  // the same, and the single request rules out asking again in a loop.
  const expiresAt = '2001-01-01T00:00:00Z';
  const app = openMainScreen({ id: 's1', amount: { amount: '1000' }, expiresAt });
  expect(screen.getByTestId('availableToSpend').textContent).toBe('$1000.00');
  expect(app.sent(instore.INITIATE_GET_PRE_APPROVAL_SUMMARY_FLOW)).toHaveLength(1);
});

test('without the card in a wallet the main screen starts the tab again', () => {
  expect(open('tolvenarCardInStore').route().routeName).toBe('tolvenarCardLoading');
});

test('a sign-out, which empties the store, is not taken for a card that has left the wallet', () => {
  const app = openMainScreen({ id: 's1' });
  // The move to the launch route comes before the store is emptied. Emptying it also removes the
  // card's wallet mark, which on the main screen would lead to tolvenarCardLoading, as the test
  // before this one shows.
  act(() => {
    moveNow(resetToLaunch());
    app.dispatch({ type: 'auth/SIGN_OUT_SUCCESS' });
  });
  expect(app.route().routeName).toBe('launchRoot');
});

test.each([
  ['order', []],
  ['orderMain', ['order-redesign-v1']],
])(
  'a return tells the service once, before the wallet opens, and ends at %s',
  async (order, design) => {
    const app = open('tolvenarCardReturnOrderModal', [hasCard], { orderId: '7' }, [
      'order-refund-advice',
      ...design,
    ]);
    press('Refund to Tolvenar Card');
    // Leaving the modal and returning stands for a wallet covering the app. The second press must
    // not send the advice again, so the log holds one request, followed by one opening of the
    // wallet.
    act(() => void goTo('splashScreen')); // an iPhone's cover, while the wallet is in front
    act(() => void NavigationService.goBack());
    app.dispatch({ type: ORDER_REFUND_ADVICE_SUCCESS });
    press('Refund to Tolvenar Card');
    expect(app.types().filter((type) => /ADVICE_REQUEST|WALLET/.test(type))).toEqual([
      'ORDER_REFUND_ADVICE_REQUEST',
      card.SHOW_WALLET_TO_PAY_IN_STORE,
    ]);
    expect(app.sent('LOG_TOLVENAR_CARD_EVENT').map(({ eventName }) => eventName)).toEqual([
      'Started Return Purchase',
      'Finished Return Purchase',
    ]);
    // The close button belongs to a screen that arrives later, so the test waits for it. The flag
    // order-redesign-v1 decides whether closing ends at orderMain or at order.
    fireEvent.click(await screen.findByTestId('closeBtn'));
    expect(app.route()).toMatchObject({ routeName: order, params: { orderId: '7' } });
  },
);

test('the settings of a consumer without a card lead to the tab', () => {
  const app = open('tolvenarCardSettings');
  app.dispatch({ type: card.GET_TOLVENAR_CARD_FAILURE, error: { error: 404 } });
  press('Setup Tolvenar Card');
  // The row navigates to walletTab, and the route found there is the tab's loading screen.
  expect(app.route().routeName).toBe('tolvenarCardLoading');
});
