import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { startStore } from '../../../../tests/startStore';
import { POST_AUTH_FINISHED, postAuthFlow } from '../../../base/launch/actions';
import { getlaunchNotification } from '../../../base/launch/selectors';
import { NavigationService } from '../../../base/navigation/NavigationService';
import { resetToTabRoot, toRouteNamed } from '../../../base/navigation/navigationActions';
import { BACK, type NavigationRecord } from '../../../base/navigation/records';
import * as preApprovals from '../../../instore/store/actions';
import { DEVICE_LOGIN_REQUEST, USER_EMAIL_SET } from '../../../login/store/actions';
import { phonePart } from '../../../platform/phonePart';
import { FETCH_CONSUMER_SUCCESS } from '../../../profile/store/consumerActions';
import { createCourse } from '../../../shell/navigation/core/createCourse';
import { rootStack } from '../../../shell/navigation/routes/rootStack';
import { OPEN_DEEP_LINK_NOTIFICATION } from '../../links/store/actions';
import { getCurrentFirebaseToken } from '../store/selectors';
import { deviceRootSaga } from './deviceRootSaga';
import { getNotificationToken } from './getNotificationToken';

const push = phonePart('pushMessaging');
let store: ReturnType<typeof startStore>;

beforeEach(() => {
  // The last tests make the token fail or stay away, and the push part remembers that, so it is
  // set right before the workflows start.
  push.tokenBehaviour.set('comes');
  store = startStore([deviceRootSaga]);
});
afterEach(() => {
  // The push part outlives the store, so workflows left running would also hear the messages of
  // the next test.
  store.stop();
  vi.useRealTimers();
});

/**
 * POST_AUTH_FINISHED is one of the two actions that waitForConsumer takes, so this releases
 * whatever is waiting.
 */
const signIn = () => store.dispatch({ type: POST_AUTH_FINISHED });
/** What the app was told to do since the consumer signed in. */
const effects = () =>
  store.actions.filter(({ type }) => !/^(device|Navigation)\/|^POST_AUTH/.test(type));

test('messages in the app wait for the sign-in and are acted on once each, in order', () => {
  push.arrived.send({ type: 'ORDER_DECLINED', payload: '{"reason":"FAILED"}' });
  // A payload that can't be parsed is left out, but the message itself still counts: it comes out
  // as a bare { type: 'ORDER_APPROVED' }.
  push.arrived.send({ type: 'ORDER_APPROVED', payload: 'no JSON' });
  push.arrived.send({ type: 'REFUND_PENDING' });
  expect(effects()).toEqual([]);
  signIn();
  expect(effects()).toEqual([
    { type: 'ORDER_DECLINED', payload: { reason: 'FAILED' } },
    { type: 'ORDER_APPROVED' },
    { type: 'REFUND_PENDING' },
  ]);
});

test('the outcome of a purchase is told to the consumer who made it', () => {
  store.dispatch({ type: FETCH_CONSUMER_SUCCESS, data: { id: '17' } });
  const type = 'PRE_APPROVAL_REDEMPTION';
  const purchase = { type, consumerId: '17', preApproval: '{"id":1}', order: '{"id":2}' };
  // Of these four messages two are told. The first is for consumer 18 while 17 is signed in, and
  // the second has an order that is no JSON. The third has an empty error, which comes out as no
  // error at all, and the fourth has one that is parsed.
  push.arrived.send({ ...purchase, consumerId: '18' });
  push.arrived.send({ ...purchase, order: '{' });
  push.arrived.send({ ...purchase, error: '' });
  push.arrived.send({ ...purchase, error: '{"reason":"DECLINED"}' });
  signIn();
  const told = store.actions.filter(
    (action) => action.type === 'preApprovals/PRE_APPROVAL_REDEEMED',
  );
  const message = { type, consumerId: '17', preApproval: { id: 1 }, order: { id: 2 } };
  expect(told.map((action) => action.message)).toEqual([
    message,
    { ...message, error: { reason: 'DECLINED' } },
  ]);
});

// Capitals and a trailing space make no other consumer. With null nobody had used the phone
// before, so the message is for whoever signs in.
test.each([
  ['isla@example.com', 'isla@example.com', true],
  ['isla@example.com', 'Isla@Example.com ', true],
  ['isla@example.com', 'finn@example.com', false],
  [null, 'finn@example.com', true],
])('a message for %s that waits while %s signs in is acted on: %s', (last, next, isSeen) => {
  // The order matters: the address is noted as a message comes, so the old one must be in the
  // store before the push and the new one after it. The profile's email, set by
  // FETCH_CONSUMER_SUCCESS, is what it is compared with.
  if (last) store.dispatch({ type: USER_EMAIL_SET, userEmail: last });
  push.arrived.send({ type: 'ORDER_APPROVED' });
  push.arrived.send({ type: 'REFUND_PENDING' });
  store.dispatch({ type: USER_EMAIL_SET, userEmail: next });
  store.dispatch({ type: FETCH_CONSUMER_SUCCESS, data: { id: '17', email: next } });
  signIn();
  const seen = store.types().filter((type) => /^(ORDER|REFUND)/.test(type));
  expect(seen.toSorted()).toEqual(isSeen ? ['ORDER_APPROVED', 'REFUND_PENDING'] : []);
});

test('a link that nobody tapped waits until a checkout is over, and holds up no purchase', () => {
  NavigationService.setTopLevelNavigator({
    ...createCourse(rootStack),
    actionForPath: () => undefined,
  });
  signIn();
  // waitForAddressee looks again only when an action reaches the store, so each move goes to the
  // course and to the store as well.
  const move = (record: NavigationRecord) => {
    NavigationService.dispatch(record);
    store.dispatch({ ...record });
  };
  move(resetToTabRoot());
  move(toRouteNamed('ghostCardBrowser'));
  move(toRouteNamed('ghostCardPurchaseAmountScreen'));
  const link = { type: OPEN_DEEP_LINK_NOTIFICATION, payload: '{"url":"https://a.example"}' };
  push.arrived.send(link);
  push.arrived.send({ type: 'ORDER_APPROVED' });
  // The first step back leaves the amount screen for the card browser, which still counts as
  // checking out: the order message passes, the link stays. A tapped link doesn't wait, which
  // makes one. The second step back ends the checkout and releases the link that had arrived,
  // which makes two.
  move({ type: BACK });
  expect(store.types()).toContain('ORDER_APPROVED');
  expect(store.types()).not.toContain(link.type);
  push.opened.send(link);
  expect(store.types().filter((type) => type === link.type)).toHaveLength(1);
  move({ type: BACK });
  expect(store.types().filter((type) => type === link.type)).toHaveLength(2);
});

test('it also waits while a code is made or out at the till, until that has run out', () => {
  NavigationService.setTopLevelNavigator({
    ...createCourse(rootStack),
    actionForPath: () => undefined,
  });
  signIn();
  // The consumer stays on this screen to the end of the test, so no move can release the link,
  // only an action about the code.
  NavigationService.dispatch(resetToTabRoot());
  NavigationService.dispatch(toRouteNamed('preApproval'));
  store.dispatch(preApprovals.createPreApproval('CREDIT_CARD', 'BARCODE'));
  const link = { type: OPEN_DEEP_LINK_NOTIFICATION, payload: '{"url":"https://a.example"}' };
  push.arrived.send(link);
  store.dispatch({
    type: preApprovals.CREATE_PRE_APPROVAL_SUCCESS,
    data: { id: 'p1', status: 'ACTIVATED' },
  });
  // The code is now active and could be used at the till, so the link goes on waiting.
  store.dispatch(preApprovals.createPreApprovalFlowSuccess());
  expect(store.types()).not.toContain(link.type);
  store.dispatch(preApprovals.preApprovalExpired());
  expect(store.types()).toContain(link.type);
});

test('of the notifications tapped before the tabs open only the last is acted on', () => {
  signIn();
  // This starts the launch flow again, so what is tapped from here on waits for the next
  // POST_AUTH_FINISHED.
  store.dispatch(postAuthFlow());
  push.opened.send({ type: 'ORDER_DECLINED' });
  push.opened.send({ type: 'REFUND_PENDING' });
  expect(effects()).toEqual([]);
  signIn();
  expect(effects()).toEqual([{ type: 'REFUND_PENDING' }]);
  // A type that the app doesn't know leads to no action of that name; the launch notification is
  // cleared instead.
  push.opened.send({ type: 'SOMETHING_NEW' });
  expect(effects().at(-1)).toEqual({ type: 'CLEAR_LAUNCH_NOTIFICATION' });
});

test('the notification that launched the app is kept for after the sign-in', async () => {
  // The store from beforeEach started without a launch notification, so another one has to start
  // after it is set.
  store.stop();
  push.launching.set({ type: 'REFUND_PENDING' });
  store = startStore([deviceRootSaga]);
  await store.seen('LAUNCH_WITH_NOTIFICATION');
  expect(getlaunchNotification(store.getState())).toEqual({ type: 'REFUND_PENDING' });
  // Left in place, it would launch the stores of the later tests too.
  push.launching.set(null);
});

test('a launch notification that can’t be read keeps nobody from tapping others', async () => {
  store.stop();
  // Only one read fails, the one made as the next store starts.
  vi.spyOn(push.launching, 'get').mockImplementationOnce(() => {
    throw new Error('The push service is broken.');
  });
  store = startStore([deviceRootSaga]);
  // One turn of the timer lets the failed read settle before anything is tapped.
  await new Promise((later) => setTimeout(later));
  signIn();
  push.opened.send({ type: 'REFUND_PENDING' });
  expect(store.types()).toContain('REFUND_PENDING');
});

test('the service learns of a new push token while a consumer is signed in', () => {
  // Without a consumer the token is only kept. Once somebody is signed in, a device login follows
  // it, and as the token is stored first the login is the last action.
  push.token.set('second');
  expect(getCurrentFirebaseToken(store.getState())).toBe('second');
  expect(store.types()).not.toContain(DEVICE_LOGIN_REQUEST);
  signIn();
  push.token.set('third');
  expect(store.actions.at(-1)).toEqual({
    type: DEVICE_LOGIN_REQUEST,
    context: 'firebase_token_received',
  });
});

// The two cases end differently: a failure gives null, a token that never comes gives undefined
// once the wait is over.
test.each([
  ['fails', null],
  ['never comes', undefined],
] as const)('a login does without a token that %s', async (how, none) => {
  vi.useFakeTimers();
  push.tokenBehaviour.set(how);
  const results: unknown[] = [];
  function* login() {
    results.push(yield* getNotificationToken());
    push.tokenBehaviour.set('comes');
    results.push(yield* getNotificationToken());
  }
  startStore([login]);
  // Ten seconds of fake time are enough for the wait to run out. The second result shows that one
  // missing token doesn't spoil the next attempt.
  await vi.advanceTimersByTimeAsync(10_000);
  expect(results).toEqual([none, push.token.get()]);
});
