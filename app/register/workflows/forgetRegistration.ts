import { call, takeEvery } from 'typed-redux-saga';
import { guarded } from '../../base/workflows/guarded';
import { CredentialStore } from '../../login/credentials/CredentialStore';
import { DEVICE_LOGIN_SUCCESS, NEW_ACCESS_TOKEN_RECEIVED } from '../../login/store/actions';

/** Who logs in has given up the sign-up that was begun on this phone: no later start may open its code step. */
function* forgetRegistration() {
  yield* call(CredentialStore.clearRegistrationId);
}

export const watchLogins = guarded(
  takeEvery,
  [NEW_ACCESS_TOKEN_RECEIVED, DEVICE_LOGIN_SUCCESS],
  forgetRegistration,
);
