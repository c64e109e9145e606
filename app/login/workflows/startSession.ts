import type { Action } from 'redux';
import { all, put, type SagaGenerator, take } from 'typed-redux-saga';
import {
  type CredentialContext,
  credentialReceived,
  DEVICE_LOGIN_ERROR,
  DEVICE_LOGIN_SUCCESS,
  LOGIN_REQUEST,
  SIGN_OUT_FAILURE,
  SIGN_OUT_SUCCESS,
} from '../store/actions';

type Outcome = Action<string> & { error?: unknown };

/**
 * Starts a session with a stored credential and gives the outcome of its device login. Any other type than the two
 * of the device login means that a sign-out or a login by e-mail came between: nothing is left to do then.
 */
export function* startSession(
  credential: string,
  context: CredentialContext,
): SagaGenerator<Outcome> {
  const { outcome } = yield* all({
    outcome: take<Outcome>([
      DEVICE_LOGIN_SUCCESS,
      DEVICE_LOGIN_ERROR,
      SIGN_OUT_SUCCESS,
      SIGN_OUT_FAILURE,
      LOGIN_REQUEST,
    ]),
    started: put(credentialReceived(credential, null, context)),
  });
  return outcome;
}
