/*
 * Makes a key pair for the signed-in consumer, posts its public half and marks the success in
 * storage, which lets later sign-ins skip the work. A failed post is repeated after a delay until
 * the tries run out. Failures end here in a warning, so the saga that calls this goes on either
 * way.
 */
import { call, delay, type SagaGenerator, select } from 'typed-redux-saga';
import { POST_PUBLIC_KEY_FAILURE, POST_PUBLIC_KEY_SUCCESS } from '../../../base/launch/actions';
import {
  keyForMobileKeypair,
  keyForSyncedMobilePublicKey,
} from '../../../instore-card/store/deviceKeyNames';
import { generateKeyPair } from '../../../platform/keystore';
import { getItem, setItem } from '../../../platform/storage';
import { getConsumerId } from '../../../profile/store/consumerSelectors';
import { doPostAppPublicKey } from '../../../services/api/inStore';
import { request } from '../../../services/requestActions';
import { answerTo } from '../../../services/workflows/answerTo';
import { readPublicKey } from './readPublicKey';

/** The first one included. */
export const RETRY_TIMES = 3;
/** Milliseconds after each failure, the last one included. */
export const RETRY_DELAY = 10_000;

/** Once for each consumer on this phone: makes the pair that protects the card's PIN, and tells the service. */
export function* doGenerateKeysAndSyncWithServer(): SagaGenerator<void> {
  const consumerId = yield* select(getConsumerId);
  // Both storage names are built from the id, so without a consumer there is nothing to do.
  if (!consumerId) return;
  const synced = keyForSyncedMobilePublicKey(consumerId);
  try {
    if (yield* call(getItem, synced)) return;
    const publicKey = yield* call(getPublicKey, consumerId);
    yield* postAppPublicKey(publicKey);
    // Written only after the service has accepted the key. Were it set earlier, a failed post
    // would never be made up for at the next sign-in.
    yield* call(setItem, synced, 'true');
  } catch {
    console.warn(`Failed to post app public key after ${RETRY_TIMES} times retry.`);
  }
}

/** Of a new pair, as JSON. */
export const getPublicKey = async (consumerId: string): Promise<string> =>
  JSON.stringify(readPublicKey(await generateKeyPair(keyForMobileKeypair(consumerId))));

export function* postAppPublicKey(publicKey: string): SagaGenerator<void> {
  const answers = [POST_PUBLIC_KEY_SUCCESS, POST_PUBLIC_KEY_FAILURE] as const;
  for (let tries = 0; tries < RETRY_TIMES; tries++) {
    const { isSuccess } = yield* answerTo(request(doPostAppPublicKey, answers, publicKey));
    if (isSuccess) return;
    // The wait also follows the last failure, so three failed tries take 30 seconds plus the time
    // of the replies before the error is thrown.
    yield* delay(RETRY_DELAY);
  }
  throw new Error('failed to post app public key');
}
