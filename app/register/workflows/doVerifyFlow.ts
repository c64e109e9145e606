import type { Action } from 'redux';
import { put, race, type SagaGenerator, select, take, takeLatest } from 'typed-redux-saga';
import { POST_AUTH_FLOW, PRELOAD_REQUEST } from '../../base/launch/actions';
import { isOpen } from '../../base/navigation/isOpen';
import { moveNow } from '../../base/navigation/moveNow';
import { navigate, plain } from '../../base/navigation/navigationActions';
import { BACK, REPLACE } from '../../base/navigation/records';
import { guarded } from '../../base/workflows/guarded';
import { untilSignOut } from '../../base/workflows/untilSignOut';
import { CredentialStore } from '../../login/credentials/CredentialStore';
import { getRegistrationRedesignV1Enabled } from '../../services/flags/store/selectors';
import { registerNextStep, VERIFY_ERROR, VERIFY_REQUIRED, VERIFY_SUCCESS } from '../store/actions';
import { getIsFetching } from '../store/selectors';

declare global {
  interface RouteParameters {
    verify: { isLaunchVerification?: boolean };
  }
}

/** Shows the code step, and leads on from it. */
function* doVerifyFlow(): SagaGenerator<void> {
  const isRedesigned = yield* select(getRegistrationRedesignV1Enabled);
  if (isRedesigned) yield* put(registerNextStep(2));
  else moveNow(navigate('verify', { isLaunchVerification: true }));

  const step = yield* race({
    verified: take(VERIFY_SUCCESS),
    abandoned: take(({ type }: Action) => !isRedesigned && type === BACK && !isOpen('verify')),
    loggedIn: take(POST_AUTH_FLOW),
  });
  // The code may have been on its way when the consumer went a step back.
  const isAnswerDue = step.abandoned && (yield* select(getIsFetching));
  const end = isAnswerDue ? yield* answerToCode() : step;
  if (end.verified) yield* leadOn(isRedesigned);
  // A step back after a login must not cost that consumer the credential.
  else if (!end.loggedIn) CredentialStore.clearAllTokens();
}

const answerToCode = () =>
  race({
    verified: take(VERIFY_SUCCESS),
    refused: take(VERIFY_ERROR),
    loggedIn: take(POST_AUTH_FLOW),
  });

function* leadOn(isRedesigned: boolean): SagaGenerator<void> {
  yield* put({ type: PRELOAD_REQUEST, onRegister: true });
  if (isRedesigned) {
    yield* put(registerNextStep(3));
    return;
  }
  // Neither e-mail address nor code can be sent again: no way leads back to their steps.
  const used = isOpen('register') ? 'register' : 'verify';
  moveNow({ type: REPLACE, key: used, routeName: 'registerName' });
  moveNow(plain('registerName'));
}

export const watchVerifyRequired = guarded(takeLatest, VERIFY_REQUIRED, untilSignOut(doVerifyFlow));
