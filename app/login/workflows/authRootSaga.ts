import { all, fork } from 'typed-redux-saga';
import { watchDoPostEmailLoginFlow, watchLogin } from './emailLogin';
import {
  watchTouchIDLogin,
  watchTouchIDLoginCancel,
  watchTouchIDLoginFailure,
} from './fingerprintLogin';
import { launchFlow } from './launchFlow';
import { watchPinCodeLogin } from './pinLogin';
import { watchPinCodeToggled, watchSetPinCode, watchTouchIDToggled } from './quickLoginSwitches';
import { authentication, watchUselessCredential } from './session';
import {
  watch2FARequest,
  watch2FAVerificationCheckRequest,
  watch2FAVerificationCodeRequest,
} from './twoFactor';

const workflows: (() => Generator)[] = [
  authentication,
  watchUselessCredential,
  watchLogin,
  watchDoPostEmailLoginFlow,
  watch2FARequest,
  watch2FAVerificationCodeRequest,
  watch2FAVerificationCheckRequest,
  watchTouchIDToggled,
  watchTouchIDLogin,
  watchTouchIDLoginFailure,
  watchTouchIDLoginCancel,
  watchPinCodeToggled,
  watchSetPinCode,
  watchPinCodeLogin,
  // The last: all others listen when it sends something.
  launchFlow,
];

export function* authRootSaga(): Generator {
  yield* all(workflows.map((workflow) => fork(workflow)));
}
