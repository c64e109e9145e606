import type { Task } from 'redux-saga';
import {
  call,
  delay,
  fork,
  join,
  put,
  type SagaGenerator,
  select,
  takeLatest,
} from 'typed-redux-saga';
import { guarded } from '../../base/workflows/guarded';
import { errorText } from '../../platform/errorText';
import { getCountryCode, getRegion } from '../../profile/store/consumerSelectors';
import { EventTracker } from '../../services/analytics/EventTracker';
import { ProductAnalytics } from '../../services/analytics/ProductAnalytics';
import { doCreateDeviceCredentialRequest } from '../../services/api/signIn';
import { recordError } from '../../services/reporting/errors';
import { CredentialStore } from '../credentials/CredentialStore';
import { saveLoginCreds } from '../credentials/loginCreds';
import {
  CREATE_DEVICE_CREDENTIAL_FAILURE,
  CREATE_DEVICE_CREDENTIAL_SUCCESS,
  credentialReceived,
  NEW_ACCESS_TOKEN_RECEIVED,
  type newAccessTokenReceived,
} from '../store/actions';
import { failureMessage } from './failure';
import { isRefused } from './isRefused';
import { sendTwice } from './sendTwice';

type TokenReceived = ReturnType<typeof newAccessTokenReceived>;

const info = 'Access token supplied';
const LONGEST_PAUSE = 60_000;

let running: Task | undefined;

/**
 * Makes this phone one that signs in without a password from now on. Without an e-mail after a sign-up. False when the
 * service may still give a credential later.
 */
function* doCreateDeviceCredential({ token, email }: TokenReceived): SagaGenerator<boolean> {
  let isAnswered = false;
  const region = yield* select(getRegion);
  const countryCode = yield* select(getCountryCode);
  // An older one may be another consumer's.
  yield* call(CredentialStore.deleteDeviceCredential);
  try {
    const create = () => doCreateDeviceCredentialRequest(token.accessToken, region);
    const data = yield* sendTwice(create);
    isAnswered = true;
    const deviceCredential = readCredential(data);
    yield* call(saveLoginCreds, deviceCredential, email, region, countryCode);
    yield* put({ type: CREATE_DEVICE_CREDENTIAL_SUCCESS, data });
    yield* put(credentialReceived(deviceCredential, token, 'create_device_credential'));
    ProductAnalytics.logEventWithProps('Auth - Refresh token request - Success', {
      email,
      region,
      info,
    });
    return true;
  } catch (error) {
    yield* call(CredentialStore.deleteDeviceCredential);
    yield* put({ type: CREATE_DEVICE_CREDENTIAL_FAILURE, error });
    recordError(new Error(`STORE CREDENTIAL ERROR: ${errorText(error)}`, { cause: error }));
    ProductAnalytics.logEventWithProps('Auth - Refresh token request - Failed', {
      error: failureMessage(error),
      info,
    });
    return isAnswered || isRefused(error);
  }
}

function readCredential(reply: unknown) {
  const { deviceCredential } = (reply ?? {}) as { deviceCredential?: string };
  if (deviceCredential) return deviceCredential;
  EventTracker.trackEvent('metric_credential', { metric: 'failure_credential_not_retrieved' });
  throw new Error('Refresh token not retrieved');
}

export const watchAccessTokenReceived = guarded<TokenReceived>(
  takeLatest,
  NEW_ACCESS_TOKEN_RECEIVED,
  function* create(action) {
    // Without a credential the session ends with its first token.
    for (let pause = 3000; ; pause = Math.min(2 * pause, LONGEST_PAUSE)) {
      running = yield* fork(doCreateDeviceCredential, action);
      if (yield* join(running)) return;
      yield* delay(pause);
    }
  },
);

/** While a credential is being made there is none to read. */
export function* credentialCreated(): SagaGenerator<void> {
  while (running?.isRunning()) yield* call(endOf, running);
}

/** Unlike a `join`, it goes on when a new login or a sign-out cancels the task. */
const endOf = (task: Task) => task.toPromise().then(() => {});
