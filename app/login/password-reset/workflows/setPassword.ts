import { shallowEqual } from 'react-redux';
import { call, put, type SagaGenerator, select, spawn, takeLatest } from 'typed-redux-saga';
import { leave } from '../../../base/navigation/leave';
import { moveNow } from '../../../base/navigation/moveNow';
import { plain } from '../../../base/navigation/navigationActions';
import { ask } from '../../../base/workflows/ask';
import { guarded } from '../../../base/workflows/guarded';
import { getCountryCode, getRegion } from '../../../profile/store/consumerSelectors';
import {
  doEmailRecoveryPasswordResetConfirm,
  doPasswordRequest,
} from '../../../services/api/signIn';
import { getIsOffline } from '../../../services/device/store/selectors';
import { outcomeOfFailure } from '../../../services/request/ApiError';
import { isLoggingIn } from '../../isLoggingIn';
import {
  DO_POST_EMAIL_LOGIN_FLOW,
  LOGIN_ERROR,
  login,
  RESET_AUTH_ERROR,
} from '../../store/actions';
import { START_2FA_FLOW } from '../../store/twoFactorActions';
import { failureCode } from '../../workflows/failure';
import { nextLogin, untilNextLogin } from '../../workflows/untilNextLogin';
import * as reset from '../store/actions';
import { getEmailRecoveryTwoFactorChallenges } from '../store/selectors';
import { resetStep, type Step, track } from './resetStep';

type Reset = ReturnType<typeof reset.passwordReset>;
type ResetWithAnswers = ReturnType<typeof reset.requestEmailRecoveryPasswordReset>;

interface Way extends Step {
  success: string;
}

const plainly: Way = {
  name: 'password_reset',
  success: reset.RESET_PASSWORD_SUCCESS,
  failure: reset.RESET_PASSWORD_FAILURE,
};

function* setPassword({ resetEmail, password, resetToken }: Reset): SagaGenerator<void> {
  if (!password) throw noPassword;
  const region = yield* select(getRegion);
  const send = () => doPasswordRequest(resetEmail, password, resetToken, region);
  yield* sendAndLogIn(plainly, { email: resetEmail, code: resetToken, password }, send);
}

const noPassword = { key: 'no_password' };

const withAnswers: Way = {
  name: 'email_recovery_2FA_password_reset',
  success: reset.EMAIL_RECOVERY_PASSWORD_RESET_SUCCESS,
  failure: reset.EMAIL_RECOVERY_PASSWORD_RESET_FAILURE,
  countsFailures: false,
};

function* setPasswordWithAnswers({
  email,
  code,
  newPassword,
}: ResetWithAnswers): SagaGenerator<void> {
  const region = yield* select(getRegion);
  const countryCode = yield* select(getCountryCode);
  const answers = yield* select(getEmailRecoveryTwoFactorChallenges);
  const send = () =>
    doEmailRecoveryPasswordResetConfirm(email, newPassword, code, answers, countryCode, region);
  yield* sendAndLogIn(withAnswers, { email, code, password: newPassword }, send);
}

interface NewPassword {
  email: string;
  code: string;
  password: string;
}

function* sendAndLogIn(way: Way, sent: NewPassword, send: () => Promise<unknown>) {
  const wasOffline = yield* select(getIsOffline);
  try {
    yield* call(send);
  } catch (error) {
    const isOffline = wasOffline && (yield* select(getIsOffline));
    const isUnanswered = outcomeOfFailure(error, isOffline) === 'unknown';
    const isRepeated = shallowEqual(sent, inDoubt);
    // Each login that fails brings the account nearer to being locked.
    if (isUnanswered && isRepeated) throw { key: 'no_answer' };
    const isUsedUp = isRepeated && failureCode(error) === 'password_reset_code_invalid';
    if (!(isUnanswered || isUsedUp) || !isLoggingIn()) throw error;
    track(way.name, `failure_${failureCode(error)}`);
    yield* spawn(findOut, way, sent, isUsedUp);
    return;
  }
  yield* put({ type: way.success });
  if (way === plainly) track(way.name, 'success');
  yield* spawn(logIn, sent);
}

/** Only a login tells whether the new password is set. When it fails, the form is still there to set it again. */
function* findOut(way: Way, sent: NewPassword, isUsedUp: boolean): SagaGenerator<void> {
  const { type, error } = yield* ask(login(sent.email, sent.password), [
    LOGIN_ERROR,
    START_2FA_FLOW,
    DO_POST_EMAIL_LOGIN_FLOW,
  ]);
  if (type === LOGIN_ERROR) {
    const isRefused = outcomeOfFailure(error, false) === 'refused';
    yield* put({ type: way.failure, key: isRefused ? undefined : 'no_answer', error });
    // The consumer has typed no password at the login.
    yield* put({ type: RESET_AUTH_ERROR });
    if (!isRefused || !isUsedUp) yield* keepInDoubt(sent);
  } else {
    yield* put({ type: way.success });
    if (isLoggingIn()) leaveForms();
  }
}

/** May be set, though no login has shown it yet. Sent again, it then finds its code used up. */
let inDoubt: NewPassword | undefined;

function* keepInDoubt(sent: NewPassword): SagaGenerator<void> {
  inDoubt = sent;
  yield* nextLogin();
  inDoubt = undefined;
}

function* logIn({ email, password }: NewPassword): SagaGenerator<void> {
  if (!isLoggingIn()) return;
  leaveForms();
  yield* put(login(email, password));
}

/** The code is used up: nothing may lead back to it, and a login that fails can be tried again on its own screen. */
function leaveForms() {
  leave('resetPasswordEmailEntry');
  moveNow(plain('login'));
}

export const watchPasswordReset = guarded<Reset>(
  takeLatest,
  reset.RESET_PASSWORD_REQUEST,
  untilNextLogin(resetStep(plainly, setPassword)),
);
export const watchEmailRecoveryResetRequest = guarded<ResetWithAnswers>(
  takeLatest,
  reset.EMAIL_RECOVERY_PASSWORD_RESET_REQUEST,
  untilNextLogin(resetStep(withAnswers, setPasswordWithAnswers)),
);
