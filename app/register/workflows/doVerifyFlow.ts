import type { Action } from 'redux';
import { put, race, type SagaGenerator, select, take, takeLatest } from 'typed-redux-saga';
import { POST_AUTH_FLOW, PRELOAD_REQUEST } from '../../base/launch/actions';
import { isOpen } from '../../base/navigation/isOpen';
import { NavigationService } from '../../base/navigation/NavigationService';
import { navigate } from '../../base/navigation/navigationActions';
import { BACK } from '../../base/navigation/records';
import { guarded } from '../../base/workflows/guarded';
import { untilSignOut } from '../../base/workflows/untilSignOut';
import { CredentialStore } from '../../login/credentials/CredentialStore';
import { getRegistrationRedesignV1Enabled } from '../../services/flags/store/selectors';
import { registerNextStep, VERIFY_REQUIRED, VERIFY_SUCCESS } from '../store/actions';

declare global {
  interface RouteParameters {
    verify: { isLaunchVerification?: boolean };
  }
}

/** Shows the code step, and leads on from it. */
function* doVerifyFlow(): SagaGenerator<void> {
  const isRedesigned = yield* select(getRegistrationRedesignV1Enabled);
  if (isRedesigned) yield* put(registerNextStep(2));
  else NavigationService.dispatch(navigate('verify', { isLaunchVerification: true }));

  const { verified, abandoned } = yield* race({
    verified: take(VERIFY_SUCCESS),
    abandoned: take(({ type }: Action) => !isRedesigned && type === BACK && !isOpen('verify')),
    // A step back after a login must not cost that consumer the credential.
    loggedIn: take(POST_AUTH_FLOW),
  });
  if (abandoned) CredentialStore.clearAllTokens();
  if (!verified) return;

  yield* put({ type: PRELOAD_REQUEST, onRegister: true });
  if (isRedesigned) yield* put(registerNextStep(3));
  else NavigationService.navigate('registerName');
}

export const watchVerifyRequired = guarded(takeLatest, VERIFY_REQUIRED, untilSignOut(doVerifyFlow));
