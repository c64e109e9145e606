import type { Action } from 'redux';
import { put, race, take } from 'typed-redux-saga';
import { POST_AUTH_FINISHED, POST_AUTH_NON_CRITICAL_FAILED } from '../../../base/launch/actions';
import { isOpen } from '../../../base/navigation/isOpen';
import { BACK } from '../../../base/navigation/records';
import { errorText } from '../../../platform/errorText';
import { CREATE_PROFILE_SUCCESS } from '../../../profile/store/consumerActions';
import { trackSignIn } from './trackSignIn';

/** Waits for a consumer who was sent back into the sign-up to finish it or to leave. */
export function* createProfile() {
  try {
    const { left } = yield* race({
      created: take(CREATE_PROFILE_SUCCESS),
      left: take(leavesSignUp),
    });
    if (!left) return; // the sign-up leads on
    yield* put({ type: POST_AUTH_FINISHED });
    trackSignIn('success');
  } catch (error) {
    const errorMessage = `CREATE PROFILE FAILED ${errorText(error)}`;
    yield* put({ type: POST_AUTH_NON_CRITICAL_FAILED, errorMessage });
  }
}

/** A sheet that is closed over the form is a step back, too. */
const leavesSignUp = ({ type }: Action) =>
  type === BACK && !isOpen('registerName') && !isOpen('registrationContainer');
