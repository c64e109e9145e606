/*
 * Runs the orders tab and two of its lists as a whole app against a local service, and checks what
 * a consumer sees, where presses lead and which events are logged. Each test opens the app through
 * open() under a consumer name that picks the service's data, then presses, scrolls or dispatches.
 * The phone's storage, the logged events and the opened links are shared by the tests and emptied
 * before each one. Replies are made to fail or wait before the request that should meet them.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react';
import { beforeEach, expect, test } from 'vitest';
import { accessTokenOf } from '../../../../tests/accessTokenOf';
import { drawApp } from '../../../../tests/drawApp';
import { goTo } from '../../../../tests/goTo';
import { startOwnService } from '../../../../tests/startOwnService';
import {
  PAYMENT_SUMMARY_DISPLAY_PREFERENCE,
  SHOULD_HIDE_VIBILE_LIMIT_INFOTIP,
} from '../../../base/constants/storageKeys';
import { NavigationService } from '../../../base/navigation/NavigationService';
import { device } from '../../../platform/device';
import { phonePart } from '../../../platform/phonePart';
import { feature as profile } from '../../../profile/feature';
import { FETCH_CONSUMER_SUCCESS } from '../../../profile/store/consumerActions';
import { setFlagDebugOverrideEnabled } from '../../../services/flags/store/actions';
import { apiRequestRootSaga } from '../../../services/workflows/requests';
import {
  AMOUNT_DUE_SUMMARY_SUCCESS,
  LIST_ORDERS_FAILURE,
  LIST_ORDERS_REQUEST,
  LIST_ORDERS_SUCCESS,
  LIST_OWING_PAYMENT_SCHEDULES_SUCCESS,
  listOrders,
  ordersTabSelected,
  preloadOrders,
} from '../../store/actions';
import { ordersRootSaga } from '../../workflows/ordersRootSaga';
import { OrdersTabRoot } from '../OrdersTabRoot';
import { PaidOrdersList } from './PaidOrdersList';
import { PaymentsDueContainer } from './PaymentsDueContainer';

const { items } = phonePart('storage');
const { events } = phonePart('reports');
const { opened } = phonePart('links');

/**
 * One service for all the tests, so a prepared failure must be used up or reset within its own
 * test.
 */
const service = await startOwnService();
let app: ReturnType<typeof drawApp>;

// Vitest calls the returned function after the test, which stops the app that open() has drawn.
beforeEach(() => {
  items.set({});
  events.set([]);
  opened.set([]);
  return () => app.stop();
});

/**
 * What a test may change about a visit. Everything but route and flags goes into the consumer's
 * data.
 */
interface Visit {
  route?: string;
  flags?: Record<string, object>;
  countryCode?: string;
  accountStatus?: string;
}

/** The tab, opened by a consumer of the local service. */
async function open(
  name: string,
  { route = 'ordersManagement', flags = {}, ...consumer }: Visit = {},
) {
  // The profile's workflows run too, beside those for requests and orders.
  app = drawApp(
    {
      ordersManagement: OrdersTabRoot,
      paidOrders: PaidOrdersList,
      paymentsDue: PaymentsDueContainer,
    },
    [apiRequestRootSaga, ordersRootSaga, ...Object.values(profile.workflows ?? {})],
  );
  // The token comes before the route, so that the first requests of the opened screen already
  // belong to this consumer.
  app.dispatch(await accessTokenOf(`${name}@example.com`));
  // The given fields are spread last and win: countryCode 'US' replaces 'AU'.
  app.dispatch({
    type: FETCH_CONSUMER_SUCCESS,
    data: { id: '1', countryCode: 'AU', ...consumer },
  });
  // Flags are on before the screen is drawn, so its first render already follows them.
  app.turnOn(flags);
  act(() => goTo(route));
}

const goBack = () => act(() => NavigationService.goBack());
const press = (text: string) => fireEvent.click(screen.getByText(text));
const sees = (text: string | RegExp) => screen.queryByText(text) !== null;
/**
 * Failed requests are reported as events too. They are left out here so that a test with a
 * prepared failure can compare the exact list.
 */
const logged = () =>
  events
    .get()
    .map(({ name }) => name)
    .filter((name) => name !== 'request_failure');

/** Without the day, the month and the order's number. */
const rows = () =>
  screen
    .getAllByRole('link')
    .map(({ textContent }) => textContent?.replace(/^[A-Z]{3}\d\d[A-Z]{3}|[A-Z-]+ # \d+/g, ' '));

/** A finger moves the list so far that what is drawn of it ends there. */
function scrollToEnd(testID: string) {
  // scrollHeight is set by hand, as a DOM without layout would report 0: seven rows count as 700.
  // It is configurable so that a later call can define it again.
  const list = screen.getByTestId(testID);
  Object.defineProperty(list, 'scrollHeight', { value: 100 * rows().length, configurable: true });
  list.scrollTop = list.scrollHeight;
  fireEvent.scroll(list);
}

// The consumer's orders have instalments on different days, so the rows of two shops are mixed.
test('payments are listed by their day, and each order’s next one can be paid', async () => {
  await open('odd-dates');
  await screen.findByText('Total owing');
  // The tip is about a swipe that isn't there.
  expect(sees('Got it!')).toBe(false);
  // Two of the ten rows offer payment, one for each of two shops, and later instalments of the
  // same orders don't. The leading space is what the cut date leaves behind; the last four rows
  // have none, as no date was matched there.
  expect(rows()).toEqual([
    ' Second paymentFinch & Sons $9.00Pay now',
    ' Second paymentHarbour Books $20.00Pay now',
    ' Third paymentHarbour Books $20.00',
    ' Third paymentFinch & Sons $9.00',
    ' Final paymentHarbour Books $20.00',
    ' Final paymentFinch & Sons $9.00',
    'First paymentVelo North $15.00',
    'Second paymentVelo North $15.00',
    'Third paymentVelo North $15.00',
    'Final paymentVelo North $15.00',
  ]);

  // Index 1 is the second row, the second of four payments of 20.00, which fits the order's amount
  // of 80.
  fireEvent.click(screen.getByTestId('payNowOrderIndex1'));
  expect(app.route()).toMatchObject({
    routeName: 'orderPayment',
    params: { paymentSchedule: { installmentOrder: 2 }, order: { orderAmount: { amount: 80 } } },
  });
  goBack();
  // Empty, because the press on the button must not count as a press on the row around it.
  expect(logged()).toEqual([]);
  // The shop's last row can't be paid yet, so this press has no button in its way and opens the
  // order.
  fireEvent.click(screen.getAllByText('Harbour Books').at(-1) as Element);
  expect(app.route()).toMatchObject({ routeName: 'order', params: { title: /^ONLINE # \d+$/ } });
  expect(events.get()).toMatchObject([
    { name: 'Orders - Order Row Selected', properties: { store: 'Harbour Books' } },
  ]);
});

test('payments stay in sight without their sums, which come after a look at the other tabs', async () => {
  // One failure, meant for the sums alone; the instalments load as usual.
  await service.failNext('GET consumers/amount-due-summary', 500);
  await open('odd-dates', { flags: { 'otb-limit-transparency': {} } });
  await app.seen(LIST_OWING_PAYMENT_SCHEDULES_SUCCESS);
  await screen.findByText('Try again');
  expect(rows()).toHaveLength(11); // and "Try again"
  // Leaving the tab and coming back starts a new load of the sums, without a press on "Try again".
  press('ORDERS');
  press('PAYMENTS DUE');
  await app.seen(AMOUNT_DUE_SUMMARY_SUCCESS);
  await waitFor(() => expect(sees('Try again')).toBe(false));
  // An answer that holds no sums counts as unknown as well: the way to try again returns, and no
  // spinner is left.
  act(() => void app.dispatch({ type: AMOUNT_DUE_SUMMARY_SUCCESS, data: { overdue: false } }));
  expect([sees('Try again'), screen.queryByLabelText('loading')]).toEqual([true, null]);
});

// The unpaid order must show up even though newer ones are paid off and would fill the first page.
test('an order that is still owed is found behind many that are paid off', async () => {
  await open('long-history');
  await app.seen(LIST_OWING_PAYMENT_SCHEDULES_SUCCESS);
  press('ORDERS');
  await waitFor(() => expect(rows()).toHaveLength(2));

  // The first fetched id belongs to the newest order, which is one of the two that are still owed.
  const newest = app.getState().order.fetchedIds[0] ?? '';
  // Three payments, one after the other, settle the rest of that order. After the reload just the
  // older one is active.
  for (const _ of ['second', 'third', 'final']) await service.pay(newest);
  app.dispatch(preloadOrders());
  await waitFor(() => expect(rows()).toEqual([expect.stringContaining('Lumen Home')]));
});

// Both ways of asking anew are tried. The checks follow each dispatch at once, while the answer is
// still on its way.
test('what is owed stays in sight while it is read anew', async () => {
  await open('regular');
  await screen.findByText('Total owing');
  app.dispatch(listOrders(true, 'ACTIVE'));
  expect(sees('Total owing')).toBe(true);
  app.dispatch(listOrders());
  expect(sees('Total owing')).toBe(true);
});

// Two ways to owe nothing: never having ordered, and having paid it all. The third column is the
// history's header, or null where the history has rows.
test.each([
  ['new.au', 'First time?', 'First time?'],
  ['paid-off', "You're all paid up!", null],
])('%s owes nothing and reads "%s"', async (name, paymentsDue, history) => {
  await open(name, { flags: { 'available-to-spend': {} } });
  await screen.findByText(paymentsDue);
  // Without instalments the totals are left out, so no row of zeros stands above the empty view.
  expect(sees('Total owing')).toBe(false);
  press('ORDERS');
  expect(sees('No Tolvenar orders?')).toBe(true);
  press('HISTORY');
  if (history) expect(sees(history)).toBe(true);
  else expect(rows()[0]).toMatch(/ Finch & Sons \$24\.00Paid $/);

  // Back on the first tab, both ways out of the empty view are pressed, and the events are
  // expected in that order.
  press('PAYMENTS DUE');
  press('Check Available to Spend');
  expect(app.route().routeName).toBe('availableToSpendModal');
  goBack();
  press('Shop with Tolvenar');
  expect(app.route().routeName).toBe('storeDirectory');
  expect(events.get()).toMatchObject([
    { name: 'Check Available to Spend - Click' },
    { name: 'Clicked Shop Now Empty State', properties: { context: 'Orders' } },
  ]);
});

// The orders are put straight into the store, so their sums can be chosen freely.
test('an active order shows its price after a discount, a paid one its full price', async () => {
  await open('new.au');
  await screen.findByText('First time?');
  const money = (amount: string) => ({ amount, currency: 'AUD' });
  const order = (id: string, owed: string, discount: string) => ({
    id,
    merchantInfo: { name: `Shop ${id}` },
    orderAmount: money('80.00'),
    orderSummary: {
      owed: money(owed),
      totalPromoDiscountAmount: money(discount),
      orderAmountAfterPromoDiscount: money('70.00'),
    },
  });
  // Order 1 has a discount of 10.00 and shows 70.00. Order 2 has none and shows 80.00, although
  // its field for the discounted amount says 70.00. Order 3 owes 0.00, so it moves to the history
  // and shows 80.00 in spite of its discount.
  const data = [
    order('1', '35.00', '10.00'),
    order('2', '40.00', '0.00'),
    order('3', '0.00', '10.00'),
  ];
  // The same data feeds both tabs: what is owed decides in which of them an order appears.
  app.dispatch({ type: LIST_ORDERS_SUCCESS, data });
  press('ORDERS');
  expect(rows()).toEqual(['Shop 1 $70.00$35.00 Remaining', 'Shop 2 $80.00$40.00 Remaining']);
  press('HISTORY');
  expect(rows()).toEqual(['Shop 3 $80.00Paid ']);
  press('Shop 3');
  expect(app.route()).toMatchObject({ routeName: 'order', params: { orderId: '3' } });
});

// The tabs must remain usable, since changing to another one is a way to load again.
test('a failure takes the place of the lists, not of the tabs', async () => {
  await service.failNext('GET consumers/orders', 500);
  await open('regular', { flags: { 'available-to-spend': { logAmplitudeEvent: true } } });
  const message = "Sorry, we couldn't process your request";
  await screen.findByText(message);
  // Prepared before the press, because opening the tab sends the request that should fail.
  await service.failNext('GET consumers/orders', 500);
  press('ORDERS');
  // Right after the press the old message is gone while the new request runs; then the second
  // failure brings it back.
  expect(sees(message)).toBe(false);
  await screen.findByText(message);
  press('Try again');
  await screen.findByText('Otter & Pine');
  expect(rows()).toHaveLength(3);
  // One entry in spite of two failures, a change of tab and another try.
  expect(logged()).toEqual(['Order Management - Check']);

  // Switches the flag while the app runs, to see that the tab survives the change in both
  // directions.
  const redesign = (isOn: boolean) =>
    app.dispatch(setFlagDebugOverrideEnabled('order-redesign-v1', isOn));
  redesign(true);
  expect(sees('Upcoming payments')).toBe(true);
  // A tab that only the redesign has.
  app.dispatch(ordersTabSelected('hardship'));
  redesign(false);
  // The selected tab no longer exists without the redesign, so the choice falls back to ORDERS.
  // getByRole throws if it finds nothing, which makes the line a check of its own.
  screen.getByRole('tab', { selected: true, name: 'ORDERS' });
});

// Draws the list of paid orders as its own route, without the tabs around it.
test('paid orders are loaded page by page, each as the end is reached', async () => {
  await open('regular', { route: 'paidOrders' });
  // While the first page loads, the list must not claim that there are no orders.
  expect(sees('First time?')).toBe(false);
  await waitFor(() => expect(rows()).toHaveLength(7));
  // Nothing but the scroll asks for more: the fetched ids then grow to 15.
  scrollToEnd('paidOrdersList_FlatList');
  await waitFor(() => expect(app.getState().order.fetchedIds).toHaveLength(15));
});

// An empty list is at its end from the start, so a failed first page could set off one request
// after another.
test('when there is no first page, paid orders are not asked for until a press', async () => {
  // Twenty failures outlast the automatic tries, so no late success hides a loop.
  await service.replyNext('GET consumers/orders', { status: 500, times: 20 });
  await open('regular', { route: 'paidOrders' });
  await screen.findAllByText('Try again');
  const count = (type: string) => app.types().filter((each) => each === type).length;
  const last = () => app.types().findLast((type) => type.startsWith('LIST_ORDERS'));
  // Waits until the newest list action is a failure, so that no request is still open when they
  // are counted.
  await waitFor(() => expect(last()).toBe(LIST_ORDERS_FAILURE));
  const asked = count(LIST_ORDERS_REQUEST);
  // Time enough for a loop to show itself. The count must stand still and be below 4.
  await new Promise((later) => setTimeout(later, 100));
  expect(count(LIST_ORDERS_REQUEST)).toBe(asked);
  expect(asked).toBeLessThan(4);

  // Drops the failures that are left, or the press would meet the next one.
  await service.reset();
  fireEvent.click(screen.getAllByText('Try again').at(-1) as Element);
  await waitFor(() => expect(rows()).toHaveLength(7));
});

// The same recovery for the owed payments, with the container opened as a route of its own.
test('payments due that could not be loaded are there after another try', async () => {
  await service.replyNext('GET consumers/payment-schedules/owing', { status: 500, times: 20 });
  await open('regular', { route: 'paymentsDue' });
  await screen.findByText('Try again');
  await service.reset();
  press('Try again');
  await screen.findByText('Total owing');
});

// The limit is held back, so the two halves of the first page can be seen loading apart from each
// other.
test('the top is swiped between two pages, and the phone remembers the one last shown', async () => {
  const flags = { 'otb-limit-transparency': {} };
  await service.hold('GET consumers/limit');
  await open('regular', { flags, countryCode: 'US' });
  await screen.findByText('Pre-approved to spend');
  // A title's parent element holds the half with its sum or spinner, which lets each half be
  // checked alone.
  const half = (title: string) => screen.getByText(title).parentElement as HTMLElement;
  const isCovered = (title: string) => within(half(title)).queryByLabelText('loading') !== null;
  await waitFor(() => expect(isCovered('Total you owe')).toBe(false));
  // The total is there while the limit still waits, so one slow answer doesn't cover both.
  expect(isCovered('Pre-approved to spend')).toBe(true);
  await service.release();
  await waitFor(() => expect(half('Pre-approved to spend').textContent).toMatch(/\$875\.00$/));

  // The dismissal is written to storage, as the text 'true', and the tip leaves the screen.
  press('Got it!');
  await waitFor(() => expect(items.get()[SHOULD_HIDE_VIBILE_LIMIT_INFOTIP]).toBe('true'));
  expect(sees('Got it!')).toBe(false);

  // Sends two scroll events, one past the middle and one at the end: 0.6 and 1 widths towards page
  // 1, 0.4 and 0 towards page 0. It then waits for the stored page, so the swipes don't overlap.
  const swipeTo = async (page: number) => {
    const pager = screen.getByTestId('paymentsSummaryPages');
    for (const way of [0.6, 1]) {
      pager.scrollLeft = (page ? way : 1 - way) * device.width;
      fireEvent.scroll(pager);
    }
    await waitFor(() => expect(items.get()[PAYMENT_SUMMARY_DISPLAY_PREFERENCE]).toBe(`${page}`));
  };
  await swipeTo(1);
  await swipeTo(0);
  await swipeTo(1);
  // One event for each swipe, named after the page that comes into view, although each swipe sends
  // two scroll events.
  expect(logged()).toEqual([
    'Orders - 15/30/60 breakdown - toggled',
    'Orders - Limit Transparency - toggled',
    'Orders - 15/30/60 breakdown - toggled',
  ]);
});

// Runs with the flag's analytics on and off; what is seen must be the same.
test.each([[true], [false]])(
  'under an arrangement the portal shows what is owed (analytics: %s)',
  async (logAmplitudeEvent) => {
    const accountStatus = 'PAYMENT_ARRANGEMENT';
    await open('arrangement.au', {
      accountStatus,
      flags: { 'hardship-payments': { logAmplitudeEvent } },
    });
    fireEvent.click(await screen.findByText('View your payment schedule'));
    await waitFor(() =>
      expect(opened.get()).toEqual(['https://portal.tolvenar.example/au/login-email']),
    );
    // With analytics off the list is empty, so neither the view nor the click may be logged.
    expect(logged()).toEqual(
      logAmplitudeEvent ? ['Viewed - Hardship Payment', 'Clicked - Hardship Payment Schedule'] : [],
    );
    // The notice replaces the instalments, so there are no rows to open or pay.
    expect(screen.queryAllByRole('link')).toEqual([]);
    press('ORDERS');
    expect(sees('View your payment schedule')).toBe(true);
    // The history isn't replaced: the two paid orders remain listed under an arrangement.
    press('HISTORY');
    expect(rows()).toHaveLength(2);
  },
);
