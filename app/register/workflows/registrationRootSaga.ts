/*
 * Runs the sign-up watchers side by side. They hand over to each other by actions: doRegister ends
 * with the one that starts doVerifyFlow, which then waits for doVerify's.
 */
import { all } from 'typed-redux-saga';
import { watchRegister } from './doRegister';
import { watchRegisterStep1 } from './doRegisterStep1';
import { watchVerify } from './doVerify';
import { watchVerifyRequired } from './doVerifyFlow';
import { watchLogins } from './forgetRegistration';
import { watchResendVerifyCode } from './resendVerifyCode';

export function* registrationRootSaga() {
  yield* all([
    watchRegister(),
    watchRegisterStep1(),
    watchVerify(),
    watchVerifyRequired(),
    watchResendVerifyCode(),
    watchLogins(),
  ]);
}
