/*
 * After a failed sign-in flow, starts the login again by the method in the launch state. Touch and
 * PIN first report the device login as failed and then ask for a new try; any other method, and
 * none at all, leads to the e-mail form.
 */
import { put, select } from 'typed-redux-saga';
import { LOGIN_METHODS } from '../../../base/constants/enumerations';
import { getLoginMethod } from '../../../base/launch/selectors';
import { getCurrentRouteName } from '../../../base/navigation/activeRoute';
import { NavigationService } from '../../../base/navigation/NavigationService';
import { deviceLoginFailure, PIN_CODE_LOGIN, touchIDLogin } from '../../../login/store/actions';

/** Back to the login that the consumer came by. */
export function* loginFailureRoutingHandler() {
  const method = yield* select(getLoginMethod);
  if (method === LOGIN_METHODS.touch) yield* touchLoginFailure();
  else if (method === LOGIN_METHODS.pin) yield* pinCodeLoginFailure();
  else emailLoginFailure();
}

export function* touchLoginFailure() {
  yield* put(deviceLoginFailure());
  yield* put(touchIDLogin());
}

/** Without a PIN the login asks for it. */
export function* pinCodeLoginFailure() {
  yield* put(deviceLoginFailure());
  yield* put({ type: PIN_CODE_LOGIN });
}

export function emailLoginFailure() {
  // Does not navigate when the form is already open.
  if (getCurrentRouteName() !== 'login') NavigationService.navigate('login');
}
