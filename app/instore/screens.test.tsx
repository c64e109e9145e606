/*
 * Tests the in-store screens from the outside. Apart from the sum for the bar widths, the tests
 * draw the app with the `screens` table, bring the store into a state by dispatching actions, open
 * a route by its name, and then look at the texts, the route or the actions that followed. The
 * parts of the simulated phone are shared between tests, and only the reported events and the
 * locale are reset here, so other parts are read by their last entry or after the test has set
 * them.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { beforeEach, expect, test } from 'vitest';
import { drawApp } from '../../tests/drawApp';
import { HAS_SHOWN_LOCATION_PERMISSIONS_PROMPT } from '../base/constants/storageKeys';
import { NavigationService } from '../base/navigation/NavigationService';
import { NAVIGATE } from '../base/navigation/records';
import { setLocale } from '../i18n/translator';
import { phonePart } from '../platform/phonePart';
import { barWidthOf } from './pre-approval/barWidthOf';
import { screens } from './screens';
import * as actions from './store/actions';

const visa = {
  token: 'v',
  brand: 'VISA',
  truncatedNumber: '1234',
  expiry: '2029-08-31',
  preferred: true,
};
const repaymentContract = { paymentUpFront: false, paymentDates: ['2024-03-02'] };
const active = { id: 'p1', status: 'ACTIVATED', amount: { amount: '250.5' }, repaymentContract };
/**
 * Puts a pre-approval into the store as the service's answer would, without a request.
 */
const created = (data: object) => ({ type: actions.CREATE_PRE_APPROVAL_SUCCESS, data });
const press = (text: string | RegExp) => fireEvent.click(screen.getByText(text));
const { events } = phonePart('reports');

/**
 * Dispatches `before` ahead of the navigation, so the screen finds that state on its first render.
 * What a test dispatches on the returned app reaches a screen that is already open.
 */
function open(routeName: string, params?: object, ...before: { type: string }[]) {
  const app = drawApp(screens);
  for (const action of before) app.dispatch(action);
  act(() => void NavigationService.dispatch({ type: NAVIGATE, routeName, params }));
  return app;
}

/**
 * The progress bar has to be there while nothing is known of the cards, so `before` must not bring
 * them. Then both questions are answered, the one for the preferred card with a failure: a card
 * that shows can only come from the list.
 */
function openTab(cards: object[], ...before: { type: string }[]) {
  const app = open('preApproval', undefined, ...before);
  expect(screen.getByRole('progressbar')).toBeDefined();
  app.dispatch({ type: 'LIST_CARDS_SUCCESS', data: cards });
  app.dispatch({ type: 'GET_PREFERRED_CARD_FAILURE' });
  return app;
}

// Both outlive a test. The calculator's test ends in fr-CA, and the tests after it look for
// English texts.
beforeEach(() => {
  events.set([]);
  setLocale('en-AU');
});

// With a room of 311, 16 characters give 311 × 0.0045 = 1.3995 and 20 give 16/20 of that, 1.1196.
// Below 16 the larger factor holds: 12 characters give 311 × 16/12 × 0.0057 = 2.3636.
test.each([
  [16, 1.3995],
  [20, 1.1196],
  [12, 2.3636],
])('bars of a code of %i characters', (length, width) => {
  expect(barWidthOf('1'.repeat(length), 311)).toBeCloseTo(width, 4);
});

// An empty list is an answer: it is known that there is no card, so the screen may say so.
test('without a card the tab only leads to the list', () => {
  const app = openTab([]);
  expect(screen.queryByText('Create a barcode')).toBeNull();
  screen.getByText('No payment details');
  press('Choose a payment method');
  expect(app.route().routeName).toBe('preApprovalPaymentList');
});

// A lost connection tells nothing, so no amount is shown. A 422 with an error code is an answer of
// the service, and the amount then reads $0.00.
test('what may be spent and what pays is only said once the service has told it', () => {
  const app = open('preApproval');
  const refused = (error: object) =>
    app.dispatch({ type: actions.CREATE_PRE_APPROVAL_SUMMARY_FAILURE, error });
  // Both fail, so it stays unknown whether there is a card, unlike with an empty list.
  for (const type of ['LIST_CARDS_FAILURE', 'GET_PREFERRED_CARD_FAILURE']) app.dispatch({ type });
  refused({ message: 'Network request failed' });
  screen.getByText('Create a barcode');
  expect([screen.queryByTestId('amountToSpend'), screen.queryByText('No payment details')]).toEqual(
    [null, null],
  );
  refused({ error: 422, json: { errorCode: 'overdue_payments' } });
  expect(screen.getByTestId('amountToSpend').textContent).toBe('$0.00');
});

// A card is on file, so that its absence cannot be what keeps the button away.
test('a failed identity check takes the place of the code', () => {
  const identities = {
    type: 'idCheck/FETCH_CONSUMER_IDENTITIES_SUCCESS',
    data: { identityCheckStatus: 'FAILED' },
  };
  openTab([visa], identities);
  screen.getByText(/help centre/i);
  expect(screen.queryByText('Create a barcode')).toBeNull();
});

// The same card is in the store throughout; only the payment details of the pre-approval differ.
// The second `created` replaces the first, and the card's number appears. The dot in the pattern
// also takes a non-breaking space.
test('who approves a till’s code reads that Apple Pay pays where the pre-approval was made with it', () => {
  const paid = { paymentDetails: { paymentMethodType: 'APPLE_PAY' } };
  const app = open('paymentAuthorization', undefined, created({ ...active, ...paid }));
  app.dispatch({ type: 'LIST_CARDS_SUCCESS', data: [visa] });
  screen.getAllByText(/Apple.Pay/);
  expect(screen.queryByText(/1234/)).toBeNull();
  app.dispatch(created(active));
  screen.getByText(/1234/);
});

// `press` finds its text with `getByText`, which throws on a second match, so the press itself
// proves that there is one tooltip.
test('the Apple Pay tooltip is drawn once, and goes with a press', () => {
  openTab([visa], { type: 'SHOW_APPLE_PAY_TOOL_TIP' });
  press(/^Tap here to pay your instalments/);
  expect(screen.queryByText(/^Tap here/)).toBeNull();
});

// The summary must not have been asked for while the barcode was valid. Only then does the last
// action show that it was the expiry that asked.
test('a barcode that runs out is followed by a request for a new amount', () => {
  const app = openTab([visa], created({ ...active, barCode: { code: '1234567890123456' } }));
  screen.getByText('First payment on 2nd March 2024');
  screen.getByTestId('barcode');
  expect(app.types()).not.toContain(actions.INITIATE_GET_PRE_APPROVAL_SUMMARY_FLOW);
  app.dispatch(actions.preApprovalExpired());
  expect(screen.queryByTestId('barcode')).toBeNull();
  expect(app.types().at(-1)).toBe(actions.INITIATE_GET_PRE_APPROVAL_SUMMARY_FLOW);
});

// A pre-approval that already has a barcode only changes its channel; one without needs a new
// pre-approval, made for the barcode. `as const` keeps the channel names literal, as
// `setChannelType` wants them.
test.each([
  [{ code: '12' }, 'QRCODE', actions.setChannelType('BARCODE')],
  [undefined, 'CARD', actions.createPreApproval('CREDIT_CARD', 'BARCODE')],
] as const)('“Create a barcode instead” with barcode %o', (barCode, channel, expected) => {
  const app = openTab([visa], created({ ...active, barCode }), actions.setChannelType(channel));
  press('Create a barcode instead');
  expect(app.actions.at(-1)).toEqual(expected);
});

// The request for the code is dispatched by hand, in the place of the service. `toMatchObject`
// also compares the length of the list, so the one entry shows that the first, empty press sent
// nothing.
test('an empty security code is refused, a short one is sent', () => {
  const summary = { type: actions.CREATE_PRE_APPROVAL_SUMMARY_SUCCESS, data: { id: 's1' } };
  const app = openTab([visa], summary, actions.createPreApproval('CREDIT_CARD', 'BARCODE'), {
    type: 'CVV_REQUEST',
  });
  screen.getByText('Loading...');
  press('Continue');
  expect(phonePart('alert').shown.get().at(-1)?.title).toBe('CVV required');
  fireEvent.change(screen.getByLabelText('code input'), { target: { value: '12' } });
  press('Continue');
  expect(app.actions.filter(({ type }) => type === 'CVV_SUBMITTED')).toMatchObject([
    { value: '12' },
  ]);
});

// Only the refused brand has a text of its own, with the brand written out. A reason without one,
// or no reason at all, gets the general title.
test.each([
  [
    { reason: 'CARD_NOT_ENABLED', cardBrand: 'AMEX' },
    'This merchant does not accept American Express',
    'OK',
  ],
  [{ reason: 'INSUFFICIENT_FUNDS' }, 'Whoops!', 'Close'],
  [{}, 'Whoops!', 'Close'],
])('a refusal %o', (params, title, button) => {
  open('preApprovalRedemptionFailureModal', params);
  // An absent text is found as null, so a list without null means that both are on the screen.
  expect([screen.queryByText(title), screen.queryByText(button)]).not.toContain(null);
  expect(screen.queryByText(/missing/)).toBeNull();
});

// The pre-approval is cleared before the modal opens, and its payment date must still be named. No
// order 7 was put into the store, so the button leads back to `appLoad`.
test('a confirmation names a later first payment; without its order it only closes', () => {
  const app = open(
    'preApprovalRedemptionSuccessModal',
    { orderId: '7' },
    created(active),
    actions.clearPreApproval(),
  );
  screen.getByText(/The first payment will be processed on 2nd March 2024/);
  press('View Order');
  expect(app.route().routeName).toBe('appLoad');
});

// Shown for the first time, the tutorial has no close button and ends with adding a card. Opened
// later it can be closed, and ends where it was opened from.
test.each([
  [true, 'addCardInPreApprovals'],
  [undefined, 'appLoad'],
])('the tutorial without a card, first shown: %s', (isFirstShow, next) => {
  const app = open('inStoreTutorialGlobalModal', { isFirstShow });
  expect(screen.queryByLabelText('Close button') === null).toBe(Boolean(isFirstShow));
  press('Next');
  press('Got it');
  expect(app.route().routeName).toBe(next);
});

// Four equal shares: "12." counts as 12 and gives 3.00, while "12,40" with the comma of fr-CA
// gives 3.10. What is not a number shows dots in each of the four places.
test.each([
  ['12.', 'en-AU', '$3.00'],
  ['1.2.3', 'en-AU', '...'],
  ['12,40', 'fr-CA', '$3.10'],
])('the calculator splits %s in %s', (value, locale, share) => {
  setLocale(locale);
  open('paymentCalculatorModal', { repaymentContract });
  fireEvent.change(screen.getByLabelText('purchaseAmount'), { target: { value } });
  expect(screen.getAllByText(share)).toHaveLength(4);
});

// The sheet opens while the pre-approval is still being made, and gets its barcode on the open
// screen. Turned, it has full brightness, 1, and leaves out its explanation. Null afterwards means
// that the app sets no brightness of its own.
test('the barcode sheet is bright and turns; closing it cancels once and gives both back', async () => {
  const { brightnessOfApp, orientation } = phonePart('display');
  const app = open(
    'tolvenarCardBottomSheet',
    undefined,
    actions.createPreApproval('CREDIT_CARD', 'BARCODE'),
  );
  screen.getByText('Creating your barcode');
  app.dispatch(created({ ...active, barCode: { code: '1234567890123456' } }));
  app.dispatch(actions.createPreApprovalFlowSuccess());
  fireEvent.click(screen.getByLabelText('Turn barcode'));
  expect([brightnessOfApp.get(), orientation.get()]).toEqual([1, 'LANDSCAPE-LEFT']);
  expect(screen.queryByText(/^Show this barcode/)).toBeNull();

  fireEvent.click(screen.getByLabelText('Close button'));
  await waitFor(() =>
    expect([brightnessOfApp.get(), orientation.get()]).toEqual([null, 'PORTRAIT']),
  );
  // Counted after the display was given back, so that a second cancel sent while the sheet closes
  // would be found too.
  expect(app.types().filter((type) => type === actions.CANCEL_PRE_APPROVAL_REQUEST)).toHaveLength(
    1,
  );
});

// The note is in the storage before anything is pressed, as the text 'true'. `fromShop` goes from
// the route's parameters into the action unchanged.
test('the primer notes that it was shown, opens the settings and hands its answer on', () => {
  const app = open('tolvenarCardLocationScreen', { fromShop: true });
  expect(phonePart('storage').items.get()[HAS_SHOWN_LOCATION_PERMISSIONS_PROMPT]).toBe('true');
  press('phone’s settings');
  expect(phonePart('links').opened.get().at(-1)).toMatch(/^app-settings:/);
  press('Turn on');
  expect(app.actions.at(-1)).toEqual({ type: 'GRANT_USER_LOCATION_PERMISSION', fromShop: true });
});

const inUs = { type: 'consumer/SET_REGION_DATA', region: 'NORTH_AMERICA', countryCode: 'US' };

// The amount "10.00" is written as $10, without its zeros. The address of the agreement reaches
// the next route just as it came with the order.
test('an approved order shows its promotion and leads to its agreement', () => {
  const renderedUrl = 'https://agreements.example/7';
  const order = {
    orderSummary: { totalPromoDiscountAmount: { amount: '10.00', currency: 'USD' } },
    purchasePaymentAgreementDocumentUrl: renderedUrl,
  };
  const app = open('tolvenarCardPreApprovalSuccessModal', { order }, inUs);
  screen.getByText('$10 off your order');
  press('instalment agreement');
  expect(app.route()).toMatchObject({
    routeName: 'tolvenarCardPPAContainer',
    params: { renderedUrl },
  });
});

// Without an order the text points to the email instead. Closing clears the launch notification,
// which would otherwise open the modal again.
test('an approved order without details can be closed, and does not come again', async () => {
  const app = open('tolvenarCardPreApprovalSuccessModal', undefined, inUs);
  screen.getByText(/agreement in your email/);
  fireEvent.click(screen.getByLabelText('Close Button'));
  await waitFor(() => expect(app.types()).toContain('CLEAR_LAUNCH_NOTIFICATION'));
});

// A failed scanner outweighs the answer: the last row holds a match, yet shows the problem and
// reports no event. A null header stands for a screen that closes by itself and leaves a toast.
test.each([
  [{ isMatched: true }, false, null, 'Scan Payment Matched'],
  [{ isRetryable: true }, false, /didn’t match/, 'Scan Payment Failed'],
  [{ isMatched: false }, false, /problem verifying/, 'Scan Payment Failed'],
  [{ isMatched: true }, true, /problem verifying/, undefined],
])('a card scan answered %o, no scanner: %s', (data, failed, header, event) => {
  const answer = { type: 'CARD_SCAN_SUCCESS', data };
  const app = open('cardScanResult', { failed }, answer);
  if (header) screen.getByText(header);
  expect(app.route().routeName).toBe(header ? 'cardScanResult' : 'appLoad');
  expect(app.types().includes('QUEUE_TOAST')).toBe(!header);
  // Takes the first event whose name starts with "Scan", which works because the events are
  // emptied before each test.
  expect(events.get().find(({ name }) => name.startsWith('Scan'))?.name).toBe(event);
});
