import { call, put, type SagaGenerator } from 'typed-redux-saga';
import { CredentialStore } from '../login/credentials/CredentialStore';
import { registerInProgress } from './store/actions';

/** A sign-up whose mobile number was not proved yet can go on where it stopped. */
export function* checkForPartialRegistration(): SagaGenerator<boolean> {
  const registrationId = yield* call(readRegistrationId);
  if (registrationId) yield* put(registerInProgress(registrationId));
  return Boolean(registrationId);
}

const readRegistrationId = () => CredentialStore.getRegistrationId().catch(() => null);
