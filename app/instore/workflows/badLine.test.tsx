import { afterEach, describe, expect, test } from 'vitest';
import { connections } from '../../../phone/parts/network';
import { testCards } from '../../../server/cards/testCards';
import { arrivalAt, pass, route, until } from '../../../tests/appUnderTest';
import { inStoreUnderTest } from '../../../tests/inStoreUnderTest';
import { typedCard } from '../../../tests/typedCard';
import { isOpen } from '../../base/navigation/isOpen';
import { leave } from '../../base/navigation/leave';
import { NavigationService } from '../../base/navigation/NavigationService';
import { dispatch, getState } from '../../base/workflows/dispatch';
import { signOut } from '../../login/store/actions';
import { changePreferredPaymentMethodAsApplePay } from '../../payment-methods/apple-pay/store/actions';
import {
  CARD_CLIENT_SIDE_VALIDATION_FAILURE,
  cancelCardCvv,
  DELETE_CARD_SUCCESS,
  deleteCard,
  GET_PREFERRED_CARD_SUCCESS,
  LIST_CARDS_SUCCESS,
  listCards,
  paymentAddCard,
  submitCardCvv,
  UPDATE_PREFERRED_CARD_SUCCESS,
  updatePreferredCard,
} from '../../payment-methods/store/actions';
import { getDefaultCard, getIsCvvEntryRequired } from '../../payment-methods/store/selectors';
import { phonePart } from '../../platform/phonePart';
import {
  appDidEnterForeground,
  updateDeviceContactless,
} from '../../services/device/store/actions';
import { getPayingCard } from '../getPayingCard';
import * as actions from '../store/actions';
import {
  getChannelType,
  getCurrentPreApproval,
  getCurrentPreApprovalSummary,
  getErrorMessage,
  getUncancelledId,
} from '../store/selectors';

const inStore = inStoreUnderTest();
const { app, signIn, begin, create, isIdle, summaryFlow, prefer, held, toasts, deliver } = inStore;
const CANCEL = 'POST consumers/pre-approvals/*/cancelled';
const CURRENT = 'GET consumers/pre-approvals';
const SUMMARY = 'POST consumers/pre-approval-summary';
const PREFER = 'POST consumers/cards/*/preferred';
const ADD = 'POST consumers/cards/complete';
const APPLE_PAY = 'POST consumers/applepay/preferred';
const AMEX = 'card-amex-3456';
const VISA = 'card-visa-1234';
const OTHER_VISA = 'card-visa-9012';
const preApproval = () => getCurrentPreApproval(getState());
const refused = () => ({ consumer: inStore.consumer, refusal: 'INSUFFICIENT_FUNDS' });

const network = phonePart('network').state;
afterEach(() => {
  network.set(connections.wifi);
  phonePart('flags').values.set({});
});

describe('the card on the screen is the card that pays', () => {
  const brandThatPays = async () => {
    await app.service.tapCard({ consumer: inStore.consumer });
    const [message] = await app.service.takePushMessages(inStore.consumer);
    return JSON.parse(message?.payload ?? '{}').orderPayment?.brand;
  };

  test.each([
    ['is refused', () => app.service.failNext(CANCEL, 503)],
    ['gets lost', () => app.service.drop(CANCEL)],
    ['is done, but not answered', () => app.service.hold(CANCEL)],
  ])('also when the cancel of the former card’s pre-approval %s', async (_, provoke) => {
    await signIn('US', { hasCard: true });
    await create('CARD');
    await provoke();
    await prefer(AMEX);
    await pass(17);
    await summaryFlow('CARD');
    expect(preApproval()).toBeNull();
    await create('CARD');
    expect(await brandThatPays()).toBe('AMEX');
  });

  test('also when a barcode was to take its place, and the cancel for that got lost', async () => {
    await signIn('US', { hasCard: true });
    await create('CARD');
    await app.service.failNext(CANCEL, 503);
    await create('BARCODE');
    await prefer(AMEX);
    await until(async () => expect(await held()).toEqual(['POS_CARD CANCELLED']));
  });

  test('also at a tap without a press: a cancel is repeated until it is answered', async () => {
    const cancels = async () =>
      (await app.service.requests()).filter(({ path }) => path.endsWith('/cancelled')).length;
    await signIn('US', { hasCard: true });
    for (const [times, card] of [AMEX, VISA].entries()) {
      await create('CARD');
      await app.service.failNext(CANCEL, 503);
      await prefer(card);
      await until(() => expect(app.count(actions.CANCEL_PRE_APPROVAL_FAILURE)).toBe(times + 1));
    }
    dispatch(actions.createPreApprovalFailure({ json: { errorCode: 'card_expiry' } }));
    await until(async () => {
      await pass(1);
      expect(await held()).toEqual(['POS_CARD CANCELLED', 'POS_CARD CANCELLED']);
    });
    await pass(100);
    expect([await cancels(), await brandThatPays()]).toEqual([4, undefined]);
    expect(getErrorMessage(getState())).toMatch(/^Your payment method has expired/);
  });

  test.each([false, true])(
    'also when the change of card gets no answer; offline: %s',
    async (isOff) => {
      await signIn('US', { hasCard: true });
      await create('CARD');
      await app.service.hold(PREFER);
      dispatch(updatePreferredCard(AMEX));
      await until(async () =>
        expect((await app.service.requests()).some(({ path }) => path.endsWith('/preferred'))).toBe(
          true,
        ),
      );
      if (isOff) app.connect('offline');
      await pass(17);
      if (isOff) {
        await until(() => expect(toasts()).toMatchObject([{ toastStatus: 'INFO' }]));
        app.connect('wifi');
        await pass(7);
      }
      await until(() => expect(app.count(UPDATE_PREFERRED_CARD_SUCCESS)).toBe(1));
      await until(() => expect(preApproval()).toBeNull());
      await create('CARD');
      expect(await brandThatPays()).toBe('AMEX');
    },
  );

  test('and stays there when a change that got lost is found made after a second press', async () => {
    await signIn('US', { hasCard: true });
    await app.service.drop(PREFER);
    dispatch(updatePreferredCard(AMEX));
    await until(() => expect(toasts()).toMatchObject([{ toastStatus: 'INFO' }]));
    await prefer(AMEX);
    await create('CARD');
    const readings = async () => (await app.asked('GET consumers/cards')).length;
    const before = await readings();
    await pass(17);
    await until(async () => expect(await readings()).toBe(before + 1));
    await pass(1);
    expect(await held()).toEqual(['POS_CARD ACTIVATED']);
  });

  test.each([
    ['is answered late', () => app.service.release()],
    ['is found made', () => pass(17)],
    [
      'only a later reading shows',
      async () => {
        await app.service.drop('GET consumers/cards');
        await pass(40);
      },
    ],
  ])('and a barcode made since the change stays when that %s', async (_, learn) => {
    await signIn('AU');
    await inStore.doUntil(LIST_CARDS_SUCCESS, listCards());
    NavigationService.navigate('preApprovalPaymentList');
    await app.service.hold(PREFER);
    dispatch(updatePreferredCard(AMEX));
    await until(async () => expect(await app.asked(PREFER.replace('*', AMEX))).toHaveLength(1));
    NavigationService.navigate('preApproval');
    await create();
    expect(getPayingCard(getState())?.token).toBe(AMEX);
    await learn();
    await until(() => expect(getDefaultCard(getState())?.token).toBe(AMEX));
    await pass(1);
    expect([getPayingCard(getState())?.token, await held()]).toEqual([AMEX, ['POS ACTIVATED']]);
  });

  test.each([
    ['it is chosen again', UPDATE_PREFERRED_CARD_SUCCESS, updatePreferredCard(VISA)],
    ['another one is deleted', DELETE_CARD_SUCCESS, deleteCard(AMEX)],
  ])('and goes on paying when %s', async (_, success, change) => {
    await signIn('US', { hasCard: true });
    await create('CARD');
    await inStore.doUntil(success, change);
    expect([preApproval()?.status, await held()]).toEqual(['ACTIVATED', ['POS_CARD ACTIVATED']]);
  });

  test.each([
    ['another is chosen', PREFER, updatePreferredCard(AMEX)],
    ['the one that pays is deleted', 'DELETE consumers/cards/*', deleteCard(VISA)],
    ['one is added', ADD, paymentAddCard(typedCard(testCards.visa.number), 'PROFILE')],
    ['Apple Pay is chosen', APPLE_PAY, changePreferredPaymentMethodAsApplePay()],
  ] as const)(
    'also when %s, without an answer, and nobody waits for it',
    async (_, call, change) => {
      await signIn('US', { hasCard: true });
      await create('CARD');
      await app.service.drop(call);
      dispatch(change);
      NavigationService.navigate('storeDirectory');
      await until(async () => expect(await held()).toEqual(['POS_CARD CANCELLED']));
    },
  );

  test.each([
    ['', () => {}],
    [', and the change gets no answer', () => app.service.drop(PREFER)],
    [', and the first reading gets lost', () => app.service.drop(CURRENT)],
  ])(
    'also right after a restart, when the app doesn’t know yet what was approved%s',
    async (_, provoke) => {
      await signIn('US', { hasCard: true });
      await create('CARD');
      app.start();
      await arrivalAt('storeDirectory');
      await provoke();
      dispatch(updatePreferredCard(AMEX));
      await until(async () => {
        await pass(1);
        expect(await held()).toEqual(['POS_CARD CANCELLED']);
      });
    },
  );

  test('also when one reading of what was approved overtakes another then', async () => {
    await signIn('US', { hasCard: true });
    await create('CARD');
    app.start();
    await arrivalAt('storeDirectory');
    const readings = async () => (await app.asked(`${CURRENT}?limit=1`)).length;
    const before = await readings();
    const answers = app.count(actions.GET_CURRENT_PRE_APPROVAL_SUCCESS);
    await app.service.hold(CURRENT, 500);
    await app.service.hold(CURRENT);
    for (const [times, card] of [AMEX, VISA].entries()) {
      dispatch(updatePreferredCard(card));
      await until(async () => expect(await readings()).toBeGreaterThan(before + times));
    }
    await until(() =>
      expect(app.count(actions.GET_CURRENT_PRE_APPROVAL_SUCCESS)).toBeGreaterThan(answers),
    );
    dispatch(actions.getCurrentPreApproval());
    await until(async () => expect(await held()).toEqual(['POS_CARD CANCELLED']));
  });

  test.each([
    ['another one is deleted', DELETE_CARD_SUCCESS, deleteCard(AMEX)],
    ['the former one is chosen again', UPDATE_PREFERRED_CARD_SUCCESS, updatePreferredCard(VISA)],
  ])('also when it is chosen during an approval in which %s first', async (_, success, change) => {
    await signIn('US', { hasCard: true });
    await app.service.hold('POST consumers/pre-approvals/*');
    begin('CARD');
    await until(async () => expect(await held()).toEqual(['POS_CARD ACTIVATED']));
    await inStore.doUntil(success, change);
    await prefer(OTHER_VISA);
    await app.service.release();
    await isIdle();
    await until(async () => expect(await held()).toEqual(['POS_CARD CANCELLED']));
  });

  test('also when the former one’s approval comes after the choice, but before its answer', async () => {
    await signIn('US', { hasCard: true });
    await inStore.doUntil(LIST_CARDS_SUCCESS, listCards());
    await app.service.hold('POST consumers/pre-approvals/*');
    begin('CARD');
    await until(async () => expect(await held()).toEqual(['POS_CARD ACTIVATED']));
    const readings = async () => (await app.asked(`${CURRENT}?limit=1`)).length;
    const before = await readings();
    await app.service.replyNext(CURRENT, { status: 200, body: [], times: 2 }); // as if it were not there yet
    await pass(17);
    await isIdle();
    await app.service.hold(PREFER);
    dispatch(updatePreferredCard(AMEX));
    await until(async () => expect(await readings()).toBe(before + 2));
    await until(async () => expect(await app.asked(PREFER.replace('*', AMEX))).toHaveLength(1));
    await app.service.release();
    await until(async () => expect(await held()).toEqual(['POS_CARD CANCELLED']));
  });

  test('also when the preferred one was changed elsewhere meanwhile', async () => {
    await signIn('US', { hasCard: true });
    await create('CARD');
    const paying = getPayingCard(getState())?.token;
    const data = { token: AMEX, brand: 'AMEX' };
    dispatch({ type: GET_PREFERRED_CARD_SUCCESS, data } as { type: string });
    expect(getDefaultCard(getState())?.token).toBe(AMEX);
    await inStore.doUntil(actions.GET_CURRENT_PRE_APPROVAL_SUCCESS, appDidEnterForeground());
    expect(getPayingCard(getState())?.token).toBe(paying);
    expect(paying).not.toBe(AMEX);
  });

  test('and pays while another choice is on its way, and the service can’t tell', async () => {
    await signIn('AU');
    await inStore.doUntil(LIST_CARDS_SUCCESS, listCards());
    await app.service.hold(PREFER);
    dispatch(updatePreferredCard(AMEX));
    await app.service.failNext('GET consumers/cards/preferred', 503);
    await create();
    expect([getPayingCard(getState())?.token, await held()]).toEqual([VISA, ['POS ACTIVATED']]);
  });

  test('and one that is deleted pays nothing more', async () => {
    await signIn('AU');
    await prefer(AMEX);
    await create();
    await inStore.doUntil(actions.CANCEL_PRE_APPROVAL_SUCCESS, deleteCard(AMEX));
    expect([preApproval(), await held()]).toEqual([null, ['POS CANCELLED']]);
  });

  test('also when the app had forgotten what was approved before the change', async () => {
    await signIn('US', { hasCard: true });
    await create('CARD');
    await app.store.seen(actions.GET_CURRENT_PRE_APPROVAL_SUCCESS);
    dispatch(actions.clearPreApproval()); // as a restart does
    await prefer(AMEX);
    await summaryFlow('CARD');
    expect(preApproval()).toBeNull();
    await create('CARD');
    expect(await held()).toEqual(['POS_CARD ACTIVATED', 'POS_CARD CANCELLED']);
    expect(await brandThatPays()).toBe('AMEX');
  });

  test('also when the app was closed after the cancel had failed', async () => {
    await signIn('US', { hasCard: true });
    await create('CARD');
    await app.service.failNext(CANCEL, 503);
    await prefer(AMEX);
    await until(() => expect(app.count(actions.CANCEL_PRE_APPROVAL_FAILURE)).toBe(1));
    app.start();
    await arrivalAt('storeDirectory');
    await until(async () => expect(await held()).toEqual(['POS_CARD CANCELLED']));
    dispatch(updateDeviceContactless({ isDeviceContactlessCompatible: true }));
    NavigationService.navigate('walletTab');
    await summaryFlow('CARD');
    await create('CARD');
    expect(await brandThatPays()).toBe('AMEX');
  });

  test('also when somebody else has paid from this phone in between', async () => {
    await signIn('AU');
    await create();
    await app.service.failNext(CANCEL, 503);
    await prefer(AMEX);
    await until(() => expect(app.count(actions.CANCEL_PRE_APPROVAL_FAILURE)).toBe(1));
    for (const email of ['regular@example.com', 'au@example.com']) {
      dispatch(signOut());
      await arrivalAt('launchRoot');
      await inStore.logIn(email);
      await summaryFlow();
      expect(preApproval()).toBeNull();
      await create();
    }
    expect(app.count(actions.CANCEL_PRE_APPROVAL_FAILURE)).toBe(1);
  });

  test('and a cancel that is still not answered then has nothing more to say', async () => {
    await signIn('US', { hasCard: true });
    await create('CARD');
    await app.service.hold(CANCEL);
    await prefer(AMEX);
    await create('CARD');
    await pass(17);
    expect(app.count(actions.CANCEL_PRE_APPROVAL_FAILURE)).toBe(2);
    expect([getErrorMessage(getState()), getUncancelledId(getState())]).toEqual([undefined, null]);
  });

  test('and a press tells that the former one could not be cancelled', async () => {
    await signIn('US', { hasCard: true });
    await create('CARD');
    await app.service.replyNext(CANCEL, { status: 503, times: 2 });
    await prefer(AMEX);
    await create('CARD');
    expect(toasts()).toHaveLength(1);
    expect(await held()).toEqual(['POS_CARD ACTIVATED']);
    await create('CARD');
    expect(await brandThatPays()).toBe('AMEX');
  });
});

describe('on the return to the app', () => {
  test('a spent code goes, and the orders are read anew, though the push message got lost', async () => {
    await signIn('AU');
    await create();
    await app.service.scanBarcode({ consumer: inStore.consumer });
    const preloads = app.count('PRELOAD_ORDERS');
    dispatch(appDidEnterForeground());
    await until(() => expect(preApproval()).toBeNull());
    expect(app.count('PRELOAD_ORDERS')).toBe(preloads + 1);
    await pass(16 * 60); // until the code would have run out
    expect(app.count('PRELOAD_ORDERS')).toBe(preloads + 1);
  });

  test('also when the phone woke in a dead spot, or its first call broke off', async () => {
    await signIn('AU');
    await create();
    await app.service.scanBarcode({ consumer: inStore.consumer });
    app.connect('offline');
    await inStore.doUntil(actions.GET_CURRENT_PRE_APPROVAL_FAILURE, appDidEnterForeground());
    await pass(5);
    expect(preApproval()?.status).toBe('ACTIVATED');
    app.connect('wifi');
    await until(() => expect(preApproval()).toBeNull());

    await create();
    await app.service.scanBarcode({ consumer: inStore.consumer });
    await app.service.drop(CURRENT);
    await inStore.doUntil(actions.GET_CURRENT_PRE_APPROVAL_FAILURE, appDidEnterForeground());
    await pass(4);
    await until(() => expect(preApproval()).toBeNull());
  });

  test('also when the first call after a dead spot breaks off', async () => {
    await signIn('AU');
    await create();
    await app.service.scanBarcode({ consumer: inStore.consumer });
    app.connect('offline');
    await app.service.drop(CURRENT);
    app.connect('wifi');
    await until(() => expect(app.count(actions.GET_CURRENT_PRE_APPROVAL_FAILURE)).toBe(1));
    await pass(4);
    await until(() => expect(preApproval()).toBeNull());
  });

  test('the amount comes, too, once the tab that could not load it is connected again', async () => {
    await signIn('AU');
    app.connect('offline');
    await summaryFlow();
    expect(getErrorMessage(getState())).toBe('The Internet connection has been lost.');
    app.connect('wifi');
    await until(() => expect(getCurrentPreApprovalSummary(getState())).not.toBeNull());
    expect(getErrorMessage(getState())).toBeUndefined();
  });

  test.each([
    ['orders', 0],
    ['termsWebView', 0],
    ['tolvenarCardHowItWorks', 1],
  ] as const)('a refusal is told over %s %i times', async (screen, times) => {
    await signIn('AU', { hasCard: true, email: 'overdue@example.com' });
    NavigationService.navigate(screen);
    await inStore.doUntil(
      actions.CREATE_PRE_APPROVAL_SUMMARY_FLOW_COMPLETED,
      appDidEnterForeground(),
    );
    expect(toasts()).toHaveLength(times);
  });

  test.each([
    ['enlarged', 'barcodeZoom'],
    ['in its sheet', 'tolvenarCardBottomSheet'],
  ] as const)('nothing is left of a spent code that stood there %s', async (_, shown) => {
    await signIn('AU', { hasCard: shown === 'tolvenarCardBottomSheet' });
    await create();
    NavigationService.navigate(shown);
    await app.service.scanBarcode({ consumer: inStore.consumer });
    dispatch(appDidEnterForeground());
    await until(() => expect(isOpen(shown)).toBe(false));
  });

  test('a reading that began before the purchase does not keep the code on offer', async () => {
    await signIn('AU');
    await create();
    await app.store.seen(actions.GET_CURRENT_PRE_APPROVAL_SUCCESS);
    const asked = (await app.asked(`${CURRENT}?limit=1`)).length;
    await app.service.hold(CURRENT);
    dispatch(appDidEnterForeground());
    await until(async () => expect(await app.asked(`${CURRENT}?limit=1`)).toHaveLength(asked + 1));
    await app.service.scanBarcode({ consumer: inStore.consumer });
    dispatch(appDidEnterForeground());
    await until(() => expect(preApproval()).toBeNull());
    await app.service.release();
    await until(() => expect(app.count(actions.GET_CURRENT_PRE_APPROVAL_SUCCESS)).toBe(asked + 2));
    expect(preApproval()).toBeNull();
  });

  test('the message of a purchase that the app knows of leaves the next code alone', async () => {
    await signIn('AU');
    await create();
    await app.service.scanBarcode({ consumer: inStore.consumer });
    dispatch(appDidEnterForeground());
    await until(() => expect(preApproval()).toBeNull());
    await create();
    const next = preApproval()?.id;
    await deliver();
    await arrivalAt('preApprovalRedemptionSuccessModal');
    expect([next, preApproval()?.id]).toEqual([expect.any(String), next]);
  });

  test('the sheet that waits for the next code outlasts a reading from before', async () => {
    await signIn('AU', { hasCard: true });
    await create();
    await app.store.seen(actions.GET_CURRENT_PRE_APPROVAL_SUCCESS);
    await app.service.hold(CURRENT, 500);
    await app.service.hold('POST consumers/pre-approvals/*');
    const read = inStore.doUntil(actions.GET_CURRENT_PRE_APPROVAL_SUCCESS, appDidEnterForeground());
    leave('tolvenarCardBottomSheet');
    dispatch(actions.cancelPreApproval());
    begin();
    await read;
    expect(isOpen('tolvenarCardBottomSheet')).toBe(true);
    await app.service.release();
    await isIdle();
  });

  test('a live code stays in its channel', async () => {
    await signIn('AU');
    await create('QRCODE');
    await inStore.doUntil(actions.GET_CURRENT_PRE_APPROVAL_SUCCESS, appDidEnterForeground());
    expect([getChannelType(getState()), await held()]).toEqual(['QRCODE', ['POS ACTIVATED']]);
  });

  test('a reading that fails takes nothing away and says nothing', async () => {
    await signIn('AU');
    await create();
    await app.service.failNext(CURRENT, 503);
    await inStore.doUntil(actions.GET_CURRENT_PRE_APPROVAL_FAILURE, appDidEnterForeground());
    expect([preApproval()?.status, getErrorMessage(getState())]).toEqual(['ACTIVATED', undefined]);
  });

  test('a reading that began before a new code came says nothing of it', async () => {
    await signIn('AU', { hasCard: true });
    await create('CARD');
    await app.store.seen(actions.GET_CURRENT_PRE_APPROVAL_SUCCESS);
    const asked = (await app.asked(`${CURRENT}?limit=1`)).length;
    await app.service.hold(CURRENT);
    dispatch(appDidEnterForeground());
    await until(async () => expect(await app.asked(`${CURRENT}?limit=1`)).toHaveLength(asked + 1));
    await create('BARCODE');
    await app.service.release();
    await until(() => expect(app.count(actions.GET_CURRENT_PRE_APPROVAL_SUCCESS)).toBe(asked + 1));
    expect(preApproval()?.barCode).toBeDefined();
  });
});

test.each([
  ['closed', () => void dispatch(actions.cancelPreApproval())],
  [
    'closed on a bad line',
    async () => {
      await app.service.drop(CANCEL);
      dispatch(actions.cancelPreApproval());
      await until(() => expect(app.count(actions.CANCEL_PRE_APPROVAL_FAILURE)).toBe(1));
      await summaryFlow(); // which learns that it is over
      await pass(4);
    },
  ],
  ['run out', () => pass(21)],
])(
  'a purchase whose message got lost is among the orders once its barcode is %s',
  async (_, end) => {
    await signIn('AU');
    await app.service.setShop({ codeSeconds: 20 });
    await create();
    const { orderId = '' } = await app.service.scanBarcode({ consumer: inStore.consumer });
    await end();
    await until(() => expect(getState().order.items[orderId]).toBeDefined());
  },
);

test('the code after one that came late is a new one', async () => {
  await signIn('AU');
  await app.service.hold('POST consumers/pre-approvals/*');
  await app.service.failNext(CURRENT, 503);
  begin();
  const id = () => getCurrentPreApprovalSummary(getState())?.id;
  await until(async () =>
    expect(await app.asked(`POST consumers/pre-approvals/${id()}`)).toHaveLength(1),
  );
  NavigationService.navigate('orders');
  await until(async () => {
    await pass(1);
    expect(preApproval()?.status).toBe('ACTIVATED');
  });
  await inStore.doUntil(actions.CANCEL_PRE_APPROVAL_SUCCESS, actions.cancelPreApproval());
  await create();
  expect(await held()).toEqual(['POS ACTIVATED', 'POS CANCELLED']);
});

test('a paid code does not wait for who shows our advertisements, and each order is confirmed once', async () => {
  await signIn('AU');
  await app.service.replyNext('GET ddm/activity/*', { delay: 60_000, times: 9 });
  const confirmation = 'preApprovalRedemptionSuccessModal';
  const buy = async () => {
    await create();
    await app.service.scanBarcode({ consumer: inStore.consumer });
    const [message] = await deliver();
    await until(() => expect([route(), preApproval()]).toEqual([confirmation, null]));
    return message;
  };
  const first = await buy();
  leave(confirmation);
  await buy();
  leave(confirmation);
  if (first) phonePart('pushMessaging').arrived.send(first);
  await pass(1);
  expect(route()).toBe('preApproval');
});

test.each([
  ['a barcode', 'BARCODE', () => app.service.scanBarcode(refused()), 'preApproval'],
  ['the card', 'CARD', () => app.service.tapCard(refused()), 'tolvenarCardLoading'],
] as const)(
  'a refusal of %s that is delivered twice leaves the next one alone',
  async (_, channel, buy, screen) => {
    await signIn(channel === 'CARD' ? 'US' : 'AU', { hasCard: channel === 'CARD' });
    await create(channel);
    await buy();
    const [message] = await deliver();
    await until(() => expect(preApproval()).toBeNull());
    leave('preApprovalRedemptionFailureModal');
    await create(channel);
    if (message) phonePart('pushMessaging').arrived.send(message);
    await pass(1);
    await until(() => expect([route(), preApproval()?.status]).toEqual([screen, 'ACTIVATED']));
  },
);

test('a barcode that waits for its security code in one tab gives way to the card in the other', async () => {
  await signIn('GB', { hasCard: true });
  await prefer('card-mastercard-5678');
  begin('BARCODE');
  await until(() => expect(getIsCvvEntryRequired(getState())).toBe(true));
  dispatch(cancelCardCvv());
  begin('CARD');
  await arrivalAt('tolvenarCardCVV');
  dispatch(submitCardCvv('123'));
  await isIdle();
  expect(await held()).toEqual(['POS_CARD ACTIVATED']);
});

describe('the words are true', () => {
  test.each([true, false])(
    'offline the card is not to blame, known or not: %s',
    async (isKnown) => {
      await signIn('US', { hasCard: true });
      await summaryFlow('CARD');
      if (isKnown) await prefer(AMEX);
      if (isKnown) await summaryFlow('CARD');
      network.set(connections.offline);
      await create('CARD');
      expect(toasts().map(({ message }) => message)).toEqual([
        'The Internet connection has been lost.',
      ]);
    },
  );

  test('an amount that could not be loaded is told of until a press has asked again', async () => {
    await signIn('US', { hasCard: true });
    await app.service.replyNext(SUMMARY, { status: 503, times: 2 });
    const isTold = () => getState().toast.showToast;
    await summaryFlow('CARD');
    expect(isTold()).toBe(true);
    await create('CARD');
    expect(isTold()).toBe(true);
    await create('CARD');
    expect([isTold(), await held()]).toEqual([false, ['POS_CARD ACTIVATED']]);
  });

  test('who only looked at the amount did not pay', async () => {
    await signIn('US', { hasCard: true });
    await app.service.hold(SUMMARY);
    dispatch(actions.initiateGetPreApprovalSummaryFlow('CARD'));
    await until(async () => expect(await app.asked(SUMMARY)).toHaveLength(1));
    await pass(17);
    expect(toasts()).toMatchObject([
      { message: "Sorry, we couldn't load the amount you can spend." },
    ]);
  });
});

describe('who has gone elsewhere is left alone', () => {
  const summaryId = () => String(getCurrentPreApprovalSummary(getState())?.id);
  const elsewhere = () => NavigationService.navigate('orders');

  test.each([
    ['a barcode', 'AU', 'BARCODE', 'POST tokenize'],
    ['the question for a security code', 'AU', 'CARD', SUMMARY],
    ['a card scan', 'US', 'CARD', 'POST consumers/pre-approvals/*'],
  ] as const)('by %s', async (name, country, channel, call) => {
    await signIn(country, { hasCard: true });
    if (name.includes('code') && channel === 'CARD') await prefer('card-mastercard-5678');
    await app.service.setShop({ asksForCardScan: true });
    await app.service.hold(call);
    begin(channel);
    await until(async () =>
      expect(await app.asked(call.replace('*', summaryId()))).toHaveLength(1),
    );
    elsewhere();
    await app.service.release();
    await isIdle();
    expect(route()).toBe('ordersManagement');
  });

  test.each([
    ['answered late', () => app.service.release()],
    ['looked up', () => pass(17)],
  ])('by a chosen card that is %s: the form above its list stays', async (_, learn) => {
    await signIn('AU');
    NavigationService.navigate('preApprovalPaymentList');
    await app.service.hold(PREFER);
    dispatch(updatePreferredCard(AMEX, true));
    await until(async () => expect(await app.asked(PREFER.replace('*', AMEX))).toHaveLength(1));
    NavigationService.navigate('addCardInPreApprovals');
    const errorMessage = 'Check the card number';
    dispatch({ type: CARD_CLIENT_SIDE_VALIDATION_FAILURE, errorMessage } as { type: string });
    await learn();
    await until(() => expect(getDefaultCard(getState())?.token).toBe(AMEX));
    await pass(1);
    expect([route(), getState().cards.error?.message]).toEqual([
      'addCardInPreApprovals',
      errorMessage,
    ]);
  });
});

test('who thinks better of the new PIN that a declined purchase suggests is back in their own tab', async () => {
  phonePart('flags').switchFlag('use-native-card-pin-flow', true);
  await signIn('US', { hasCard: true });
  await create('CARD');
  await app.service.tapCard({ consumer: inStore.consumer, refusal: 'INCORRECT_PIN_ENTERED' });
  NavigationService.navigate('orders');
  await deliver();
  await until(() => expect(toasts()).toHaveLength(1));
  toasts()[0]?.onTextToDimissPress?.();
  await arrivalAt('tolvenarCardPinNativeContainer');
  NavigationService.goBack();
  expect(route()).toBe('ordersManagement');
});

test('a failure that can only be closed by its link closes when its tab is left', async () => {
  await signIn('AU', { hasCard: true, email: 'overdue@example.com' });
  await summaryFlow('CARD');
  expect(getState().toast.showToast).toBe(true);
  NavigationService.navigate('tolvenarCardHowItWorks');
  expect(getState().toast.showToast).toBe(true);
  NavigationService.navigate('orders');
  expect(getState().toast.showToast).toBe(false);
});
