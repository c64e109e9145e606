import { ask } from '../../base/workflows/ask';
import {
  type CredentialContext,
  credentialReceived,
  DEVICE_LOGIN_ERROR,
  DEVICE_LOGIN_SUCCESS,
  LOGIN_REQUEST,
  SIGNED_OUT,
} from '../store/actions';

/**
 * Starts a session with a stored credential and gives the outcome of its device login. Any other type than the two
 * of the device login means that a sign-out or a login by e-mail came between: nothing is left to do then.
 */
export const startSession = (credential: string, context: CredentialContext) =>
  ask(credentialReceived(credential, null, context), [
    DEVICE_LOGIN_SUCCESS,
    DEVICE_LOGIN_ERROR,
    ...SIGNED_OUT,
    LOGIN_REQUEST,
  ]);
