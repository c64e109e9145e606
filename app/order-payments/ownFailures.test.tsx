import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { afterEach, expect, test } from 'vitest';
import { testCards } from '../../server/cards/testCards';
import { accessTokenOf } from '../../tests/accessTokenOf';
import { drawApp } from '../../tests/drawApp';
import { goTo } from '../../tests/goTo';
import { startOwnService } from '../../tests/startOwnService';
import { typedCard } from '../../tests/typedCard';
import { NavigationService } from '../base/navigation/NavigationService';
import { screens as orderScreens } from '../orders/screens';
import * as orders from '../orders/store/actions';
import { ordersRootSaga } from '../orders/workflows/ordersRootSaga';
import { feature as paymentMethods } from '../payment-methods/feature';
import * as cards from '../payment-methods/store/actions';
import { phonePart } from '../platform/phonePart';
import { FETCH_CONSUMER_SUCCESS } from '../profile/store/consumerActions';
import { apiRequestRootSaga } from '../services/workflows/requests';
import { feature } from './feature';
import { screens } from './screens';

const service = await startOwnService();
const { ahead } = phonePart('clock');
let app: ReturnType<typeof drawApp>;
afterEach(async () => {
  app.stop();
  ahead.set(0);
  await service.release();
});

const items = () => app.getState().order.items;
const toasts = () => app.toasts().map(({ message }) => message);
const sees = (text: string | RegExp) => screen.queryAllByText(text).length > 0;
const seen = async (text: string | RegExp) => (await screen.findAllByText(text)).at(-1) as Element;

/** On the orders tab, whose lists are there. */
async function start(flags: string[] = []) {
  app = drawApp({ ...orderScreens, ...screens }, [
    apiRequestRootSaga,
    ordersRootSaga,
    ...Object.values(feature.workflows ?? {}),
    ...Object.values(paymentMethods.workflows ?? {}),
  ]);
  app.turnOn(Object.fromEntries(flags.map((flag) => [flag, {}])));
  const email = 'early-payer@example.com';
  const id = (await service.accounts()).find((account) => account.email === email)?.id;
  app.dispatch(await accessTokenOf(email));
  app.dispatch({ type: FETCH_CONSUMER_SUCCESS, data: { id, countryCode: 'AU' } });
  act(() => NavigationService.navigate('ordersManagement'));
  app.dispatch(cards.fetchCardsConfiguration());
  app.dispatch(cards.listCards());
  await app.seen(orders.AMOUNT_DUE_SUMMARY_SUCCESS);
  await app.seen(orders.LIST_OWING_PAYMENT_SCHEDULES_SUCCESS);
}

const redesign = ['order-redesign-v1', 'payments-redesign-v1'];

function openPaymentOf(shop: string, screenName = 'orderPaymentMain') {
  const order = Object.values(items()).find(({ merchantInfo }) => merchantInfo?.name === shop);
  const owed = Object.values(app.getState().order.owingPaymentSchedules);
  const paymentSchedule = owed.find(({ orderId }) => orderId === order?.id);
  act(() => void goTo(screenName, { title: shop, order, paymentSchedule }));
  return order?.id ?? '';
}

test('a payment that fails is told once, where the consumer is by then, and names its shop', async () => {
  await start(redesign);
  const confirm = 'POST consumers/payment-schedules/card/confirm';
  openPaymentOf('Lumen Home');
  await service.replyNext(confirm, {
    status: 422,
    body: { errorCode: 'card_expiry' },
    delay: 60_000,
  });
  fireEvent.click(await seen('Make payment'));
  await waitFor(async () =>
    expect((await service.requests()).map(({ path }) => path).join()).toMatch(/card\/confirm/),
  );
  act(() => void NavigationService.goBack());
  openPaymentOf('Velo North');
  await seen('Make payment');
  await service.release();
  await waitFor(() => expect(toasts()).toEqual([expect.stringMatching(/^Lumen Home: .*expired/)]));
  expect(sees('Whoops!')).toBe(false);
});

test('a mistyped card that had to wait for its turn is told to who has left its form', async () => {
  await start(redesign);
  openPaymentOf('Lumen Home');
  await service.hold('POST consumers/payment-schedules/card/confirm');
  fireEvent.click(await seen('Make payment'));
  await waitFor(async () =>
    expect((await service.requests()).map(({ path }) => path).join()).toMatch(/card\/confirm/),
  );
  const order = openPaymentOf('Velo North');
  const mistyped = typedCard('4111111111111112');
  const five = { amount: 5, currency: 'AUD' };
  app.dispatch(orders.doOrderPaymentFlow(mistyped, true, false, 'PARTIAL', five, order));
  act(() => void NavigationService.goBack());
  await service.release();
  await waitFor(() => expect(toasts()).toContainEqual(expect.stringMatching(/^Velo North: /)));
});

const visa = typedCard(testCards.visa.number);
/** The redesigned form has one field for month and year. */
const face = { ...visa, cardValidDate: `${visa.cardExpiryMonth}/${visa.cardExpiryYear}` };
const noNumber = 'This is not a valid card number';
test.each([
  ['orderPayment', { ...face, cardNumber: '4111111111111112' }, noNumber],
  ['orderPayment', { ...face, cardExpiryYear: '20' }, 'Expiry date must be in the future'],
  ['orderPaymentMain', { ...face, cardNumber: testCards.discover.number }, noNumber],
])(
  'on %s the form says what is wrong with a new card, and nothing covers it',
  async (name, card, text) => {
    await start();
    openPaymentOf('Lumen Home', name);
    fireEvent.click(await seen(/^(Use a new card|New payment method)$/));
    for (const [field, value] of Object.entries(card)) {
      const input = screen.queryByLabelText(field);
      if (input) fireEvent.change(input, { target: { value } });
    }
    fireEvent.click(await seen(/^(Continue|Make payment)$/));
    await app.seen(orders.ORDER_PAYMENT_FLOW_FAILURE);
    await seen(text);
    expect(sees('Whoops!')).toBe(false);
  },
);

test('an expired card is told also where none is saved and a payment without an answer is looked up first', async () => {
  await start();
  await app.seen(cards.LIST_CARDS_SUCCESS);
  app.dispatch({ type: cards.LIST_CARDS_SUCCESS, data: [] });
  openPaymentOf('Velo North', 'orderPayment');
  app.dispatch(cards.newCardDetailsChanged(visa));
  await service.drop('POST consumers/payment-schedules/card/confirm');
  fireEvent.click(await seen('Continue'));
  fireEvent.click(await seen('Close'));
  ahead.set(2 * 60_000); // by now the first would have arrived
  fireEvent.change(screen.getByLabelText('cardExpiryYear'), { target: { value: '20' } });
  fireEvent.click(await seen('Continue'));
  await seen('Expiry date must be in the future');
});

test.each([[[]], [redesign]])('with %j the lists stay when anything else fails', async (flags) => {
  await start(flags);
  await seen(/Lumen Home/);
  const error = { json: { errorCode: 'unsupported_card_issuer' } };
  for (const type of [
    cards.COMPLETE_CARD_ADD_FAILURE,
    'THREEDS_INIT_REQUEST_FAILURE',
    orders.ORDER_PAYMENT_SCHEDULES_FAILURE,
    orders.GET_ORDER_FAILURE,
    orders.ORDER_PAYMENT_FLOW_FAILURE,
  ]) {
    app.dispatch({ type, error });
    expect([type, sees(/Lumen Home/), sees('Try again')]).toEqual([type, true, false]);
  }
  app.dispatch({
    ...orders.getOrderPaymentSchedules('unknown'),
    type: 'ORDER_PAYMENT_SCHEDULES_REQUEST',
  });
  expect(sees(/Lumen Home/)).toBe(true);
});

const dues = () =>
  screen.getAllByRole('checkbox', { hidden: true }).map((box) => box.getAttribute('aria-label'));

test('what was paid elsewhere is gone from the choice, and from the amount', async () => {
  await start(redesign);
  const order = Object.values(items()).find(
    ({ merchantInfo }) => merchantInfo?.name === 'Lumen Home',
  );
  const orderId = order?.id ?? '';
  act(() => void goTo('orderMain', { orderId }));
  fireEvent.click(await seen('Make a payment'));
  await waitFor(() => expect(dues()).toHaveLength(4));
  fireEvent.click(await seen(/^Pay \$/));
  for (const _ of ['first', 'second']) await service.pay(orderId);
  fireEvent.click(await seen('Make payment'));
  await seen('The order has no outstanding payments remaining.');
  fireEvent.click(await seen('Close'));
  act(() => void NavigationService.goBack());
  await waitFor(() => expect(dues()).toEqual(['Third payment', 'Final payment']));

  fireEvent.click(await seen('Or make a custom payment'));
  fireEvent.change(screen.getByLabelText('Custom payment amount'), { target: { value: '99' } });
  await seen(/between \$0\.01 and \$50\.20/);
  for (const _ of dues()) await service.pay(orderId);
  app.dispatch(orders.reloadOrderPaymentSchedules(orderId));
  await seen('The order has no outstanding payments remaining.');
  expect(screen.queryByLabelText('Custom payment amount')).toBeNull();
});
