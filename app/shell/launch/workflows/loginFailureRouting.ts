import { put, select } from 'typed-redux-saga';
import { deviceLoginFailure, PIN_CODE_LOGIN, touchIDLogin } from '../../../login/store/actions';
import { LOGIN_METHODS } from '../../constants/enumerations';
import { getCurrentRouteName } from '../../navigation/activeRoute';
import { NavigationService } from '../../navigation/NavigationService';
import { getLoginMethod } from '../store/selectors';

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
  if (getCurrentRouteName(NavigationService.state()) !== 'login')
    NavigationService.navigate('login');
}
