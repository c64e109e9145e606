import { call, delay, put, race, type SagaGenerator } from 'typed-redux-saga';
import { ask } from '../../base/workflows/ask';
import {
  type CredentialContext,
  credentialReceived,
  DEVICE_LOGIN_ERROR,
  DEVICE_LOGIN_SUCCESS,
  DEVICE_LOGIN_UNANSWERED,
  LOGIN_REQUEST,
  NO_STORED_CREDENTIAL,
  SIGNED_OUT,
} from '../store/actions';

const answers = [
  DEVICE_LOGIN_SUCCESS,
  DEVICE_LOGIN_ERROR,
  DEVICE_LOGIN_UNANSWERED,
  ...SIGNED_OUT,
  LOGIN_REQUEST,
];

/** Only for a device login that waits for a connection, or that gets no answer to its second try either. */
const LONGEST_WAIT = 30_000;

/**
 * Starts a session with a stored credential and gives the outcome of its device login, or `NO_STORED_CREDENTIAL` when
 * the service didn't answer it. Any other type means that a sign-out or a login by e-mail came between: nothing is
 * left to do then.
 */
export function* startSession(
  credential: string,
  context: CredentialContext,
): SagaGenerator<{ type: string; error?: unknown }> {
  const { answer } = yield* race({
    answer: call(ask, credentialReceived(credential, null, context), answers),
    late: delay(LONGEST_WAIT),
  });
  if (answer && answer.type !== DEVICE_LOGIN_UNANSWERED) return answer;
  return yield* put({ type: NO_STORED_CREDENTIAL });
}
