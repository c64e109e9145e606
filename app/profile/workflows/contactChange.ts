/*
 * Carries a change of e-mail address or mobile number from its start to the last code. The start
 * request leads to the code screen; each later step is read from the consumer slice, sent, and
 * moved forward, until the last one puts the new value in place. The workflowId ties an answer to
 * its change, and the open code screen tells whether anyone still waits for it. If the last answer
 * stays unknown, later fetches of the consumer settle it.
 */
import { put, type SagaGenerator, select, take, takeEvery, takeLatest } from 'typed-redux-saga';
import { fromHere } from '../../base/navigation/fromHere';
import { isOpen } from '../../base/navigation/isOpen';
import { leave } from '../../base/navigation/leave';
import { guarded } from '../../base/workflows/guarded';
import { untilSignOut } from '../../base/workflows/untilSignOut';
import { t } from '../../i18n/translator';
import { isSameEmail } from '../../login/isSameEmail';
import { togglePinCode, toggleTouchID } from '../../login/store/actions';
import { getAuth } from '../../login/store/selectors';
import {
  doUpdateConsumerEmailStart,
  doUpdateConsumerMobileStart,
  doUpdateConsumerVerificationStep,
} from '../../services/api/account';
import { request } from '../../services/requestActions';
import { answerTo } from '../../services/workflows/answerTo';
import { errand } from '../../services/workflows/errand';
import * as consumer from '../store/consumerActions';
import { refusalText } from '../store/consumerErrorFields';
import { getConsumer, getVerificationStep } from '../store/consumerSelectors';
import type { ConsumerState } from '../store/consumerState';
import { rememberEmail } from './fetchConsumer';
import { isSameNumber } from './isSame';

const codeScreen = 'updateVerificationStep';

const emailStart = request(doUpdateConsumerEmailStart, [
  consumer.START_UPDATE_EMAIL_SUCCESS,
  consumer.START_UPDATE_EMAIL_FAILURE,
]);
const mobileStart = request(doUpdateConsumerMobileStart, [
  consumer.START_UPDATE_MOBILE_SUCCESS,
  consumer.START_UPDATE_MOBILE_FAILURE,
]);

const startWith = (start: typeof emailStart) =>
  untilSignOut(function* startChange() {
    // Taken before the request, since another screen may be in front when the answer comes.
    const here = fromHere();
    const { isSuccess } = yield* answerTo({ ...start, givesWay: true });
    if (isSuccess) here.leadOn(codeScreen);
  });

/** Sends the step that stands in the slice: a typed code, the new value, or the wish for another code. */
function* verificationStepFlow(): SagaGenerator<void> {
  // A snapshot: by the time of the answer the slice may hold another change, so the checks below
  // compare with this one.
  const change = yield* select(getConsumer);
  const { workflowId, verificationStep, verificationCode, newEmail, newMobile } = change;
  const isEmail = change.contactInChange === 'email';
  const isLast = lastSteps.includes(verificationStep);
  const { outcome } = yield* errand(
    {
      ...request(
        doUpdateConsumerVerificationStep,
        [consumer.VERIFICATION_STEP_SUCCESS, consumer.VERIFICATION_STEP_FAILURE],
        { workflowId, verificationStep, verificationCode, newEmail, newMobile },
      ),
      successArgs: { workflowId },
      failureArgs: { workflowId },
    },
    {
      // Only a last step alters the consumer record, so only then can reading it again tell
      // whether a lost request was carried out.
      readAnew: () => (isLast ? consumer.fetchConsumer() : []),
      unanswered: () => t('errors.tryAgain'), // nothing is changed before the last step
      failure: refusalText(isEmail ? 'email' : 'mobile', consumer.VERIFICATION_STEP_FAILURE),
      isMade: isLast ? (state) => isHeld(state, change) : undefined,
    },
  );
  if (outcome === 'unknown') yield* put({ type: consumer.VERIFICATION_STEP_FAILURE, workflowId }); // looked up in vain
  const isCurrent = (yield* select(getConsumer)).workflowId === workflowId;
  // Whoever has left the code screen has given the change up.
  const isAwaited = isCurrent && isOpen(codeScreen);
  if (outcome !== 'done') {
    if (isAwaited) leave(codeScreen, { keepsErrors: true });
    // The service may have made the change without the answer arriving, so the new value is still
    // watched for.
    if (outcome === 'unknown' && isLast) yield* takeOverOnceHeld(change, isAwaited);
    return;
  }
  if (isLast) {
    // Runs even if the code screen was left, because the service has already changed the value.
    yield* finish(change, isCurrent);
    if (isAwaited) leave(codeScreen);
    return;
  }
  if (!isAwaited) return;
  yield* put(consumer.stepForward(verificationStep));
  const next = yield* select(getVerificationStep);
  // Setting the new value needs no typing, so it is sent at once. ChangeEmail-VerifySms moves to
  // ChangeEmail-SetNewEmail, the flow calls itself, and then stops at ChangeEmail-VerifyNewEmail,
  // which waits for a typed code.
  if (next === 'ChangeEmail-SetNewEmail' || next === 'ChangeMobile-SetNewMobile') {
    yield* verificationStepFlow();
  }
}

const lastSteps: ConsumerState['verificationStep'][] = [
  'ChangeEmail-VerifyNewEmail',
  'ChangeMobile-VerifyNewMobile',
];

/** Whether the consumer record has the new value. */
const isHeld = (
  { consumer: { email, mobileNumber } }: StoreState,
  { contactInChange, newEmail, newMobile }: ConsumerState,
) =>
  contactInChange === 'email'
    ? isSameEmail(email, newEmail)
    : isSameNumber(mobileNumber, newMobile);

/** Nobody could tell whether the value was changed: the next reading that has the new one does. */
function* takeOverOnceHeld(change: ConsumerState, isAwaited: boolean): SagaGenerator<void> {
  const form = fromHere();
  // Waits for a fetch before the first comparison, and goes on waiting while the fetched record
  // still has the old value.
  do yield* take(consumer.FETCH_CONSUMER_SUCCESS);
  while (!(yield* select(isHeld, change)));
  const { workflowId } = yield* select(getConsumer);
  yield* finish(change, isAwaited && form.isInFront() && workflowId === change.workflowId);
}

/** The slice may also hold the other value, of a change that was given up: nobody has proved that one. */
function* finish(change: ConsumerState, isCurrent: boolean): SagaGenerator<void> {
  const { contactInChange, email, newEmail, newMobile } = change;
  const isKnown = yield* select(isHeld, change);
  if (contactInChange === 'mobile') {
    // A value that the record already holds is passed as null, so the typed spelling is not handed
    // on over the fetched one.
    yield* put(consumer.finishVerification(null, isKnown ? null : newMobile, isCurrent));
    return;
  }
  yield* endQuickLogins(email);
  yield* put(consumer.finishVerification(isKnown ? null : newEmail, null, isCurrent));
  if (newEmail) yield* rememberEmail(newEmail);
}

/** They belong to the old address: the settings would show them off, and could not switch them off. */
function* endQuickLogins(oldEmail: string | null): SagaGenerator<void> {
  const { touchIDEnabledFor, pinCodeEnabledFor } = yield* select(getAuth);
  // Without the check for an owner, a missing owner would be compared with a missing address.
  const isOld = (owner: string | null) => Boolean(owner) && isSameEmail(owner, oldEmail);
  if (isOld(touchIDEnabledFor)) yield* put(toggleTouchID(false));
  if (isOld(pinCodeEnabledFor)) yield* put(togglePinCode(false));
}

export const watchConsumerEmailUpdateStart = guarded(
  takeLatest,
  consumer.START_UPDATE_EMAIL_REQUEST,
  startWith(emailStart),
);
export const watchConsumerMobileUpdateStart = guarded(
  takeLatest,
  consumer.START_UPDATE_MOBILE_REQUEST,
  startWith(mobileStart),
);
/**
 * Steps use takeEvery, whereas a new start replaces the one before: a step already sent may have
 * changed something, so its answer must still be handled.
 */
export const watchConsumerVerificationStep = guarded(
  takeEvery,
  consumer.VERIFICATION_STEP_REQUEST,
  untilSignOut(verificationStepFlow),
);
export const watchConsumerResendCodeStep = guarded(
  takeEvery,
  consumer.RESEND_VERIFICATION_CODE,
  untilSignOut(verificationStepFlow),
);
