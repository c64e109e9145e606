import { call, put, race, type SagaGenerator, select, take, takeLatest } from 'typed-redux-saga';
import { leadOn } from '../../base/navigation/leadOn';
import { leave } from '../../base/navigation/leave';
import { guarded } from '../../base/workflows/guarded';
import { untilSignOut } from '../../base/workflows/untilSignOut';
import { togglePinCode, toggleTouchID } from '../../login/store/actions';
import { getPinCodeEnabledForUser, getTouchIDEnabledForUser } from '../../login/store/selectors';
import {
  doUpdateConsumerEmailStart,
  doUpdateConsumerMobileStart,
  doUpdateConsumerVerificationStep,
} from '../../services/api/account';
import { request } from '../../services/requestActions';
import { answerTo } from '../../services/workflows/answerTo';
import * as consumer from '../store/consumerActions';
import { getConsumer, getVerificationStep } from '../store/consumerSelectors';
import { fetchConsumerStep, rememberEmail } from './fetchConsumer';

const codeScreen = 'updateVerificationStep';

const emailStart = request(doUpdateConsumerEmailStart, [
  consumer.START_UPDATE_EMAIL_SUCCESS,
  consumer.START_UPDATE_EMAIL_FAILURE,
]);
const mobileStart = request(doUpdateConsumerMobileStart, [
  consumer.START_UPDATE_MOBILE_SUCCESS,
  consumer.START_UPDATE_MOBILE_FAILURE,
]);

const startWith = (start: typeof emailStart, form: 'updateEmail' | 'updateMobile') =>
  untilSignOut(function* startChange() {
    const { isSuccess } = yield* answerTo(start);
    if (isSuccess) leadOn(form, codeScreen);
  });

/** Sends the step that stands in the slice: a typed code, the new value, or the wish for another code. */
function* verificationStepFlow(): SagaGenerator<void> {
  const { workflowId, verificationStep, verificationCode, newEmail, newMobile } =
    yield* select(getConsumer);
  const { isSuccess } = yield* answerTo(
    request(
      doUpdateConsumerVerificationStep,
      [consumer.VERIFICATION_STEP_SUCCESS, consumer.VERIFICATION_STEP_FAILURE],
      { workflowId, verificationStep, verificationCode, newEmail, newMobile },
    ),
  );
  if (!isSuccess) {
    leave(codeScreen, { keepsErrors: true });
    return;
  }
  yield* put(consumer.stepForward(verificationStep));
  const next = yield* select(getVerificationStep);
  if (next === 'ChangeEmail-SetNewEmail' || next === 'ChangeMobile-SetNewMobile') {
    yield* verificationStepFlow();
  } else if (!next) {
    yield* finish(verificationStep === 'ChangeEmail-VerifyNewEmail', newEmail, newMobile);
  }
}

/** The slice may also hold the other value, of a change that was given up: nobody has proved that one. */
function* finish(isEmail: boolean, newEmail: string | null, newMobile: string | null) {
  if (isEmail) yield* endQuickLogins();
  yield* put(consumer.finishVerification(isEmail ? newEmail : null, isEmail ? null : newMobile));
  if (newMobile) yield* fetchConsumerStep();
  leave(codeScreen);
  if (isEmail && newEmail) yield* rememberEmail(newEmail);
}

/** They belong to the old address: the settings would show them off, and could not switch them off. */
function* endQuickLogins() {
  if (yield* select(getTouchIDEnabledForUser)) yield* put(toggleTouchID(false));
  if (yield* select(getPinCodeEnabledForUser)) yield* put(togglePinCode(false));
}

/** A step may still be under way when the consumer gives the change up and begins another one. */
const stepOfChange = untilSignOut(function* untilNextChange() {
  yield* race({
    done: call(verificationStepFlow),
    begunAnew: take([consumer.START_UPDATE_EMAIL_REQUEST, consumer.START_UPDATE_MOBILE_REQUEST]),
  });
});

export const watchConsumerEmailUpdateStart = guarded(
  takeLatest,
  consumer.START_UPDATE_EMAIL_REQUEST,
  startWith(emailStart, 'updateEmail'),
);
export const watchConsumerMobileUpdateStart = guarded(
  takeLatest,
  consumer.START_UPDATE_MOBILE_REQUEST,
  startWith(mobileStart, 'updateMobile'),
);
export const watchConsumerVerificationStep = guarded(
  takeLatest,
  consumer.VERIFICATION_STEP_REQUEST,
  stepOfChange,
);
export const watchConsumerResendCodeStep = guarded(
  takeLatest,
  consumer.RESEND_VERIFICATION_CODE,
  stepOfChange,
);
