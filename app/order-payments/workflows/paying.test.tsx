import { runSaga } from 'redux-saga';
import { describe, expect, test, vi } from 'vitest';
import { testCards } from '../../../server/cards/testCards';
import { appUnderTest, arrivalAt, pass, route, until } from '../../../tests/appUnderTest';
import { goTo } from '../../../tests/goTo';
import { typedCard } from '../../../tests/typedCard';
import { PAYMENTS_IN_DOUBT } from '../../base/constants/storageKeys';
import { getRoute } from '../../base/navigation/activeRoute';
import { isOpen } from '../../base/navigation/isOpen';
import { leave } from '../../base/navigation/leave';
import { NavigationService } from '../../base/navigation/NavigationService';
import type { NavigationRoute } from '../../base/navigation/records';
import type { CountryCode } from '../../base/settings';
import { initiateGetPreApprovalSummaryFlow } from '../../instore/store/actions';
import { CREDENTIAL_RECEIVED, SIGN_OUT_SUCCESS, signOut } from '../../login/store/actions';
import { getAuthToken } from '../../login/store/selectors';
import * as orders from '../../orders/store/actions';
import { getUnpaidPaymentSchedules } from '../../orders/store/orderSchedules';
import type { PaymentScheduleRecord } from '../../orders/store/records';
import { selectBankAccount } from '../../payment-methods/bank-accounts/store/actions';
import {
  LIST_CARDS_SUCCESS,
  listCards,
  newCardDetailsChanged,
} from '../../payment-methods/store/actions';
import type { CardParams, ThreeDSContinuation } from '../../payment-methods/store/records';
import { userCompleted3DS } from '../../payment-methods/store/threeDSActions';
import { phonePart } from '../../platform/phonePart';
import { GET_CREDIT_LIMIT_REQUEST } from '../../profile/store/creditLimitActions';
import { doOrderChangePreferredCard } from '../../services/api/orders';
import { APP_DID_ENTER_FOREGROUND } from '../../services/device/store/actions';
import { setFlags } from '../../services/flags/store/actions';
import { QUEUE_TOAST } from '../../ui/toast/store/actions';
import { confirmOrderPayment } from './paymentCalls';

const app = appUnderTest();
const { events } = phonePart('reports');
const { items } = phonePart('storage');
const slice = () => app.store.getState().order;

const TOKEN_LIFE = 15 * 60_000;
const INIT = 'POST consumers/orders/*/custom-payment/init';
const CONFIRM = 'POST consumers/orders/*/custom-payment/confirm';
const METHOD = 'POST consumers/orders/*/payment-method/*';
const READING = 'GET consumers/orders/*/payment-schedules';
const OWING = 'GET consumers/payment-schedules/owing';
const UH_OH = 'Uh-oh, something went wrong with your payment. Please try again.';
const owe = (amount: string) => `You now owe ${amount} on this order. Nothing else was paid.`;
const wentThrough = (owed: string) => `Your earlier payment went through. ${owe(owed)}`;
const visa = { token: 'card-visa-1234', cardSecurityCode: null };
const mastercard = { token: 'card-mastercard-5678', cardSecurityCode: '737' };

let orderId: string;
let unpaid: PaymentScheduleRecord[];

/** On the screen, for the order of 100 of which 75 are owed. */
async function open(screen = 'orderPaymentMain', country: CountryCode = 'AU', ...flags: string[]) {
  await app.startIn(country);
  await app.logIn(`${country.toLowerCase()}@example.com`);
  app.store.dispatch(setFlags(Object.fromEntries(flags.map((flag) => [flag, { enabled: true }]))));
  orderId = (await app.service.openOrders()).find(({ owedCents }) => owedCents === 7500)?.id ?? '';
  app.store.dispatch(orders.getOrderPaymentSchedules(orderId));
  await until(() => expect(slice().currentOrderId).toBe(orderId));
  await until(() => expect(app.store.getState().cards.configuration).not.toEqual([]));
  unpaid = getUnpaidPaymentSchedules(slice(), orderId) ?? [];
  goTo(screen);
  events.set([]);
}

const newCard = ({ number }: { number: string } = testCards.visa) => typedCard(number);

const payAmount = (amount: number, card: CardParams = visa) =>
  app.store.dispatch(
    orders.doOrderPaymentFlow(
      card,
      'cardNumber' in card,
      false,
      'PARTIAL',
      { amount, currency: unpaid[0]?.summary.owed.currency },
      orderId,
    ),
  );
const payInstalment = (place: number, backRoute?: string, card: CardParams = visa) => {
  const instalment = unpaid[place] as PaymentScheduleRecord;
  app.store.dispatch(
    orders.doOrderPaymentFlow(card, false, false, undefined, instalment, orderId, backRoute),
  );
};
const changeTo = (card: CardParams) =>
  app.store.dispatch(
    orders.orderChangePreferredCard(orderId, card, 'cardNumber' in card, false, unpaid),
  );

/** What the consumer reads when the spinner has gone: the modal's text, or nothing. */
async function failure() {
  await until(() => expect(slice().isPosting).toBe(false));
  const text = slice().showFailureModal ? slice().errorMessage : null;
  app.store.dispatch(orders.closeOrderErrorModal());
  return text;
}
const taken = async () => (await app.service.takenPayments()).map(({ cents }) => cents);
const sent = async (ending: string) =>
  (await app.service.requests()).filter(({ path }) => path.endsWith(ending));
const toasts = () => app.store.toasts();
const told = (name: string) =>
  events.get().flatMap((event) => (event.name === name ? [event.properties] : []));

async function answerBank(answer: 'approved' | 'declined') {
  await arrivalAt('addCard3DSWebView');
  const { threeDSChallenge, threeDSOrigin } = app.store.getState().cards;
  await fetch(`${threeDSChallenge?.challengeUri}/${answer}`, { redirect: 'manual' });
  const { params } = getRoute(NavigationService.state()) as NavigationRoute;
  expect(JSON.stringify(params)).not.toContain(testCards.visa.number);
  const completion = userCompleted3DS(threeDSOrigin ?? 'PROFILE', params as ThreeDSContinuation);
  app.store.dispatch(completion);
  app.store.dispatch(completion);
}

async function turnToAnotherOrder() {
  const others = await app.service.openOrders();
  orderId = others.find(({ id, owedCents }) => id !== orderId && owedCents > 500)?.id ?? '';
}

describe('a payment', () => {
  test.each([
    ['orderMain', ['order-redesign-v1']],
    ['order', []],
  ])('is made once for two presses, and ends on %s', async (orderRoute, flags) => {
    await open('orderInstallmentPayment', 'AU', ...flags);
    goTo('orderPaymentMain');
    payAmount(75);
    payAmount(75);
    expect(await failure()).toBeNull();
    expect(await sent('/init')).toHaveLength(1);
    expect(await taken()).toEqual([7500]);
    expect(getRoute(NavigationService.state())).toMatchObject({
      routeName: orderRoute,
      params: { orderId, title: `ONLINE # ${orderId}`, orderPaid: true },
    });
    expect([isOpen('orderPaymentMain'), isOpen('orderInstallmentPayment')]).toEqual([false, false]);
    expect(told('Order Pay Instalment')).toEqual([
      { paymentMethod: 'CREDIT_CARD', status: 'Success' },
    ]);
  });

  test('leads back when asked to, and the limit is read 31 seconds after the last one', async () => {
    await open();
    const before = app.count(GET_CREDIT_LIMIT_REQUEST);
    payInstalment(0, 'orders');
    await failure();
    expect(route()).toBe('ordersManagement');
    expect((await sent('card/confirm'))[0]?.headers).toHaveProperty('x-seon-device-info');
    await pass(20);
    payInstalment(1, 'orders');
    await failure();
    await pass(30);
    expect(app.count(GET_CREDIT_LIMIT_REQUEST)).toBe(before);
    await pass(1);
    expect(app.count(GET_CREDIT_LIMIT_REQUEST)).toBe(before + 1);
    expect(await taken()).toEqual([2500, 2500]);
  });

  test('stands although the orders cannot be read again', async () => {
    await open();
    await app.service.failNext('GET consumers/amount-due-summary', 500);
    payAmount(1);
    expect(await failure()).toBeNull();
    expect(toasts()).toMatchObject([{ message: 'Your payment was successfully made!' }]);
    const readings = async () =>
      [
        await app.asked('GET consumers/amount-due-summary'),
        await app.asked('GET consumers/orders'),
      ].map(({ length }) => length);
    const [sums = 0, lists] = await readings();
    await pass(4);
    await until(async () => expect(await readings()).toEqual([sums + 1, lists]));
  });

  /** It is answered, but the order can't be read afterwards. */
  async function payUnseen(amount: number) {
    await app.service.hold(CONFIRM);
    payAmount(amount);
    await until(async () => expect(await taken()).toHaveLength(1));
    for (const reading of [READING, 'GET consumers/orders', OWING] as const) {
      await app.service.failNext(reading, 500);
    }
    await app.service.release();
    expect(await failure()).toBeNull();
  }

  test.each([10, 20])(
    'whose order still shows the old debt is told before another one of %d is made',
    async (next) => {
      await open();
      await payUnseen(10);
      goTo('orderPaymentMain', { order: slice().items[orderId] });
      payAmount(next);
      expect(await failure()).toBe(wentThrough('$65.00'));
      expect(await taken()).toEqual([1000]);
      payAmount(next);
      expect([await failure(), await taken()]).toEqual([null, [1000, next * 100]]);
    },
  );

  test('shows in its order by itself as soon as that can be read, and is told no second time', async () => {
    await open();
    await payUnseen(10);
    expect([route(), slice().items[orderId]?.orderSummary?.owed.amount]).toEqual(['order', 75]);
    await until(async () => {
      await pass(1);
      expect(slice().items[orderId]?.orderSummary?.owed.amount).toBe(65);
    });
    goTo('orderPaymentMain', { order: slice().items[orderId] });
    payAmount(10);
    expect([await failure(), await taken()]).toEqual([null, [1000, 1000]]);
    expect(toasts()).toHaveLength(2);
  });

  test('that fails names its reason, takes nothing and stays on its screen', async () => {
    await open();
    const upset = app.service.upsetNextPayment;
    const tries = [
      [newCard({ number: '4111111111111112' }), null], // its form tells
      [newCard(testCards.noFunds), 'There seems to be a problem with your payment details.'],
      [newCard(testCards.foreign), 'Card type is not supported.'],
      [visa, UH_OH, () => app.service.drop('POST tokenize')],
      [visa, "Sorry, we couldn't process this payment", () => upset('not_found')],
      [visa, UH_OH, () => upset('no_address')],
      [visa, UH_OH, () => upset('server_error')],
    ] as const;
    for (const [card, text, prepare] of tries) {
      await prepare?.();
      payAmount(10, card);
      expect(await failure()).toBe(text);
    }
    expect(await sent('/init')).toHaveLength(tries.length - 1);
    await pass(90); // nobody knows what became of the last one
    await app.service.pay(orderId);
    payInstalment(0);
    expect(await failure()).toBe(`Your earlier payment may have gone through. ${owe('$50.00')}`);
    payInstalment(0);
    expect(await failure()).toBe('The order has no outstanding payments remaining.');
    expect([await taken(), toasts(), route()]).toEqual([[], [], 'orderPaymentMain']);
    expect(told('Order Pay Instalment')).toHaveLength(tries.length + 2);
  });

  test.each([
    [INIT, UH_OH],
    ['POST tokenize', UH_OH],
    ['POST consumers/threeDS/initiate', /^Sorry, we're unable to complete this request right now/],
    ['POST consumers/threeDS/finalise', /^Sorry, we're unable to complete this request right now/],
  ] as const)('blames neither card nor bank when %s gets no answer', async (call, text) => {
    await open('orderPaymentMain', 'GB', '3DS-enabled');
    const mishaps = [() => app.service.failNext(call, 503), () => app.service.drop(call)];
    for (const provoke of mishaps) {
      await provoke();
      payAmount(10, newCard());
      if (call.endsWith('finalise')) await answerBank('approved');
      expect(await failure()).toEqual(
        typeof text === 'string' ? text : expect.stringMatching(text),
      );
    }
    expect(await taken()).toEqual([]);
  });

  test('blames no card behind Apple Pay when its exchange gets no answer, and is then made', async () => {
    await open('orderPaymentMain', 'AU', 'apple-pay-servicing', 'apple-pay-standard');
    const sheet = phonePart('applePay');
    for (const [provoke, text] of [
      [() => app.service.failNext('POST payment-sources', 503), UH_OH],
      [() => app.service.drop('POST payment-sources'), UH_OH],
      [() => undefined, null],
    ] as const) {
      await provoke();
      const money = { amount: 10, currency: 'AUD' };
      const nothing = { token: '', cardSecurityCode: null };
      app.store.dispatch(
        orders.doOrderPaymentFlow(nothing, false, true, 'PARTIAL', money, orderId),
      );
      await until(() => expect(sheet.shown.get()).not.toBeNull());
      sheet.pay();
      expect(await failure()).toBe(text);
    }
    expect(await taken()).toEqual([1000]);
  });

  test.each([
    ['an instalment', () => payInstalment(0)],
    ['more than is left', () => payAmount(60)],
  ])('of %s, after one made elsewhere, brings the order up to date', async (_, pay) => {
    await open();
    await app.service.pay(orderId);
    pay();
    expect(await failure()).toEqual(expect.any(String));
    await until(() => expect(slice().items[orderId]?.orderSummary?.owed.amount).toBe(50));
  });

  test.each([
    ['can’t be read is not confirmed', { status: 503 }, UH_OH, []],
    ['tells no sum is made', { status: 200, body: {} }, null, [2500]],
  ])('of an order that %s', async (_, reply, text, payments) => {
    await open();
    await app.service.replyNext(READING, reply);
    payAmount(25);
    expect([await failure(), await taken()]).toEqual([text, payments]);
    await pass(90);
    expect(await sent('/confirm')).toHaveLength(payments.length);
    payAmount(25);
    expect([await failure(), await taken()]).toEqual([null, [...payments, 2500]]);
  });

  test('renews a token that has run out, and sends nothing when that fails', async () => {
    await open();
    await until(() => expect(app.count(CREDENTIAL_RECEIVED)).toBe(1));
    const token = () => getAuthToken(app.store.getState())?.accessToken;
    const first = token();
    vi.setSystemTime(Date.now() + TOKEN_LIFE);
    payAmount(5);
    expect(await failure()).toBeNull();
    expect(token()).not.toBe(first);

    await app.service.revoke('au@example.com');
    vi.setSystemTime(Date.now() + TOKEN_LIFE);
    payAmount(5);
    await failure();
    expect([await taken(), (await sent('/init')).length]).toEqual([[500], 1]);
  });

  test('ends at a sign-out', async () => {
    await open();
    await app.service.hold(INIT);
    payAmount(5);
    await until(async () => expect(await sent('/init')).toHaveLength(1));
    app.store.dispatch({ type: SIGN_OUT_SUCCESS });
    await app.service.release();
    await app.logIn('nz@example.com');
    expect([await sent('/tokenize'), await taken(), toasts()]).toEqual([[], [], []]);
  });

  test('with a new card in Great Britain waits for the bank, and is confirmed once', async () => {
    await open('orderPaymentMain', 'GB', '3DS-enabled');
    payAmount(10, newCard(testCards.noCheck));
    expect(await failure()).toMatch(/^Sorry, we're unable/);
    payAmount(10, newCard());
    await answerBank('declined');
    expect(await failure()).toMatch(/^Authentication failed/);
    expect([route(), told('Order Pay Instalment')]).toEqual(['orderPaymentMain', []]);

    payAmount(10, newCard());
    await answerBank('approved');
    expect(await failure()).toBeNull();
    expect([route(), isOpen('addCard3DSWebView')]).toEqual(['order', false]);
    payAmount(11, newCard(testCards.noChallenge));
    await failure();
    payAmount(12);
    await failure();
    expect(await taken()).toEqual([1000, 1100, 1200]);
    expect(await sent('finalise')).toHaveLength(2);
    expect((await sent('initiate')).map(({ body }) => body)).toMatchObject(
      Array(4).fill({ saveCard: false, workflow: 'PAYNOW' }),
    );
  });

  test('passes the bank’s check while the payment of another order is still being completed', async () => {
    await open('orderPaymentMain', 'GB', '3DS-enabled');
    await app.service.hold('GET consumers/amount-due-summary');
    payAmount(10, newCard());
    await answerBank('approved');
    await until(async () => expect(await taken()).toEqual([1000]));
    await turnToAnotherOrder();
    payAmount(5, newCard());
    await answerBank('approved');
    await until(async () => expect(await taken()).toEqual([1000, 500]));
    await app.service.release();
    expect([await failure(), isOpen('addCard3DSWebView')]).toEqual([null, false]);
  });

  test('leaves the bank’s page open that another order’s payment has opened meanwhile', async () => {
    await open('orderPaymentMain', 'GB', '3DS-enabled');
    await app.service.hold(CONFIRM);
    payAmount(10, newCard());
    await answerBank('approved');
    await until(async () => expect(await sent('/confirm')).toHaveLength(1));
    leave('addCard3DSWebView');
    await turnToAnotherOrder();
    payAmount(5, newCard());
    await arrivalAt('addCard3DSWebView');
    await app.service.release();
    await app.store.seen(orders.ORDER_PAYMENT_FLOW_SUCCESS);
    expect(isOpen('addCard3DSWebView')).toBe(true);
  });

  test('opens the bank’s page only once the app is in front again', async () => {
    await open('orderPaymentMain', 'GB', '3DS-enabled');
    payAmount(10, newCard());
    goTo('splashScreen');
    await until(() => expect(told('Viewed 3DS verification Initiate')).toHaveLength(1));
    app.store.dispatch({ type: APP_DID_ENTER_FOREGROUND });
    await answerBank('declined');
    expect([await failure(), route()]).toEqual([
      expect.stringMatching(/failed/),
      'orderPaymentMain',
    ]);
  });
});

test('an open order that could not be read is read once the phone is online', async () => {
  await open('orderMain');
  await app.service.pay(orderId);
  app.connect('offline');
  app.store.dispatch(orders.getOrderPaymentSchedules(orderId));
  await app.store.seen(orders.ORDER_PAYMENT_SCHEDULES_FAILURE);
  await pass(30);
  const owed = () => slice().items[orderId]?.orderSummary?.owed.amount;
  expect(owed()).toBe(75);
  app.connect('wifi');
  await until(() => expect(owed()).toBe(50));
});

test('a payment’s toast stays, though a word about the account was still due', async () => {
  await open('ordersManagement', 'AU', 'otb-limit-transparency');
  await app.service.failNext('GET consumers/amount-due-summary', 503);
  app.store.dispatch(orders.preloadOrders());
  await app.store.seen(orders.AMOUNT_DUE_SUMMARY_FAILURE);
  goTo('orderPaymentMain');
  payAmount(10);
  await arrivalAt('order');
  const read = app.count(orders.AMOUNT_DUE_SUMMARY_SUCCESS);
  await pass(4);
  await until(() => expect(app.count(orders.AMOUNT_DUE_SUMMARY_SUCCESS)).toBeGreaterThan(read));
  expect(toasts()).toMatchObject([{ message: expect.stringMatching(/successfully made/) }]);
});

test('who has left a payment hears of its success where they are', async () => {
  await open();
  await app.service.hold(CONFIRM);
  payAmount(10);
  await until(async () => expect(await taken()).toEqual([1000]));
  NavigationService.goBack();
  NavigationService.navigate('stores');
  await app.service.release();
  expect(await failure()).toBeNull();
  expect([toasts().length, route()]).toEqual([1, 'storeDirectory']);
});

test.each([
  ['orderPaymentMain', () => payAmount(10), CONFIRM],
  ['orderChangePreferredCard', () => changeTo(mastercard), METHOD],
] as const)(
  'a success leaves %s open if that is about another order now, with the card that is typed there',
  async (screen, press, call) => {
    await open(screen);
    await app.service.hold(call);
    press();
    NavigationService.goBack();
    goTo(screen, { order: { id: '1' }, orderNumber: '1' });
    app.store.dispatch(newCardDetailsChanged({ cardNumber: '5555' }));
    await app.service.release();
    await app.store.seen(QUEUE_TOAST);
    expect(app.store.getState().cards.newCard.cardNumber).toBe('5555');
    expect([await failure(), route()]).toEqual([null, screen]);
  },
);

describe('a confirm without an answer', () => {
  /** The service takes it; the app times out, and then can't read the order. */
  async function payUnheard(pay: () => void, confirm: `POST ${string}` = CONFIRM) {
    await app.service.hold(confirm);
    pay();
    await until(async () => expect(await taken()).toHaveLength(1));
    await app.service.failNext(READING, 503);
    await pass(17);
    expect(await failure()).toBe(UH_OH);
  }

  test('is a success when the order owes that much less', async () => {
    await open();
    await app.service.upsetNextPayment('unanswered');
    payAmount(12.5);
    await until(async () => expect(await taken()).toEqual([1250]));
    await pass(17);
    expect(await failure()).toBeNull();
    expect(toasts()).toHaveLength(1);
  });

  test('is a failure when another device had paid as much', async () => {
    await open();
    await app.service.pay(orderId);
    await app.service.failNext(CONFIRM, 502);
    payAmount(25);
    expect(await failure()).toBe(UH_OH);
    payAmount(25);
    expect([await failure(), await taken()]).toEqual([null, [2500]]);
  });

  test.each([
    ['the same card', visa],
    ['another card', mastercard],
  ])('is no success when an equal instalment is collected: %s pays', async (_, card) => {
    await open();
    await app.service.failNext('POST consumers/payment-schedules/card/confirm', 502);
    payInstalment(1);
    expect(await failure()).toBe(UH_OH);
    await app.service.pay(orderId); // the first one
    goTo('orderMain', { orderId });
    app.store.dispatch(orders.getOrderPaymentSchedules(orderId));
    await until(() => expect(slice().items[orderId]?.orderSummary?.owed.amount).toBe(50));
    expect(toasts()).toEqual([]);
    await pass(90);
    goTo('orderPaymentMain');
    payInstalment(1, undefined, card);
    expect([await failure(), await taken()]).toEqual([null, [2500]]);
    expect((await app.service.openOrders()).find(({ id }) => id === orderId)?.owedCents).toBe(2500);
  });

  test('is looked up at the next press, whatever the card; nothing is sent before that works', async () => {
    await open();
    await payUnheard(() => payAmount(12.5));
    await app.service.failNext(READING, 503);
    payAmount(12.5);
    expect(await failure()).toBe(UH_OH);
    payAmount(12.5, mastercard);
    expect(await failure()).toBeNull();
    expect([await taken(), toasts().length]).toEqual([[1250], 1]);
    expect(await sent('/confirm')).toHaveLength(1);

    payAmount(12.5);
    await failure();
    expect(await taken()).toEqual([1250, 1250]);
  });

  test('is not made twice when the order has changed otherwise, too', async () => {
    await open();
    await payUnheard(() => payAmount(10));
    await app.service.pay(orderId);
    payAmount(10);
    expect(await failure()).toBeNull();
    expect(await taken()).toEqual([1000]);
  });

  test('that never arrived is repeated with the same card', async () => {
    await open();
    await app.service.drop(CONFIRM);
    payAmount(12.5);
    expect(await failure()).toBe(UH_OH);
    payAmount(12.5);
    expect(await failure()).toBeNull();
    expect(await taken()).toEqual([1250]);
    expect(await sent('/init')).toHaveLength(1);
  });

  test.each([
    ['another card', () => payAmount(12.5, mastercard)],
    ['another amount', () => payAmount(10)],
    ['an instalment', () => payInstalment(0)],
  ])('lets %s wait while it may still arrive', async (_, payOtherwise) => {
    await open();
    await payTooSlowly();
    await pass(60);
    payOtherwise();
    expect(await failure()).toMatch(/try again in two minutes\.$/);
    expect(await sent('/init')).toHaveLength(1);
    await pass(30);
    payOtherwise();
    expect(await failure()).toBeNull();
    expect(await taken()).toHaveLength(1);
  });

  /** The first confirm is still on its way, until `arrive`. */
  async function payTooSlowly() {
    await app.service.failNext(CONFIRM, 408);
    payAmount(12.5);
    expect(await failure()).toBe(UH_OH);
  }
  async function arrive() {
    const [first] = await sent('/confirm');
    const { traceId } = Object(first?.body);
    const payment = { orderId, instalmentIds: '', traceId };
    await runSaga({ getState: app.store.getState }, confirmOrderPayment, payment).toPromise();
  }

  test.each([
    [
      'a sign-out',
      async () => {
        app.store.dispatch(signOut());
        await arrivalAt('launchRoot');
        await app.logIn();
      },
    ],
    [
      'the end of the app',
      async () => {
        app.start();
        await arrivalAt('storeDirectory');
        await until(() => expect(app.consumer.id).toBeTruthy());
      },
    ],
  ])('outlives %s, and the next try is the same payment', async (_, end) => {
    await open();
    await until(() => expect(app.count(CREDENTIAL_RECEIVED)).toBe(1));
    await app.service.replyNext(CONFIRM, { status: 504, delay: 60_000 });
    payAmount(12.5);
    await until(async () => expect(await sent('/confirm')).toHaveLength(1));
    expect(JSON.stringify(items.get())).not.toContain(visa.token);
    await end();
    goTo('orderPaymentMain');
    payAmount(20);
    expect(await failure()).toMatch(/^An earlier payment may still go through/);
    payAmount(12.5);
    expect(await failure()).toBeNull();
    await arrive();
    expect(await taken()).toEqual([1250]);
  });

  const hours = (count: number) => count * 3_600_000;
  test.each([
    ['is met again', {}, []],
    ['is not met by another consumer', { consumerId: 'another' }, [1250]],
    ['is over after two hours', { since: Date.now() - hours(2) }, [1250]],
    ['is over once the clock was set back', { since: Date.now() + hours(3) }, [1250]],
    ['is over when nobody knows since when it is', { since: undefined }, [1250]],
  ])('that the phone has kept %s', async (_, differing, payments) => {
    await open();
    await until(() => expect(app.count(CREDENTIAL_RECEIVED)).toBe(1));
    const kept = {
      consumerId: app.consumer.id,
      orderId,
      instalmentIds: '',
      cents: 1250,
      owedBefore: 7500 + 1250,
      traceId: '1',
      since: Date.now(),
      ...differing,
    };
    items.set({ ...items.get(), [PAYMENTS_IN_DOUBT]: JSON.stringify([null, kept]) });
    app.start();
    await arrivalAt('storeDirectory');
    goTo('orderPaymentMain');
    payAmount(12.5);
    expect([await failure(), await taken()]).toEqual([null, payments]);
  });

  test('stays in doubt when its repeat is only turned away', async () => {
    await open();
    await payTooSlowly();
    await app.service.failNext(CONFIRM, 429, 'too_many_requests');
    payAmount(12.5);
    expect(await failure()).not.toBeNull();
    await arrive();
    payAmount(12.5);
    expect([await failure(), await taken()]).toEqual([null, [1250]]);
  });

  test('is over when its repeat is refused', async () => {
    await open();
    await payTooSlowly();
    await app.service.failNext(CONFIRM, 422, 'card_expiry');
    payAmount(12.5);
    expect(await failure()).toMatch(/^This card has expired/);
    payAmount(12.5);
    expect([await failure(), await taken()]).toEqual([null, [1250]]);
    expect(await sent('/init')).toHaveLength(2);
  });

  test('is not made twice when it arrives while the bank checks another card', async () => {
    await open('orderPaymentMain', 'GB', '3DS-enabled');
    await payTooSlowly();
    await pass(90);
    payAmount(12.5, newCard());
    await arrivalAt('addCard3DSWebView');
    await arrive();
    await answerBank('approved');
    expect([await failure(), await taken()]).toEqual([null, [1250]]);
  });

  test('does not pass for another instalment of the same amount, and is told before that is paid', async () => {
    await open();
    await payUnheard(() => payInstalment(0), 'POST consumers/payment-schedules/card/confirm');
    payInstalment(1);
    expect(await failure()).toBe(wentThrough('$50.00'));
    expect(await taken()).toEqual([2500]);
    payInstalment(1);
    expect([await failure(), await taken()]).toEqual([null, [2500, 2500]]);
  });

  test.each([
    ['was made', 60, /^Your earlier payment went through\. You now owe \$62\.50 /],
    ['may have been made beside one elsewhere', 90, /may have gone .* You now owe \$50\.00 /],
  ])('that %s is told before another amount is paid', async (_, seconds, text) => {
    await open();
    await payTooSlowly();
    await arrive();
    if (seconds === 90) await app.service.pay(orderId);
    await pass(seconds);
    payAmount(20);
    expect(await failure()).toMatch(text);
    expect(await taken()).toEqual([1250]);
    payAmount(20);
    expect([await failure(), await taken()]).toEqual([null, [1250, 2000]]);
  });

  test('that arrives while the bank checks the card for another amount stops that', async () => {
    await open('orderPaymentMain', 'GB', '3DS-enabled');
    await payTooSlowly();
    await pass(90);
    payAmount(10, newCard());
    await arrivalAt('addCard3DSWebView');
    await arrive();
    await answerBank('approved');
    expect([await failure(), await taken()]).toEqual([wentThrough('£62.50'), [1250]]);
  });

  test('is told by the order’s screen, also when it arrives after the phone has looked', async () => {
    await open();
    await payTooSlowly();
    goTo('orderMain', { orderId });
    await pass(3);
    await until(() => expect(app.count(orders.LIST_OWING_PAYMENT_SCHEDULES_SUCCESS)).toBe(1));
    await arrive();
    expect(toasts()).toEqual([]);
    await pass(90);
    const message = wentThrough('$62.50');
    await until(() => expect(toasts()).toMatchObject([{ message, pressToDismiss: true }]));
    goTo('orderPaymentMain');
    payAmount(12.5);
    expect([await failure(), await taken()]).toEqual([null, [1250, 1250]]);
  });

  test('is told at the press when the payment began in a list that has been read anew', async () => {
    await open();
    await payUnheard(() => payAmount(12.5));
    leave('orderPaymentMain');
    NavigationService.navigate('orders');
    await until(() => expect(slice().items[orderId]?.orderSummary?.owed.amount).toBe(62.5));
    goTo('orderPaymentMain', { order: slice().items[orderId] });
    payInstalment(1);
    expect(await failure()).toBe(wentThrough('$62.50'));
    expect(await taken()).toEqual([1250]);
  });

  test('lets the tabs that show amounts ask for them anew', async () => {
    await open();
    app.store.dispatch(initiateGetPreApprovalSummaryFlow('BARCODE'));
    const summary = () => app.store.getState().preApprovals.preApprovalSummary;
    await until(() => expect(summary()).not.toBeNull());
    await payUnheard(() => payAmount(12.5));
    expect(summary()).toBeNull();
    const reads = app.count(orders.PRELOAD_ORDERS);
    leave('orderPaymentMain');
    NavigationService.navigate('orders');
    expect([route(), app.count(orders.PRELOAD_ORDERS)]).toEqual(['ordersManagement', reads + 1]);
    await until(() => expect(slice().items[orderId]?.orderSummary?.owed.amount).toBe(62.5));
    NavigationService.navigate('profile');
    NavigationService.navigate('orders');
    expect([route(), app.count(orders.PRELOAD_ORDERS)]).toEqual(['ordersManagement', reads + 1]);
  });

  test('is settled once the order’s screen has shown it', async () => {
    await open();
    await payUnheard(() => payAmount(12.5));
    goTo('orderMain', { orderId });
    app.store.dispatch(orders.getOrderPaymentSchedules(orderId));
    await until(() => expect(slice().items[orderId]?.orderSummary?.owed.amount).toBe(62.5));
    payAmount(12.5);
    await failure();
    expect(await taken()).toEqual([1250, 1250]);
  });

  test.each([
    ['orderDetail', 'old', [1250]],
    ['orderDetail', 'new', [1250, 1250]],
    ['orderInstallmentPayment', 'old', [1250]],
    ['orderInstallmentPayment', 'new', [1250, 1250]],
  ])('and %s, opened with %s amounts: the service takes %j', async (screen, amounts, payments) => {
    await open();
    await payUnheard(() => payAmount(12.5));
    const order = () => slice().items[orderId];
    const old = order();
    app.store.dispatch(orders.getOrderPaymentSchedules(orderId));
    await until(() => expect(order()?.orderSummary?.owed.amount).toBe(62.5));
    goTo(screen, { order: amounts === 'old' ? old : order() });
    payAmount(12.5);
    await failure();
    expect(await taken()).toEqual(payments);
  });
});

describe('a change of method', () => {
  const method = () => slice().items[orderId]?.orderPayment;
  const becomes = (truncatedNumber: string) =>
    until(() => expect(method()).toMatchObject({ truncatedNumber }));

  test.each([
    [['order-redesign-v1'], ' - V2', { message: 'Your card has successfully changed!' }],
    [[], '', { message: 'Your card is successfully changed!', duration: undefined }],
  ])('with the flags %j is sent once, and closes its screen alone', async (flags, end, toast) => {
    await open('orderChangePreferredCard', 'AU', ...flags);
    changeTo(mastercard);
    changeTo(mastercard);
    await becomes('5678');
    expect(await sent(mastercard.token)).toMatchObject([{ body: null }]);
    expect([route(), toasts()]).toMatchObject(['ordersManagement', [toast]]);
    expect(told(`Order Change Payment${end}`)).toEqual([
      { paymentMethod: 'CREDIT_CARD', status: 'Success' },
    ]);
  });

  test('whose order can’t be read again leaves it the current one; a payment from a list makes none current', async () => {
    await open('orderChangePreferredCard');
    await app.service.failNext(READING, 503);
    changeTo(mastercard);
    await app.store.seen(orders.ORDER_PAYMENT_SCHEDULES_FAILURE);
    expect(slice().currentOrderId).toBe(orderId);

    app.store.dispatch(orders.clearOrder());
    goTo('orderPayment');
    payInstalment(0, 'orders');
    expect([await failure(), await taken()]).toEqual([null, [2500]]);
    expect(slice().currentOrderId).toBeNull();
  });

  test.each([
    ['is in front', () => undefined],
    ['was left', () => NavigationService.goBack()],
  ])('that a later reading shows ends no payment whose screen %s', async (_, move) => {
    await open('orderChangePreferredCard');
    await app.service.failNext(METHOD, 504);
    changeTo(mastercard);
    expect(await failure()).toBeNull();
    const { accessToken = '' } = getAuthToken(app.store.getState()) ?? {};
    await doOrderChangePreferredCard(accessToken, 'OCEANIA')(orderId, mastercard.token);

    await pass(10);
    goTo('orderPaymentMain');
    await app.service.hold(INIT);
    payAmount(5);
    await until(async () => expect(await sent('/init')).toHaveLength(1));
    move();
    await pass(7);
    await becomes('5678');
    expect(slice().isPosting).toBe(true);
    await app.service.release();
    expect([await failure(), await taken()]).toEqual([null, [500]]);
  });

  test('to a bank account leaves nothing of the card; with nothing chosen it ends silently', async () => {
    await open('orderChangePreferredCardNew', 'US');
    changeTo({ token: '' });
    expect([await failure(), route()]).toEqual([null, 'orderChangePreferredCardNew']);
    app.store.dispatch(selectBankAccount('bank-account-6789'));
    changeTo({ token: '' });
    await becomes('6789');
    expect(method()).toEqual({
      token: 'bank-account-6789',
      method: 'ACH_BANK_ACCOUNT',
      truncatedNumber: '6789',
    });
  });

  test('to a new card saves it as the preferred one, after those that are refused', async () => {
    await open('orderChangePreferredCardNew');
    changeTo(newCard({ number: '4111111111111112' }));
    expect([await failure(), told('Order Change Payment')]).toEqual([null, []]);
    changeTo(newCard(testCards.expiring));
    expect(await failure()).toBe('There seems to be a problem with your payment details.');
    await app.service.drop('POST tokenize');
    changeTo(newCard());
    expect(await failure()).toBe(UH_OH);
    changeTo(newCard());
    await becomes('1111');
    const saved = await app.service.savedCards('au@example.com');
    expect(saved.find(({ preferred }) => preferred)?.token).toBe(method()?.token);
  });

  const SAVE = 'POST consumers/cards/complete';
  /** The service saves it; the app times out. */
  async function changeUnheard(card: CardParams, check?: () => Promise<void>) {
    const before = (await app.asked(SAVE)).length;
    await app.service.hold(SAVE);
    changeTo(card);
    await check?.();
    await until(async () => expect(await app.asked(SAVE)).toHaveLength(before + 1));
    await pass(17);
    expect(await failure()).toBeNull();
  }

  test.each([
    ['4444', '08', newCard(testCards.mastercard)],
    ['1111', '09', { ...newCard(), cardExpiryMonth: '09' }],
  ])(
    'to the card •••• %s %s is made with that one, though another was saved unheard',
    async (digits, month, card) => {
      await open('orderChangePreferredCardNew');
      app.store.dispatch(listCards());
      await app.store.seen(LIST_CARDS_SUCCESS);
      await app.service.replyNext('GET consumers/cards', { status: 503, times: 3 });
      await changeUnheard(newCard());
      await changeUnheard(card);
      await becomes(digits);
      expect(method()?.expiry).toMatch(`-${month}-`);
    },
  );

  test('to a card that the bank has checked is made, though it was saved unheard', async () => {
    await open('orderChangePreferredCardNew', 'GB', '3DS-enabled');
    app.store.dispatch(listCards());
    await app.store.seen(LIST_CARDS_SUCCESS);
    app.store.dispatch(newCardDetailsChanged(newCard()));
    await changeUnheard(newCard(), () => answerBank('approved'));
    await becomes('1111');
  });

  test('closes the bank’s challenge, and its own screen only when it went well', async () => {
    await open('orderChangePreferredCardNew', 'GB', '3DS-enabled');
    const tries = [
      [testCards.visa, 'declined', /^Authentication failed/],
      [testCards.foreign, 'approved', /issued in your country/],
      [testCards.mastercard, 'approved', /^To change your card you need/],
    ] as const;
    await app.service.refuseNextMethodChange('previous_order_required');
    for (const [card, answer, text] of tries) {
      changeTo(newCard(card));
      await answerBank(answer);
      expect(await failure()).toMatch(text);
      await arrivalAt('orderChangePreferredCardNew');
    }
    changeTo(newCard());
    await answerBank('approved');
    await becomes('1111');
    expect([route(), toasts().length]).toEqual(['ordersManagement', 1]);
    changeTo(newCard(testCards.noChallenge));
    await becomes('3014');
    expect((await sent('initiate'))[0]?.body).toMatchObject({
      saveCard: true,
      workflow: 'BILLING',
    });
  });
});
