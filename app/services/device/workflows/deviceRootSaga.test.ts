/*
 * Runs the whole device root saga in a real store against a simulated Android phone. Tests steer
 * the phone through its `failing` and `behaviour` settings, dispatch what the app would, and then
 * look at the store and at the request context.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { connections } from '../../../../phone/parts/network';
import { startStore } from '../../../../tests/startStore';
import { PRELOAD_SUCCESS } from '../../../base/launch/actions';
import { phonePart } from '../../../platform/phonePart';
import { requestContext } from '../../request/requestContext';
import {
  APP_STATE_CHANGE_FINISHED,
  appDidEnterBackground,
  appDidEnterForeground,
  connectionStatusChange,
  UPDATE_DEVICE_CONTACTLESS,
  UPDATE_GOOGLE_PAY_STATUS,
} from '../store/actions';
import { deviceRootSaga } from './deviceRootSaga';

// The app looks at the kind of phone while it loads.
await vi.hoisted(async () => {
  // Hoisted code runs before the static imports, so it must import `phonePart` itself. The choice
  // has to come this early because the root saga settles its list of workflows while loading.
  const { phonePart } = await import('../../../platform/phonePart');
  phonePart('device').chosen.set('android');
});

const { behaviour } = phonePart('deviceProfiling');
const { failing } = phonePart('deviceFacts');

// The settings outlive a test, so each one starts from a phone that answers everything.
beforeEach(() => {
  failing.set([]);
  behaviour.set('answers');
});

test('each fact is told on its own; what fails is left out', async () => {
  // One failure in each of the two groups that are read together, to show that its neighbours
  // still arrive.
  failing.set(['batteryLevel', 'isDeviceContactlessEnabled']);
  const store = startStore([deviceRootSaga]);
  // The two actions come from separate workflows, so each is awaited.
  await store.seen(UPDATE_DEVICE_CONTACTLESS);
  await store.seen(UPDATE_GOOGLE_PAY_STATUS);
  expect(requestContext.getDeviceInfo()).toEqual({
    batteryLevel: undefined,
    isBatteryCharging: false,
    deviceName: 'Kim’s phone',
    isAndroidDeviceRooted: false,
  });
  expect(store.getState().device).toMatchObject({
    isDeviceContactlessCompatible: true,
    isAndroidDeviceContactlessEnabled: undefined,
    isGooglePayEnabled: true,
  });
});

test('requests learn of each new connection', () => {
  const store = startStore([deviceRootSaga]);
  // Nothing is awaited: reducer, watcher and request context all follow within the dispatch.
  store.dispatch(connectionStatusChange(connections.cellular));
  expect(requestContext.getConnection()).toMatchObject({ type: 'cellular', strength: '4g' });
});

/**
 * A timer fires after the promise callbacks already queued, which lets the simulated answers reach
 * the store.
 */
const settled = () => new Promise((later) => setTimeout(later));

test('the phone is recognised at the start, after each sign-in and each return', async () => {
  const store = startStore([deviceRootSaga]);
  const ids = () => {
    const { threatmetrixSessionId, seonDeviceInfo } = store.getState().device;
    return [threatmetrixSessionId, seonDeviceInfo];
  };
  await settled();
  const [none, fingerprint] = ids();
  // Profiling waits for an action, so its id is still the initial empty text, while the
  // fingerprint is taken at once.
  expect(none).toBe('');
  expect(fingerprint).toMatch(
    /^fingerprint-[\da-f]{8}-[\da-f]{4}-4[\da-f]{3}-[89ab][\da-f]{3}-[\da-f]{12}$/,
  );

  // Only the profiling listens to this action; the fingerprint has to stay the same.
  store.dispatch({ type: PRELOAD_SUCCESS });
  await settled();
  const [profiling, sameFingerprint] = ids();
  expect(profiling).toMatch(/^profiling-/);
  expect(sameFingerprint).toBe(fingerprint);

  // Coming to the foreground wakes both watchers, so neither old value may remain.
  store.dispatch(appDidEnterForeground());
  await settled();
  expect(ids()).not.toContain(profiling);
  expect(ids()).not.toContain(fingerprint);

  const last = ids();
  // An empty answer must not wipe out the pair gathered before.
  behaviour.set('answers empty');
  store.dispatch(appDidEnterForeground());
  await settled();
  expect(ids()).toEqual(last);
});

test('an Android app is never covered', () => {
  const store = startStore([deviceRootSaga]);
  // The workflow for the privacy cover is left out of the list on Android, so nothing answers this
  // action.
  store.dispatch(appDidEnterBackground());
  expect(store.types()).not.toContain(APP_STATE_CHANGE_FINISHED);
});
