import type { Task } from 'redux-saga';
import { call, fork, join, put, type SagaGenerator, select } from 'typed-redux-saga';
import { moveNow } from '../../base/navigation/moveNow';
import {
  resetToAppLoad,
  resetToLaunch,
  resetToPinLogin,
} from '../../base/navigation/navigationActions';
import { forgetSites } from '../../platform/cookies';
import { getRegion } from '../../profile/store/consumerSelectors';
import { ProductAnalytics } from '../../services/analytics/ProductAnalytics';
import { doLogoutRequest } from '../../services/api/signIn';
import { recordError } from '../../services/reporting/errors';
import { withTimeout } from '../../services/request/withTimeout';
import { CredentialStore } from '../credentials/CredentialStore';
import { SIGN_OUT_FAILURE, SIGN_OUT_SUCCESS } from '../store/actions';
import { getAccessToken, getShowPinOnLaunch } from '../store/selectors';
import { failureMessage } from './failure';
import { loadStoredLoginState } from './loadStoredLoginState';

/** The phone holds nothing of the session any more: there is no reason to wait for long. */
const LONGEST_WAIT = 2000;

let running: Task | undefined;

/** `isWished` when the consumer or the idle hour asked for it, and not a device login that failed. */
export function* signOut(isWished: boolean): SagaGenerator<void> {
  running = yield* fork(signOutFlow, isWished);
  yield* join(running);
}

export const isSigningOut = () => running?.isRunning() ?? false;

/** A login that began earlier would be wiped out with the old consumer's state. */
export function* signOutEnded(): SagaGenerator<void> {
  if (running?.isRunning()) yield* join(running);
}

function* signOutFlow(isWished: boolean): SagaGenerator<void> {
  moveNow(resetToAppLoad());
  try {
    yield* endSession(isWished);
    yield* put({ type: SIGN_OUT_SUCCESS });
    ProductAnalytics.logEvent('Auth - Log out - Success');
  } catch (error) {
    yield* put({ type: SIGN_OUT_FAILURE, error });
    ProductAnalytics.logEventWithProps('Auth - Log out - Failed', {
      error: failureMessage(error),
    });
  }
  try {
    yield* loadStoredLoginState({ isSignedOut: true });
  } catch (error) {
    recordError(error);
  }
  const asksForPin = yield* select(getShowPinOnLaunch);
  moveNow(asksForPin ? resetToPinLogin() : resetToLaunch());
}

function* endSession(isWished: boolean) {
  const accessToken = (yield* select(getAccessToken)) ?? '';
  const region = yield* select(getRegion);
  const logOut = () => withTimeout(doLogoutRequest(accessToken, region), LONGEST_WAIT);
  if (isWished) {
    // Whatever the service answers, and if the app is closed meanwhile: nobody is signed in at the next start.
    yield* call(CredentialStore.clearAllTokens);
    try {
      yield* call(logOut);
    } finally {
      yield* call(forgetSites);
    }
  } else {
    // An outage must not cost the consumer the login: the credential goes only when the service has heard of it.
    yield* call(logOut);
    yield* call(CredentialStore.clearAllTokens);
    yield* call(forgetSites);
  }
}
