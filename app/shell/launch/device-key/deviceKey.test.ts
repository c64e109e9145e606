/*
 * Checks the reading of a PEM key against Node's own JWK export, then runs the key sync as a saga
 * in a real store against the project's test service. Each run of `sync` starts a new store and
 * signs the consumer in, so only what the phone has stored carries over between runs. The tests
 * count posts to the service and actions in the store.
 */
import { createPublicKey, generateKeyPairSync } from 'node:crypto';
import { put, take } from 'typed-redux-saga';
import { expect, test, vi } from 'vitest';
import { accessTokenOf } from '../../../../tests/accessTokenOf';
import { startOwnService } from '../../../../tests/startOwnService';
import { startStore } from '../../../../tests/startStore';
import { POST_PUBLIC_KEY_FAILURE } from '../../../base/launch/actions';
import { FETCH_CONSUMER_SUCCESS } from '../../../profile/store/consumerActions';
import { TOLVENAR_REQUEST } from '../../../services/requestActions';
import { apiRequestRootSaga } from '../../../services/workflows/requests';
import { readPublicKey } from './readPublicKey';
import { doGenerateKeysAndSyncWithServer, RETRY_DELAY } from './syncDeviceKey';

test.each(['spki', 'pkcs1'] as const)('a public key written as %s', (type) => {
  const { publicKey } = generateKeyPairSync('rsa', { modulusLength: 2048 });
  const pem = publicKey.export({ type, format: 'pem' }).toString();
  expect(readPublicKey(pem)).toEqual(createPublicKey(pem).export({ format: 'jwk' }));
});

const service = await startOwnService();

const posts = async () =>
  (await service.requests()).filter(({ path }) => path.endsWith('/public-key')).length;

/** As the sign-in flow does it, up to its end. */
async function sync(email: string) {
  const store = startStore([
    apiRequestRootSaga,
    function* run() {
      // The saga waits for SYNC so that the token and the consumer id are in the store before the
      // sync selects the id.
      yield* take('SYNC');
      yield* doGenerateKeysAndSyncWithServer();
      yield* put({ type: 'SYNCED' });
    },
  ]);
  store.dispatch(await accessTokenOf(email));
  store.dispatch({ type: FETCH_CONSUMER_SUCCESS, data: { id: email } });
  store.dispatch({ type: 'SYNC' });
  return store;
}

test('the service gets one key for each consumer on the phone', async () => {
  for (const email of ['au@example.com', 'nz@example.com', 'au@example.com']) {
    await (await sync(email)).seen('SYNCED');
  }
  // The third run is for the first consumer again: it finds the stored mark and returns before it
  // makes a key, so three sign-ins give two posts.
  expect(await posts()).toBe(2);
});

test('three tries, with ten seconds after each', async () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  await service.replyNext('POST consumers/pos-card/public-key', { status: 500, times: 3 });
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  const store = await sync('us@example.com');
  const count = (type: string) => store.types().filter((each) => each === type).length;
  for (const tries of [1, 2, 3]) {
    await expect.poll(() => count(POST_PUBLIC_KEY_FAILURE)).toBe(tries);
    await vi.advanceTimersByTimeAsync(RETRY_DELAY - 1500);
    // Still 1.5 seconds short of the delay, so nothing new may have happened: after the second
    // failure the sum is 2.
    expect(count(TOLVENAR_REQUEST) + count('SYNCED')).toBe(tries);
    await vi.advanceTimersByTimeAsync(1500);
    // A further request makes the sum grow after the first two failures. After the third there is
    // no fourth request, and SYNCED brings the sum to 4 instead.
    expect(count(TOLVENAR_REQUEST) + count('SYNCED')).toBe(tries + 1);
  }
  vi.useRealTimers();
  expect(await posts()).toBe(3);
  // The warning comes once, when the tries are used up, and not for each failure.
  expect(warn).toHaveBeenCalledOnce();

  // The next sign-in tries again.
  await (await sync('us@example.com')).seen('SYNCED');
  expect(await posts()).toBe(4);
});
