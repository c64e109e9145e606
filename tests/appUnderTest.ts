/*
 * Runs the app's store, sagas and navigation against a local service, for tests. `appUnderTest`
 * registers hooks that start one service for the calling suite and put service, phone and clock
 * back before each test. A test then calls `start` or `startIn`, often `logIn`, and reads the
 * store, the route or `tracked`. The app's clock is faked, but waiting is real: `until` polls in
 * real time, while `pass` moves the app's clock on.
 */
import { afterAll, beforeAll, beforeEach, expect, vi } from 'vitest';
import { getActiveRouteName } from '../app/base/navigation/activeRoute';
import { NavigationService } from '../app/base/navigation/NavigationService';
import type { CountryCode } from '../app/base/settings';
import { dispatch } from '../app/base/workflows/dispatch';
import { asyncValuesToSetBeforeRunningTest } from '../app/devtools/asyncValuesToSetBeforeRunningTest';
import { login } from '../app/login/store/actions';
import { phonePart } from '../app/platform/phonePart';
import { FETCH_CONSUMER_SUCCESS } from '../app/profile/store/consumerActions';
import { connectionStatusChange } from '../app/services/device/store/actions';
import { createCourse } from '../app/shell/navigation/core/createCourse';
import { rootStack } from '../app/shell/navigation/routes/rootStack';
import { APP_DID_MOUNT, rootSaga } from '../app/shell/store/rootSaga';
import { moveTo } from '../phone/countries';
import { SEEDED_PASSWORD } from '../server/seeds';
import { startService } from '../server/startService';
import { patience } from './patience';
import { startStore } from './startStore';

const { items } = phonePart('storage');
const { entries: secrets, isLocked } = phonePart('keychain');
const { ahead } = phonePart('clock');
const { events, errors } = phonePart('reports');
const { connections, state: connection } = phonePart('network');

/** The app without its screens, beside a service of its own. Its clock stands still but for `pass`. */
export function appUnderTest() {
  if (typeof document === 'undefined') {
    throw new Error('The app needs a document: let the name of this file end in ".test.tsx".');
  }
  // Filled in `beforeAll`, so `app.service` is still undefined while tests are being collected.
  let service: Awaited<ReturnType<typeof startService>>;
  let store: ReturnType<typeof startStore> | undefined;

  beforeAll(async () => {
    service = await startService();
    const { build } = phonePart('host');
    // The service took free ports, so its addresses are known only now. The app has to learn them
    // before a test starts it.
    build.set({ ...build.get(), service: service.url, stores: service.storesUrl });
  });
  afterAll(() => service.stop());

  beforeEach(async () => {
    await service.reset();
    // Just these are faked. `performance` and `setImmediate` stay real because `until` and `pass`
    // depend on them.
    vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout', 'Date'] });
    items.set(Object.fromEntries(asyncValuesToSetBeforeRunningTest));
    secrets.set({});
    isLocked.set(false);
    ahead.set(0);
    connection.set(connections.wifi);
    moveTo('AU');
    // Vitest runs the returned function after the test: the store is stopped while the clock is
    // still faked.
    return () => {
      store?.stop();
      vi.useRealTimers();
    };
  });

  const app = {
    get service() {
      return service;
    },
    get store() {
      if (!store) throw new Error('Start the app first.');
      return store;
    },
    get consumer() {
      return app.store.getState().consumer;
    },
    count: (type: string) => app.store.types().filter((each) => each === type).length,

    /** Ends the app that runs, and leaves the phone as it is. */
    start() {
      store?.stop();
      // Emptied at each start, so `tracked` tells only of the app that was started last.
      events.set([]);
      errors.set([]);
      const course = createCourse(rootStack);
      course.reportTo((previous, next, record) => {
        if (getActiveRouteName(previous) !== getActiveRouteName(next)) dispatch(record);
      });
      // The navigator is in place before `APP_DID_MOUNT` goes out, so a saga that navigates in
      // answer finds it. `actionForPath` gives undefined: no path leads to a route here.
      NavigationService.setTopLevelNavigator({ ...course, actionForPath: () => undefined });
      store = startStore([rootSaga]);
      store.dispatch({ type: APP_DID_MOUNT });
    },

    /** What the phone has told the app of its connection since. */
    connect(to: keyof typeof connections) {
      connection.set(connections[to]);
      app.store.dispatch(connectionStatusChange(connections[to]));
    },

    /** The app as it is sold in the country, on its launch screen. */
    async startIn(country: CountryCode) {
      moveTo(country);
      app.start();
      await arrivalAt('launchRoot');
    },

    /** Leads to the tabs, unless the sign-up is unfinished. */
    async logIn(email = 'au@example.com', destination = 'storeDirectory') {
      // Counted before the login, because a test may log in twice: with one success already in the
      // list, the wait below is for the second.
      const before = app.count(FETCH_CONSUMER_SUCCESS);
      app.store.dispatch(login(email, SEEDED_PASSWORD));
      await until(() => expect(app.count(FETCH_CONSUMER_SUCCESS)).toBe(before + 1));
      await arrivalAt(destination);
      // The screen can be reached while the consumer is still being posted. Waiting here keeps
      // that from running on into the test's own steps.
      await until(() => expect(app.consumer.isPosting).toBe(false));
    },

    /** What the service was asked: "POST consumers/profile". */
    async asked(call: string) {
      const [method, path] = call.split(' ');
      const requests = await service.requests();
      return requests.filter(
        (request) => request.method === method && request.path === `/v1/${path}`,
      );
    },
  };
  return app;
}

export const route = () => getActiveRouteName(NavigationService.state());
export const arrivalAt = (name: string) => until(() => expect(route()).toBe(name));

/**
 * Kept while the module loads, before `beforeEach` fakes the global one. With the faked timer,
 * `until` would wait for a clock that stands still.
 */
const realTimeout = setTimeout;

/** Waits for the service and the phone; the clock stands still. */
export async function until(check: () => unknown) {
  const start = performance.now();
  for (;;) {
    try {
      return await check();
    } catch (error) {
      // The check runs at least once. When patience is used up, its own last error is thrown, so
      // the test reports what was not met.
      if (performance.now() - start > patience) throw error;
    }
    await new Promise((resolve) => realTimeout(resolve, 1));
  }
}

/**
 * Goes second by second: after each, a turn of the event loop lets settled promises run on, so a
 * timer they set counts from there. In one jump of 3000 ms, such a timer would start only at the
 * end.
 */
export async function pass(seconds: number) {
  for (let second = 0; second < seconds; second++) {
    vi.advanceTimersByTime(1000);
    await new Promise(setImmediate);
  }
}

/** The events that went out, each with the metric or the error that it tells. */
export const tracked = () => {
  const told = events.get().map(({ name, properties }) => {
    const { metric, error } = (properties ?? {}) as { metric?: string; error?: string };
    // An event `a` with the metric `b` reads 'a: b'; one with neither metric nor error is its name
    // alone.
    return [name, metric ?? error].filter(Boolean).join(': ');
  });
  // Repeats are dropped, and the order of first appearance stays.
  return [...new Set(told)];
};
