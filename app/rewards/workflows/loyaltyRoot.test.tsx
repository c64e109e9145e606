import { beforeEach, expect, test } from 'vitest';
import { appUnderTest, arrivalAt, pass, until } from '../../../tests/appUnderTest';
import { sentStatus } from '../../../tests/sentStatus';
import { signOut } from '../../login/store/actions';
import { doOrderPaymentFlow } from '../../orders/store/actions';
import { phonePart } from '../../platform/phonePart';
import { setFlags } from '../../services/flags/store/actions';
import { QUEUE_SNACK_BAR, type SnackBarConfig } from '../../ui/snackBar/store/actions';
import * as actions from '../store/actions';
import {
  HAS_SHOWN_LOYALTY_HUB_TUTORIAL,
  IS_A_NON_HELD_OUT_USER,
  LAST_NUMBER_OFFERS_TO_ACTIVATE,
} from '../store/storageKeys';

const app = appUnderTest();
const { items } = phonePart('storage');
const STATUS = 'GET loyalty/v2/loyalty-status-v2';
const slice = () => app.store.getState().loyalty;
const markPhone = () => items.set({ ...items.get(), [IS_A_NON_HELD_OUT_USER]: 'true' });
const asked = async (path: string) =>
  (await app.service.requests()).filter((request) => request.path.endsWith(path)).length;
const messages = () =>
  app.store.actions.flatMap(({ type, snackBarConfig }) =>
    type === QUEUE_SNACK_BAR ? (snackBarConfig as SnackBarConfig).message : [],
  );

beforeEach(async () => {
  await app.startIn('AU');
  await app.logIn();
});

test('a status opens the programme, marks the phone and makes the tutorial due', async () => {
  await app.service.replyNext(STATUS, { status: 200, body: sentStatus() });
  app.store.dispatch(actions.getLoyaltyStatus());
  await until(() => expect(slice()).toMatchObject({ isHeldOut: false, showHubTutorial: true }));
  expect(items.get()[IS_A_NON_HELD_OUT_USER]).toBe('true');
});

test.each([
  [false, 500, {}, true],
  [true, 500, {}, false],
  [true, 404, { errorCode: 'NOT_FOUND' }, true],
  [false, 200, { tiers: [] }, true],
])('marked phone: %s; status %i %j holds out: %s', async (isMarked, status, body, isHeldOut) => {
  if (isMarked) markPhone();
  await app.service.replyNext(STATUS, { status, body });
  app.store.dispatch(actions.getLoyaltyStatus());
  await app.store.seen(actions.SET_LOYALTY_USER_AS_HELD_OUT);
  expect(slice()).toMatchObject({
    isHeldOut,
    status: { isFetching: false, errorMessage: 'Sorry, we encountered a problem' },
  });
  expect(IS_A_NON_HELD_OUT_USER in items.get()).toBe(isMarked);
});

test('a status that a sign-out lets go opens nothing for the next consumer', async () => {
  markPhone();
  await app.service.replyNext(STATUS, { status: 200, body: sentStatus(), delay: 60_000 });
  app.store.dispatch(actions.getLoyaltyStatus());
  app.store.dispatch(signOut());
  await arrivalAt('launchRoot');
  await app.service.release();
  await app.logIn('new.au@example.com');
  expect(slice()).toMatchObject({ isHeldOut: true, tiers: [], status: { errorMessage: null } });
});

test('claims are announced on the hub when they have become more, and when the tutorial closes', async () => {
  async function offers(availableOffersCount: number, context: string, stored: string) {
    await app.service.replyNext('GET loyalty/v2/offers', {
      status: 200,
      body: { availableOffersCount },
    });
    app.store.dispatch(actions.getOffers(true, context));
    await until(() => expect(slice().offers.isFetching).toBe(false));
    await until(() => expect(items.get()[LAST_NUMBER_OFFERS_TO_ACTIVATE]).toBe(stored));
  }
  await offers(2, 'hub', '2');
  await offers(5, 'shopTab', '2');
  await offers(1, 'hub', '1');
  await offers(4, 'hub', '4');
  await app.service.replyNext('POST loyalty/v2/offers/activate', {
    status: 200,
    body: { availableOffersCount: 3 },
  });
  app.store.dispatch(actions.activateOffers([7]));
  await until(() => expect(items.get()[LAST_NUMBER_OFFERS_TO_ACTIVATE]).toBe('3'));
  app.store.dispatch(actions.updateShowHubTutorial(false));
  expect(messages()).toEqual([2, 4, 3].map((count) => `You can claim ${count} offer(s)!`));
  await until(() => expect(items.get()[HAS_SHOWN_LOYALTY_HUB_TUTORIAL]).toBe('true'));
});

test('a payment on time raises the points at once, and unlocks what they earn', async () => {
  const flags = ['loyalty-program-v2', 'loyalty-v2-featured-offers'];
  app.store.dispatch(setFlags(Object.fromEntries(flags.map((key) => [key, { enabled: true }]))));
  app.store.dispatch(actions.getLoyaltyStatus());
  const points = () => slice().cycleProgress.currentPoints;
  await until(() => expect(points()).toBe(250));
  expect(slice().offers.availableOffersCount).toBe(0);
  await app.service.failNext('GET loyalty/v2/offers', 503);
  const open = await app.service.openOrders();
  const rewarded = open.find(({ owedCents }) => owedCents === 1500);
  const money = { amount: 5, currency: 'AUD' };
  const card = { token: 'card-visa-1234', cardSecurityCode: null };
  app.store.dispatch(doOrderPaymentFlow(card, false, false, 'PARTIAL', money, rewarded?.id ?? ''));
  await until(() => expect(points()).toBe(255));
  await app.store.seen(actions.GET_OFFERS_FAILURE);
  await pass(4);
  await until(() => expect(slice().offers.availableOffersCount).toBe(2));
});

test('joining asks for no offers behind a closed gate', async () => {
  await app.service.replyNext('PUT loyalty/v2/change-enrollment', {
    status: 200,
    body: { isEnrolled: true },
  });
  app.store.dispatch(actions.changeEnrollment(true));
  await app.store.seen(actions.CHANGE_ENROLLMENT_SUCCESS);
  expect(app.count(actions.GET_OFFERS_REQUEST)).toBe(0);
});

test('of two statuses the newer one counts, whichever comes first', async () => {
  const answer = (currentPoints: number) => sentStatus({}, { currentPoints });
  await app.service.replyNext(STATUS, { status: 200, body: answer(1), delay: 60_000 });
  app.store.dispatch(actions.getLoyaltyStatus());
  await until(async () => expect(await asked('loyalty-status-v2')).toBe(1));
  await app.service.replyNext(STATUS, { status: 200, body: answer(2) });
  app.store.dispatch(actions.getLoyaltyStatus());
  await until(() => expect(slice().cycleProgress.currentPoints).toBe(2));
  await app.service.release();
  await new Promise(setImmediate);
  await until(() => expect(slice().status.isFetching).toBe(false));
  expect(slice().cycleProgress.currentPoints).toBe(2);
});

test('a reading that began before a claim does not take it back', async () => {
  await app.service.hold('GET loyalty/v2/offers');
  app.store.dispatch(actions.getOffers(true));
  await until(async () => expect(await asked('loyalty/v2/offers')).toBe(1));
  app.store.dispatch(actions.activateOffers([1]));
  const status = () => slice().offers.offers.find(({ offerId }) => offerId === 1)?.status;
  await until(() => expect(status()).toBe('ACTIVATED'));
  const answers = app.count(actions.GET_OFFERS_SUCCESS);
  await app.service.release();
  await until(() => expect(app.count(actions.GET_OFFERS_SUCCESS)).toBe(answers + 1));
  expect(status()).toBe('ACTIVATED');
});

test('a claim whose answer was lost is found, and goes on as one that was answered', async () => {
  app.store.dispatch(actions.getOffers(true));
  const status = () => slice().offers.offers.find(({ offerId }) => offerId === 1)?.status;
  await until(() => expect(status()).toBe('AVAILABLE'));
  await app.service.hold('POST loyalty/v2/offers/activate');
  app.store.dispatch(actions.activateOffers([1]));
  app.store.dispatch(actions.activateOffers([1]));
  await until(async () => expect(await asked('offers/activate')).toBe(1));
  await pass(17);
  await until(() => expect([status(), slice().offers.isFetching]).toEqual(['ACTIVATED', false]));
  expect(slice().offers.errorMessage).toBeNull();
  expect(await asked('offers/activate')).toBe(1);
});

test.each([
  ['joining', 'notJoined', 'PUT', 'change-enrollment', actions.changeEnrollment(true)],
  ['a claim', 'member', 'POST', 'offers/activate', actions.activateOffers([1])],
] as const)(
  '%s whose answer is lost, but which the hub has shown by then, keeps nothing busy',
  async (_, standing, method, path, press) => {
    await app.service.setRewards('au@example.com', standing);
    const openHub = () => {
      app.store.dispatch(actions.getLoyaltyStatus());
      app.store.dispatch(actions.getOffers(true));
    };
    const shown = () => [slice().status.isEnrolled, slice().offers.offers[0]?.status];
    openHub();
    await until(() => expect(slice().offers.hasDoneFirstFetch).toBe(true));
    await until(() => expect(slice().status.isFetching).toBe(false));
    const before = shown();
    await app.service.hold(`${method} loyalty/v2/${path}`);
    app.store.dispatch(press);
    await until(async () => expect(await asked(path)).toBe(1));
    openHub();
    await until(() => expect(shown()).not.toEqual(before));
    await pass(17);
    await app.store.seen(press.type.replace('REQUEST', 'FAILURE'));
    await until(() =>
      expect([slice().status.isFetching, slice().offers.isFetching]).toEqual([false, false]),
    );
    expect(app.store.toasts()).toEqual([]);
  },
);
