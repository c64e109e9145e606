/*
 * Tests what can follow a purchase, from an order's options to moved payment dates, returns,
 * problem reports and stray refunds, by pressing through the drawn app. One service answers for
 * the whole file; tests hold, delay or fail its answers and look at the requests it got. `signIn`
 * draws a new app with its sagas, and `openOptions`, `openReturnDetails` and `openRefunds` build
 * on it to reach their screens. After a test the app is stopped and held answers are let go.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import dayjs from 'dayjs';
import { afterEach, expect, test } from 'vitest';
import { accessTokenOf } from '../../tests/accessTokenOf';
import { drawApp } from '../../tests/drawApp';
import { goTo } from '../../tests/goTo';
import { startOwnService } from '../../tests/startOwnService';
import { leave } from '../base/navigation/leave';
import { NavigationService } from '../base/navigation/NavigationService';
import { SIGN_OUT_SUCCESS } from '../login/store/actions';
import {
  doPaymentRescheduleRequest,
  getAmountDueSummary,
  getOrderPaymentSchedules,
  listOrders,
} from '../orders/store/actions';
import { REFUND_PENDING } from '../orders/store/orderNotificationTypes';
import { getOwingPayment } from '../orders/store/orderSchedules';
import { getIsFetching } from '../orders/store/selectors';
import { ordersRootSaga } from '../orders/workflows/ordersRootSaga';
import { phonePart } from '../platform/phonePart';
import { FETCH_CONSUMER_SUCCESS } from '../profile/store/consumerActions';
import { apiRequestRootSaga } from '../services/workflows/requests';
import { QUEUE_TOAST } from '../ui/toast/store/actions';
import { feature } from './feature';
import { screens } from './screens';
import { finaliseOrderReturn } from './store/orderReturnActions';
import { getOrphanedRefunds, navigateToOrphanedRefund } from './store/orphanedRefundsActions';

/**
 * Awaited at the top of the module, so the tests are registered only once the service has started.
 */
const service = await startOwnService();
const { events } = phonePart('reports');
const library = phonePart('photoLibrary');

const REDESIGN = 'order-redesign-v1';
const everyOption = [
  'options-change-payment-date',
  'refund-notify-pause-enabled',
  'report-problem-button',
];
/** Those of returns@example.com, by the end of their ids. */
const orders = { paidOff: '001', overdue: '002', singleUse: '004', giftCard: '005', plain: '006' };

/**
 * Set by `signIn`, so a test has to sign in before it uses a helper that reads the app.
 */
let app: ReturnType<typeof drawApp>;
afterEach(async () => {
  app.stop();
  // Some tests end with an answer still held; letting it go here keeps it from the next test.
  await service.release();
});

/**
 * Leaves an app in which the consumer is known without going through the login screens, and
 * returns the account's id, from which order ids are built.
 */
async function signIn(email: string, flags: string[], countryCode = 'AU') {
  app = drawApp(screens, [
    apiRequestRootSaga,
    ordersRootSaga,
    ...Object.values(feature.workflows ?? {}),
  ]);
  const id = (await service.accounts()).find((account) => account.email === email)?.id;
  app.dispatch(await accessTokenOf(email));
  app.dispatch({ type: FETCH_CONSUMER_SUCCESS, data: { id, countryCode } });
  // Turns a list of names into an object: `['a', 'b']` becomes `{ a: {}, b: {} }`.
  app.turnOn(Object.fromEntries(flags.map((flag) => [flag, {}])));
  // Emptied last, so that what was reported up to here does not mix with the test's own events.
  events.set([]);
  return id;
}

/**
 * Opens the order and then its options above it. An order's id is the account's id and the ending
 * from `orders`: account `77` and `plain` give `77006`. The redesign has other routes for both the
 * order and the sheet.
 */
async function openOptions(kind: keyof typeof orders, flags: string[], countryCode?: string) {
  const orderId = `${await signIn('returns@example.com', flags, countryCode)}${orders[kind]}`;
  const isRedesign = flags.includes(REDESIGN);
  act(() => void goTo(isRedesign ? 'orderMain' : 'order', { orderId }));
  app.dispatch(getOrderPaymentSchedules(orderId));
  // The options concern the current order of the store, so the sheet waits until that is this one.
  await waitFor(() => expect(app.getState().order.currentOrderId).toBe(orderId));
  const sheet = isRedesign ? 'orderOptionsBottomSheetNew' : 'orderOptionsBottomSheet';
  act(() => void goTo(sheet, { paid: kind === 'paidOff' }));
  return orderId;
}

/**
 * A text can occur on several screens that are drawn at once; the last match in the document is
 * taken as the one on top. `findAllByText` also waits for the text to appear.
 */
const last = async (text: string | RegExp) => (await screen.findAllByText(text)).at(-1) as Element;
const press = async (text: string | RegExp) => fireEvent.click(await last(text));
/**
 * The text lies inside its button, so the disabled mark is looked for on the elements around it.
 */
const isDisabled = async (text: string) =>
  (await last(text)).closest('[aria-disabled="true"]') !== null;
const arrivalAt = (name: string) => waitFor(() => expect(app.route().routeName).toBe(name));
const logged = () => events.get().map(({ name }) => name);
/**
 * Finds what the service was really sent, which is how tests prove that something went out once or
 * not at all.
 */
const posted = async (end: string) =>
  (await service.requests()).filter(({ method, path }) => method === 'POST' && path.endsWith(end));
const toasts = () => app.toasts();

/**
 * Opens the picker by the text of its label, then chooses the row by its role, since the same
 * words may also stand elsewhere.
 */
async function pick(field: string, row: string) {
  await press(field);
  fireEvent.click(await screen.findByRole('radio', { name: row }));
}

test.each([
  ['plain', [], 'orderDetails changePaymentMethod'],
  ['plain', everyOption, 'orderDetails changePaymentMethod changeNextPaymentDate returningAnOrder'],
  ['paidOff', everyOption, 'orderDetails'],
  ['plain', [REDESIGN], 'changePaymentMethod'],
  ['paidOff', [REDESIGN, ...everyOption], 'goodsNotReceived'],
] as const)('the options of a %s order with %j: %s', async (kind, flags, options) => {
  await openOptions(kind, [...flags]);
  const rows = screen.getAllByTestId(/^orderOptionsButton-/);
  // The last part of each test id names the option. Joined into one string, the options are
  // checked for their order as well as their presence.
  expect(rows.map(({ dataset }) => dataset.testid?.split('.').at(-1)).join(' ')).toBe(options);
});

/**
 * The two share a path and differ in method: `check` asks whether and to which dates a payment can
 * move, `change` moves it.
 */
const check = 'GET consumers/payment-schedules/*/change';
const change = 'POST consumers/payment-schedules/*/change';

test.each([
  ['overdue', [], 'Late payments cannot be rescheduled. For more information, see FAQ’s.'],
  ['overdue', [REDESIGN], 'Late payments cannot be rescheduled. For more information, see FAQ’s.'],
  ['plain', [], 'Something went wrong, please try again later. For more information, see FAQ’s.'],
  ['plain', [REDESIGN], 'Something went wrong, please try again later.'],
] as const)('no date is offered for the %s order with %j', async (kind, design, sentence) => {
  await openOptions(kind, [...design, ...everyOption]);
  // Only the plain order needs a prepared answer, a success without any dates; the overdue one is
  // refused without help.
  if (kind === 'plain') {
    await service.replyNext(check, { status: 200, body: { newPaymentDateOptions: [] } });
  }
  await press('Change next payment date');
  // Found by its beginning and compared as a whole, since `textContent` also takes in nested
  // elements such as a link.
  expect((await last(/^(Late payments|Something went)/)).textContent).toBe(sentence);
  await press('Back to order');
  await arrivalAt(design.length ? 'orderMain' : 'order');
});

test('a date moves once, however often that is asked, and only the picker closes', async () => {
  const orderId = await openOptions('plain', everyOption);
  // Read before the change, because the second request below must name the same payment.
  const next = getOwingPayment(app.getState().order, orderId);
  await press('Change next payment date');
  // Holding this reload stops the change halfway: the order's schedules are in, but the work is
  // not finished and the button must stay disabled.
  await service.hold('GET consumers/payment-schedules/owing');
  await press('Confirm date');
  await app.seen('ORDER_PAYMENT_SCHEDULES_SUCCESS');
  await waitFor(() => expect(app.types()).toContain('LIST_OWING_PAYMENT_SCHEDULES_REQUEST'));
  expect(await isDisabled('Please wait...')).toBe(true);

  // Dispatched past the disabled button, with a date of its own, so that a second request would be
  // recognised among the posted ones.
  app.dispatch(doPaymentRescheduleRequest(next?.id ?? '', '2030-01-01'));
  // The picker is left while the change is still under way. When it ends, closing a screen once
  // more would take the order away too, which the route below would show.
  act(() => void leave('paymentRescheduler'));
  await waitFor(async () => {
    // Repeated with every try, so that a request held only after an earlier release does not block
    // the end.
    await service.release();
    expect(toasts()).toHaveLength(1);
  });
  expect(app.route().routeName).toBe('order');
  expect(app.getState().order.isPosting).toBe(false);
  // The picker's first choice is 15 days from today. That one body is all that was posted, so the
  // date in 2030 never went out.
  const earliest = dayjs().add(15, 'day').format('YYYY-MM-DD');
  expect(await posted('/change')).toMatchObject([{ body: { newPaymentDate: earliest } }]);
  expect(logged()).toContain('Order - Finished Change Schedule');
  await app.seen('AMOUNT_DUE_SUMMARY_SUCCESS');
});

// Each row gives the design's flags, the picker's route, the ending of its event's name and what
// the toast holds besides the message.
test.each([
  [[], 'paymentRescheduler', '', {}],
  [[REDESIGN], 'paymentReschedulerNew', ' - V2', { duration: 7000, toastStatus: 'SUCCESS' }],
] as const)('a refused change with %j leaves %s working', async (design, picker, suffix, toast) => {
  await openOptions('plain', [...design, ...everyOption]);
  await press('Change next payment date');
  // Fails one request only, so the same button succeeds the second time.
  await service.failNext(change, 422, 'change_payment_schedule_account_too_new');
  await press('Confirm date');
  await last(/^Payments cannot be changed by new Tolvenar accounts/);
  await press('Back to order');
  await arrivalAt(picker);

  await press('Confirm date');
  await app.seen(QUEUE_TOAST);
  expect(toasts()).toMatchObject([{ message: 'Your next payment has been rescheduled', ...toast }]);
  expect(app.route().routeName).toBe(design.length ? 'orderMain' : 'order');
  // Two events are expected, as the refused attempt counts as finished too.
  expect(logged().filter((name) => name.includes('Finished'))).toEqual(
    Array(2).fill(`Order - Finished Change Schedule${suffix}`),
  );
});

test('the late answer whether a date can move calls nobody back to the order', async () => {
  await openOptions('plain', everyOption);
  await service.hold(check);
  await press('Change next payment date');
  await app.seen('PAYMENT_RESCHEDULE_AVAILABILITY_REQUEST');
  act(() => void goTo('stores'));
  // Read after the move instead of written out, so the test only asks that the late answer changes
  // nothing.
  const { routeName } = app.route();
  await service.release();
  await app.seen('PAYMENT_RESCHEDULE_AVAILABILITY_REQUEST_SUCCESS');
  expect(app.route().routeName).toBe(routeName);
});

test('who has left the picker hears that the date was refused', async () => {
  await openOptions('plain', everyOption);
  await press('Change next payment date');
  // The long delay keeps the refusal back until `release`, by which time the picker has been left.
  await service.replyNext(change, { status: 422, body: {}, delay: 60_000 });
  await press('Confirm date');
  // The request must have arrived before the picker is left, or the test would show nothing about
  // an answer on its way.
  await waitFor(async () => expect(await posted('/change')).toHaveLength(1));
  act(() => void leave('paymentRescheduler'));
  await service.release();
  await app.seen(QUEUE_TOAST);
  // With the picker gone the refusal comes as a toast, and the order stays on the screen.
  expect(toasts()).toMatchObject([{ message: 'This payment date can’t be changed' }]);
  expect(app.route().routeName).toBe('order');
});

test.each(['date', 'return'])('what is due soon falls with a later %s', async (reason) => {
  const orderId = await openOptions('plain', everyOption);
  // Without an entry nothing is due, which counts as 0.
  const dueSoon = () => app.getState().order.paymentSummary[15]?.total.amount ?? 0;
  app.dispatch(getAmountDueSummary());
  // The sum has to be loaded before it is noted, or the comparison would start from 0.
  await waitFor(() => expect(dueSoon()).toBeGreaterThan(0));
  const before = dueSoon();
  const next = getOwingPayment(app.getState().order, orderId);
  // Far enough ahead for the payment to leave the sum.
  const day = dayjs().add(19, 'day').format('YYYY-MM-DD');
  app.dispatch(
    reason === 'date'
      ? doPaymentRescheduleRequest(next?.id ?? '', day)
      : finaliseOrderReturn(orderId, true, '', 'OTHER'),
  );
  // Either way the order's payment of 25 drops out: a sum of 65 would become 40.
  await waitFor(() => expect(dueSoon()).toBe(before - 25));
});

test('a sign-out during the change opens no refusal', async () => {
  await openOptions('plain', everyOption);
  await press('Change next payment date');
  // Never released within the test: the request has to fail because of the sign-out, not because
  // of an answer.
  await service.hold(change);
  await press('Confirm date');
  await waitFor(async () => expect(await posted('/change')).toHaveLength(1));
  app.dispatch({ type: SIGN_OUT_SUCCESS });
  await app.seen('PAYMENT_RESCHEDULE_DATE_REQUEST_FAILURE');
  // The failure is recorded in the store, yet no screen about it is opened over the picker.
  expect(app.route().routeName).toBe('paymentRescheduler');
});

test.each([
  ['plain', 'AU', ['By mail', 'In-store']],
  ['singleUse', 'AU', ['By mail']],
  ['plain', 'GB', ['Continue']],
  ['plain', 'CA', ['Continue']],
] as const)('a %s order in %s goes back by %j', async (kind, country, ways) => {
  await openOptions(kind, everyOption, country);
  await press('Returning an order');
  await arrivalAt('returnOrder');
  // The matches come in document order, so the order of the ways is checked as well.
  const offered = screen.getAllByText(/^(By mail|In-store|Continue)$/);
  expect(offered.map(({ textContent }) => textContent)).toEqual(ways);
});

/**
 * Fills in the return form except for the date and stays on it, ready for `Submit`. It takes the
 * way by mail, so it suits only orders and countries that offer it.
 */
async function openReturnDetails(kind: keyof typeof orders, country?: string) {
  const orderId = await openOptions(kind, everyOption, country);
  await press('Returning an order');
  await press('By mail');
  await press('Tell us about your return');
  await pick('Have you sent your items?', 'Yes');
  await pick('Why are you returning it?', 'Changed my mind');
  return orderId;
}

/**
 * The parts are both the placeholders of the fields and the formats of dayjs: for 5 March, `DD`
 * receives 05 and `MM` 03. A part that is left out leaves its field as it was.
 */
function typeDate(date: dayjs.Dayjs, parts = ['DD', 'MM', 'YYYY']) {
  for (const part of parts) {
    fireEvent.change(screen.getByPlaceholderText(part), { target: { value: date.format(part) } });
  }
}

test('the return date lies between the purchase’s day and today, or is not sent', async () => {
  await openReturnDetails('plain', 'US');
  const fields = screen.getAllByRole<HTMLInputElement>('textbox');
  // For the US the month comes before the day.
  expect(fields.map(({ placeholder }) => placeholder)).toEqual(['MM', 'DD', 'YYYY']);
  await last(dayjs().subtract(2, 'day').format('MMMM DD, YYYY'));

  // The purchase was two days ago. Both ends count as valid: -2 and 0 pass, while the days just
  // outside, -3 and 1, show the message and disable the button.
  for (const [days, isWrong] of [
    [-3, true],
    [-2, false],
    [0, false],
    [1, true],
  ] as const) {
    typeDate(dayjs().add(days, 'day'));
    expect(screen.queryByText(/^The return date should be/) !== null).toBe(isWrong);
    expect(await isDisabled('Submit')).toBe(isWrong);
  }
  // Answering that nothing was sent takes the date fields away; going back to `Yes` brings them up
  // again without the old date.
  await pick('Have you sent your items?', 'Not yet');
  expect(screen.queryByRole('textbox')).toBeNull();
  await pick('Have you sent your items?', 'Yes');
  // Without a year the date is incomplete. It does not block the form, and goes out as an empty
  // string.
  typeDate(dayjs(), ['DD', 'MM']);
  await press('Submit');
  await arrivalAt('returnResult');
  expect(await service.returnNotices()).toMatchObject([
    { orderReturned: true, returnDate: '', returnReason: 'CHANGE_OF_MIND' },
  ]);
});

// Without a status the service gives its own answer to a gift card order. A 412 brings a message
// that is shown as it is, whereas the message of a 400 gives way to a general sentence.
test.each([
  [undefined, /Payments on gift card or travel orders cannot/, 'Back to order'],
  [412, 'Not for this shop.', 'Back to order'],
  [400, "Sorry, we're unable to complete this request right now", 'Try again'],
])(
  'a notice answered with %s says %s, and leads back to its order',
  async (status, text, button) => {
    const orderId = await openReturnDetails('giftCard');
    const body = { message: 'Not for this shop.' };
    if (status) await service.replyNext('POST consumers/orders/*/notify-return', { status, body });
    // The order's schedules can't be loaded this time, so the way back must not depend on them.
    await service.failNext('GET consumers/orders/*/payment-schedules', 500);
    await press('Submit');
    await last(text);
    await press(button);
    expect(app.route()).toMatchObject({
      routeName: 'order',
      params: { orderId, orderPaid: false },
    });
    // The state of the return is cleared on the way out, so a later return does not begin with
    // this one's error.
    expect(app.getState().orderReturn).toMatchObject({ finalised: false, error: false });
    expect(await posted('/notify-return')).toHaveLength(1);
  },
);

test('a notice that nobody knows about can be sent again', async () => {
  await openReturnDetails('plain');
  // After a 500 it is unknown whether the notice was taken, so the form stays open and only a
  // toast tells of it.
  await service.failNext('POST consumers/orders/*/notify-return', 500);
  await press('Submit');
  await app.seen(QUEUE_TOAST);
  expect(toasts()).toMatchObject([{ message: expect.stringMatching(/^We didn’t get an answer/) }]);
  await press('Submit');
  await arrivalAt('returnResult');
  expect(await service.returnNotices()).toHaveLength(1);
});

test('who has left a return hears of it where they are, and has the options of the order there', async () => {
  // Swaps the ending of the id to get another order of the same account: `77006` becomes `77005`.
  const orderId = (await openReturnDetails('plain')).replace(orders.plain, orders.giftCard);
  await service.hold('POST consumers/orders/*/notify-return');
  await press('Submit');
  // Only a notice that is already on its way can be answered after the screen was left.
  await waitFor(async () => expect(await posted('/notify-return')).toHaveLength(1));
  act(() => void leave('returnOrder'));
  act(() => void goTo('order', { orderId }));
  app.dispatch(getOrderPaymentSchedules(orderId));
  await waitFor(() => expect(app.getState().order.currentOrderId).toBe(orderId));
  await service.release();
  await app.seen(QUEUE_TOAST);
  expect(toasts()).toMatchObject([{ message: 'Thanks for letting us know' }]);
  // The options are opened when nothing is loading any more, so a late reload can't change the
  // order beneath them.
  await waitFor(() => expect(getIsFetching(app.getState())).toBe(false));

  expect(app.route()).toMatchObject({ routeName: 'order', params: { orderId } });
  fireEvent.click(screen.getByTestId('orderOptionsButton'));
  await press('Order Details');
  await arrivalAt('orderDetail');
  // The answer concerned the returned order, but the options must belong to the one that was
  // opened since.
  expect(app.route().params?.order.id).toBe(orderId);
});

test.each([
  ['ORDER_PAID_OFF', /this order already being paid off/],
  ['OVERDUE_PAYMENT', /an overdue payment on this order/],
  ['UPCOMING_PAYMENT_CLOSE_TO_DUE_DATE', /too close to its due date/],
] as const)('a date kept for %s is explained', async (reason, sentence) => {
  await openReturnDetails('plain');
  // Makes the service leave the next due date unchanged and give this reason, which the result
  // screen has to put into words.
  await service.keepNextDueDate(reason);
  await press('Submit');
  expect((await last(/^Unfortunately/)).textContent).toMatch(sentence);
});

test('a single-use-card order asks why; photos are sorted out, and go with their screen', async () => {
  await openOptions('singleUse', [REDESIGN, 'ghost-card-reason-detail', ...everyOption]);
  await press('I didn’t receive my order');
  await press('The store cancelled my order');
  await press('Yes, I’ve contacted them');
  expect(logged()).toContain('Order - Report Problem SINGLE_USE_CARD Confirmed contact merchant');
  // At least one accepted photo is needed to go on.
  expect(await isDisabled('Next')).toBe(true);

  // Opens the library through the button and picks by name. The library is told a limit of 3 each
  // time, however many photos are attached already.
  async function add(...names: Parameters<typeof library.pick>[0]) {
    await press('Choose photos');
    expect(library.limit.get()).toBe(3);
    await act(async () => library.pick(names));
  }
  // A photo of unknown size is refused like one that is too large. Exactly 5 MB is accepted, one
  // byte more is not. `Cancellation` is then the third photo, so `Refund slip` is one too many.
  // That makes three toasts, in this order.
  await add('Unknown size');
  await add('Just 5 MB', 'Receipt');
  await add('A byte over 5 MB', 'Cancellation', 'Refund slip');
  expect(toasts().map(({ message }) => message)).toEqual([
    "Photos larger than 5 MB couldn't be attached.",
    "Photos larger than 5 MB couldn't be attached.",
    "Can't attach more than 3 photos.",
  ]);
  await press('Next');
  expect(app.getState().reportProblem).toMatchObject({
    reason: 'SINGLE_USE_CARD',
    reasonDetail: 'MERCHANT_CANCELLED',
    photos: ['five-mb.svg', 'receipt.svg', 'cancellation.svg'].map((fileName) => ({ fileName })),
  });

  const sending = 'POST consumers/orders/*/report-problem';
  await service.replyNext(sending, { status: 200, body: {}, delay: 60_000 });
  fireEvent.change(await screen.findByRole('textbox'), { target: { value: 'It never came.' } });
  await press('Submit');
  // Waits until the report is on its way, so that leaving the screen can't stop it from being
  // sent.
  await waitFor(async () => expect(await posted('/report-problem')).toHaveLength(1));
  act(() => void leave('uploadContainer'));
  // The photos leave the store together with their screen, although the report's answer is still
  // to come.
  await waitFor(() => expect(app.getState().reportProblem.photos).toBeNull());
  await waitFor(async () => {
    await service.release();
    expect(toasts().at(-1)?.message).toBe('We’ve got your report');
  });
  expect(app.route().routeName).toBe('merchantContact');
});

/**
 * Ends on the screen where the refund of $12.50 is matched to an order, once an order of $60.00 is
 * shown. The list of refunds has to be in the store before the navigation starts.
 */
async function openRefunds() {
  await signIn('stray-refunds@example.com', ['orphaned-refunds']);
  app.dispatch(getOrphanedRefunds());
  await app.seen('GET_ORPHANED_REFUNDS_SUCCESS');
  app.dispatch(navigateToOrphanedRefund());
  await pick('Choose a refund', 'Velo North - $12.50');
  await press('Continue');
  await last('Order total: $60.00');
}

test('orders that can’t be loaded are neither those of the refund before, nor none', async () => {
  await openRefunds();
  await service.failNext('GET consumers/orphan-refunds/*/orders', 500);
  const [refund] = app.getState().refunds.orphaned.refunds;
  act(() => void goTo('refundsOrphanOrder', { refund }));
  await last("Sorry, we're unable to complete this request right now");
  // An error must not pass for an empty result: neither the button nor the text for a refund
  // without orders may appear.
  expect(screen.queryByText(/Submit|preferred payment method/)).toBeNull();
});

test('the orders of a refund that was left don’t stand under the next one', async () => {
  await openRefunds();
  const ofRefund = 'GET consumers/orphan-refunds/*/orders';
  // Hides the file's `orders` within this test; these are the shop names of the orders offered for
  // a refund.
  const orders = () =>
    app.getState().refunds.orphaned.orders.map(({ merchantName }) => merchantName);
  const asked = async () =>
    (await service.requests()).filter(({ path }) => /orphan-refunds\/.*orders$/.test(path)).length;
  const { refunds } = app.getState().refunds.orphaned;
  const [otter, velo] = ['Otter & Pine', 'Velo North'].map((name) =>
    refunds.find(({ schemeMerchantName }) => schemeMerchantName === name),
  );
  // `openRefunds` has already asked for orders, so the next request is recognised by the count
  // going up by one.
  const before = await asked();
  await service.hold(ofRefund);
  act(() => void goTo('refundsOrphanOrder', { refund: otter }));
  await waitFor(async () => expect(await asked()).toBe(before + 1));
  act(() => void goTo('refundsOrphanOrder', { refund: velo }));
  await waitFor(() => expect(orders()).toEqual(['Velo North']));
  await service.release();
  // Once another list has been asked for and answered, the released orders have had time to
  // arrive, so the last check is not made too early.
  app.dispatch(listOrders());
  await app.seen('LIST_ORDERS_SUCCESS');
  expect(orders()).toEqual(['Velo North']);
});

test('an assigned refund lowers what its order owes', async () => {
  await openRefunds();
  const owed = () =>
    Object.values(app.getState().order.items).map((order) => order.orderSummary?.owed.amount);
  app.dispatch(listOrders());
  // Waits for the amount before the assignment, so that the lower one is known to come from it: 45
  // - 12.5 = 32.5.
  await waitFor(() => expect(owed()).toContain(45));
  await press('Submit');
  await waitFor(() => expect(owed()).toContain(32.5));
});

test('an assigned refund is a success, also when the list can’t be loaded again', async () => {
  await openRefunds();
  // Only the reload of the list fails, not the assignment before it, and that must not turn the
  // success into an error.
  await service.failNext('GET consumers/orphan-refunds', 500);
  await press('Submit');
  await app.seen('GET_ORPHANED_REFUNDS_FAILURE');
  await last('We’re going to finalise your refund from Velo North.');
  expect(logged()).not.toContain('Pressed - Orphan Refund Submit');
});

test('a refund whose assignment is refused is still offered', async () => {
  await openRefunds();
  await service.failNext('POST consumers/orphan-refunds', 422);
  await press('Submit');
  await last("Sorry, we're unable to complete this request right now");
  expect(screen.queryByTestId('orphanedRefundsHelp')).toBeNull();
  // Both refunds stay in the store, the refused one included.
  expect(app.getState().refunds.orphaned.refunds).toHaveLength(2);
});

test('a refund waits until it is known what became of the one before', async () => {
  await openRefunds();
  // A 503 leaves open whether the refund was assigned. With the summary held as well, the app
  // can't find out yet, and this is the state the test needs.
  await service.failNext('POST consumers/orphan-refunds', 503);
  await service.hold('GET consumers/amount-due-summary');
  await press('Submit');
  await waitFor(async () => expect(await posted('/orphan-refunds')).toHaveLength(1));
  // Goes back twice, from the result and from the choice of the order, to the choice of a refund.
  // The names only label the steps.
  for (const _ of ['result', 'order']) act(() => void NavigationService.goBack());
  await pick('Choose a refund', 'Otter & Pine - $30.00');
  await press('Continue');
  await pick('Choose an order', 'Otter & Pine - $100.00');
  // The second refund is ready to go but has to wait, until the release settles what became of the
  // first.
  expect(await isDisabled('Submit')).toBe(true);
  await service.release();
  await waitFor(async () => expect(await isDisabled('Submit')).toBe(false));
  // The first one is found made only now: that says nothing of the second.
  await service.hold('POST consumers/orphan-refunds');
  await press('Submit');
  const { refunds } = app.getState().refunds.orphaned;
  const made = refunds.find(({ schemeMerchantName }) => schemeMerchantName === 'Velo North');
  // Reports the success of the first refund while the second is still held. The action carries the
  // first one's id, so the second must not be shown as done until its own answer comes.
  app.dispatch({ type: 'FINALISE_ORPHANED_ORDERS_SUCCESS', orphanRefundId: made?.id });
  expect(screen.queryByText(/^We’re going to finalise your refund/)).toBeNull();
  await service.release();
  await last('We’re going to finalise your refund from Otter & Pine.');
});

test('with the feature off a push opens an empty picker, and asks for nothing', async () => {
  await signIn('stray-refunds@example.com', []);
  // Stands for the push: the action alone has to open the picker, even without the flag.
  app.dispatch({ type: REFUND_PENDING });
  await last('Choose a refund');
  expect(await isDisabled('Continue')).toBe(true);
  // Looks at all requests, not only the posted ones, so a mere reload of the refunds would be
  // noticed too.
  expect((await service.requests()).filter(({ path }) => path.includes('orphan'))).toEqual([]);
});
