import {
  call,
  delay,
  put,
  race,
  type SagaGenerator,
  select,
  take,
  takeLatest,
  takeLeading,
} from 'typed-redux-saga';
import { isTest } from '../../base/buildSwitches';
import { isNavigation } from '../../base/navigation/records';
import { guarded } from '../../base/workflows/guarded';
import { now, steadyNow } from '../../platform/clock';
import { APP_DID_ENTER_FOREGROUND } from '../../services/device/store/actions';
import { unsentCall } from '../../services/request/ApiError';
import { CredentialStore } from '../credentials/CredentialStore';
import {
  type AccessTokenReply,
  CONSUMER_IS_ACTIVE,
  CREDENTIAL_RECEIVED,
  type credentialReceived,
  DEVICE_LOGIN_ERROR,
  DEVICE_LOGIN_REQUEST,
  type deviceLoginRequest,
  deviceLoginUnanswered,
  NEW_ACCESS_TOKEN_RECEIVED,
  NO_STORED_CREDENTIAL,
  REFRESH_ACCESS_TOKEN_REQUEST,
  SIGN_OUT_REQUEST,
  signOut as signOutRequest,
} from '../store/actions';
import { getIsAuthenticated } from '../store/selectors';
import { credentialCreated, watchAccessTokenReceived } from './createDeviceCredential';
import { doAccessTokenRequest } from './deviceLogin';
import { signOut } from './signOut';

type Credential = ReturnType<typeof credentialReceived>;

const TICK_SECONDS = isTest ? 100 : 1;
const LONGEST_IDLE = 3_600_000;
/** Whatever the consumer asks for in the meantime tries to renew the token, too. */
const SECONDS_AFTER_SILENCE = 60;

/** Keeps consumers signed in, one after the other, and signs them out. */
export function* authentication(): SagaGenerator<void> {
  for (;;) {
    const { isWished } = yield* race({
      isWished: call(keepSignedIn),
      // They work for the consumer of the moment: what they still do would reach the next one.
      credential: call(watchAccessTokenReceived),
      refresh: call(watchRefreshAccessToken),
      deviceLogin: call(watchDeviceLoginRequest),
    });
    yield* signOut(isWished === true);
  }
}

/** Ends when the consumer is to be signed out: true when that was asked for, false when a device login failed. */
function* keepSignedIn(): SagaGenerator<boolean> {
  let credential: Credential | undefined;
  for (;;) {
    // Also while the service gives no credential: then the session only lacks its renewals.
    const isInUse = credential || (yield* select(getIsAuthenticated));
    const { signOutAction, tokenRefreshFailed, received } = yield* race({
      signOutAction: take(SIGN_OUT_REQUEST),
      tokenRefreshFailed: take(DEVICE_LOGIN_ERROR),
      received: take<Credential>(CREDENTIAL_RECEIVED),
      // Somebody else may have signed in: their own credential comes in a moment. Or it could not be tried.
      replaced: take([NEW_ACCESS_TOKEN_RECEIVED, NO_STORED_CREDENTIAL]),
      ...(credential && { renewals: call(authLoop, credential) }),
      ...(isInUse && { idle: call(timeoutLoopHandler) }),
    });
    if (signOutAction) return true;
    if (tokenRefreshFailed && (credential || (yield* select(getIsAuthenticated)))) return false;
    credential = received;
  }
}

/** Buys a new token whenever one has run out. A refusal ends the session, and with it this workflow. */
function* authLoop({ deviceCredential, token, context }: Credential): SagaGenerator<void> {
  let pause = token ? lifetimeOf(token) : 0;
  for (;;) {
    for (let left = pause; left > 0; left -= TICK_SECONDS) {
      yield* delay(TICK_SECONDS * 1000);
    }
    const next = yield* doAccessTokenRequest(deviceCredential, context);
    pause = next ? lifetimeOf(next) : SECONDS_AFTER_SILENCE;
  }
}

/** One tick at least, however short-lived the token: else the loop would flood the service. */
const lifetimeOf = ({ expiresInSeconds }: AccessTokenReply) =>
  Math.max(expiresInSeconds, TICK_SECONDS);

/** Signs the consumer out after an hour on one screen. */
function* timeoutLoopHandler(): SagaGenerator<void> {
  let lastMove = now();
  let steadyLastMove = steadyNow();
  for (;;) {
    const { moved } = yield* race({
      tick: delay(TICK_SECONDS * 1000),
      moved: take([isNavigation, CONSUMER_IS_ACTIVE]),
      // Before anything on the screen asks for something with a token that has long run out.
      returned: take(APP_DID_ENTER_FOREGROUND),
    });
    // The one clock may be put back, the other may stand still while the phone sleeps: neither lengthens the hour.
    if (Math.max(now() - lastMove, steadyNow() - steadyLastMove) >= LONGEST_IDLE) break;
    if (moved) steadyLastMove = steadyNow();
    if (moved || now() < lastMove) lastMove = now();
  }
  // A workflow that has moved the screen just now still runs, and can't be ended before it pauses.
  yield* call(() => Promise.resolve());
  yield* put(signOutRequest());
}

/** What the keychain would not let go of at the sign-out goes as soon as it can. */
export const watchUselessCredential = guarded(
  takeLatest,
  APP_DID_ENTER_FOREGROUND,
  function* deleteUselessCredential() {
    if (yield* select(getIsAuthenticated)) return;
    yield* call(CredentialStore.deleteUselessCredential);
  },
);

/** Whoever asks while one runs takes its outcome. */
const watchRefreshAccessToken = guarded(
  takeLeading,
  REFRESH_ACCESS_TOKEN_REQUEST,
  function* refreshAccessToken() {
    yield* unlessReplaced(function* refresh() {
      // However old it is: only an idle hour ends a session.
      const credential = yield* call(CredentialStore.getDeviceCredential, true);
      yield* doAccessTokenRequest(credential, 'refresh_access_token');
    });
  },
);

const watchDeviceLoginRequest = guarded<ReturnType<typeof deviceLoginRequest>>(
  takeLatest,
  DEVICE_LOGIN_REQUEST,
  function* doDeviceLogin({ context }) {
    yield* unlessReplaced(function* logIn() {
      const credential = yield* call(CredentialStore.getDeviceCredential);
      if (credential) yield* doAccessTokenRequest(credential, context);
    });
  },
);

/** Once somebody else has signed in, the answer would bring back the token of whoever was there before. */
function* unlessReplaced(renew: () => SagaGenerator<void>) {
  yield* credentialCreated();
  const { replaced } = yield* race({
    renewed: call(renew),
    replaced: take(NEW_ACCESS_TOKEN_RECEIVED),
  });
  if (replaced) yield* put(deviceLoginUnanswered(unsentCall()));
}
