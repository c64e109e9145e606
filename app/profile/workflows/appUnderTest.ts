/*
 * Runs the app's store, sagas and navigation without screens, against a service started for the
 * test file. Calling appUnderTest registers the vitest hooks: one service for the whole file, and
 * before each test a reset of the service and the phone parts, followed by a fresh store that has
 * arrived at the launch route. The returned object reads the current store and service, and the
 * helpers at the end poll the active route, because sagas finish at no fixed moment.
 */
import { afterAll, beforeAll, beforeEach, expect, vi } from 'vitest';
import { moveTo } from '../../../phone/countries';
import { SEEDED_PASSWORD } from '../../../server/seeds';
import { startService } from '../../../server/startService';
import { startStore } from '../../../tests/startStore';
import { login } from '../../login/store/actions';
import { phonePart } from '../../platform/phonePart';
import * as keys from '../../shell/constants/storageKeys';
import { getActiveRouteName } from '../../shell/navigation/activeRoute';
import { createCourse } from '../../shell/navigation/core/createCourse';
import { NavigationService } from '../../shell/navigation/NavigationService';
import { rootStack } from '../../shell/navigation/routes/rootStack';
import { features } from '../../shell/registry/features';
import type { CountryCode } from '../../shell/settings';
import { dispatch } from '../../shell/store/dispatch';
import { FETCH_SUBSCRIPTION_STATUS_SUCCESS } from '../store/consumerActions';

/**
 * The names decide the order of the sagas, whatever order the features are registered in. A
 * feature without an entry for a name adds nothing.
 */
const roots = [
  'preloadRootSaga',
  'authRootSaga',
  'apiRequestRootSaga',
  'cardsRootSaga',
  'consumerRootSaga',
  'addressValidationRootSaga',
  'favoritesRootSaga',
  'idCheckRootSaga',
  'creditLimitRootSaga',
].flatMap((name) => features.flatMap(({ workflows }) => workflows?.[name] ?? []));

/** The phone has started the app before, and shown the one-time offers. */
const usedBefore = Object.fromEntries(
  [
    keys.HAS_LAUNCHED_BEFORE,
    keys.HAS_BEEN_PROMPTED_FOR_TOUCH_ID,
    keys.HAS_BEEN_PROMPTED_FOR_PIN_CODE,
    keys.HAS_BEEN_PROMPTED_FOR_PUSH,
  ].map((key) => [key, 'true']),
);

/** The app without its screens, beside a service of its own. */
export function appUnderTest() {
  let service: Awaited<ReturnType<typeof startService>>;
  let store: ReturnType<typeof startStore>;

  beforeAll(async () => {
    service = await startService();
    const { build } = phonePart('host');
    // The address exists only once the service runs. The old build is spread to keep its other
    // fields.
    build.set({ ...build.get(), service: service.url, stores: service.storesUrl });
  });
  afterAll(() => service.stop());

  async function start(country: CountryCode) {
    // The first start finds no store, hence the optional call. Later ones stop the old store
    // before a new one works on the same phone parts.
    store?.stop();
    moveTo(country);
    const course = createCourse(rootStack);
    // A record that leaves the same route in front is not reported to the store.
    course.reportTo((previous, next, record) => {
      if (getActiveRouteName(previous) !== getActiveRouteName(next)) dispatch(record);
    });
    NavigationService.setTopLevelNavigator({ ...course, actionForPath: () => undefined });
    store = startStore(roots);
    await arrivalAt('launchRoot');
  }

  beforeEach(async () => {
    await service.reset();
    phonePart('storage').items.set(usedBefore);
    phonePart('keychain').entries.set({});
    phonePart('clock').ahead.set(0);
    phonePart('reports').events.set([]);
    await start('AU');
    // Vitest runs the returned function after the test. It stops whichever store is current by
    // then, also one from a second start.
    return () => store.stop();
  });

  return {
    /** Anew, as it is sold in that country. Each test begins with Australia's. */
    start,
    // These are getters because the hooks fill the variables later; plain properties would keep
    // the undefined of this moment.
    get service() {
      return service;
    },
    get store() {
      return store;
    },
    get consumer() {
      return store.getState().consumer;
    },
    count: (type: string) => store.types().filter((each) => each === type).length,

    /** Leads to the tabs, unless the sign-up is unfinished. */
    async logIn(email = 'au@example.com', destination = 'storeDirectory') {
      store.dispatch(login(email, SEEDED_PASSWORD));
      await arrivalAt(destination);
      if (destination === 'storeDirectory') await store.seen(FETCH_SUBSCRIPTION_STATUS_SUCCESS);
    },

    /** What the service was asked: "POST consumers/profile". */
    async asked(call: string) {
      // "POST consumers/profile" is matched as method POST and path /v1/consumers/profile, both
      // exactly.
      const [method, path] = call.split(' ');
      const requests = await service.requests();
      return requests.filter(
        (request) => request.method === method && request.path === `/v1/${path}`,
      );
    },
  };
}

export const route = () => getActiveRouteName(NavigationService.state());
/**
 * Tries every 5 ms for up to 4 seconds. A check passes by not throwing, so returning false counts
 * as success.
 */
export const until = (check: () => unknown) => vi.waitFor(check, { interval: 5, timeout: 4000 });
export const arrivalAt = (name: string) => until(() => expect(route()).toBe(name));
