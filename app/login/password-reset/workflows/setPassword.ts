import { call, put, type SagaGenerator, select, spawn, takeLatest } from 'typed-redux-saga';
import { leave } from '../../../base/navigation/leave';
import { moveNow } from '../../../base/navigation/moveNow';
import { plain } from '../../../base/navigation/navigationActions';
import { guarded } from '../../../base/workflows/guarded';
import { getCountryCode, getRegion } from '../../../profile/store/consumerSelectors';
import {
  doEmailRecoveryPasswordResetConfirm,
  doPasswordRequest,
} from '../../../services/api/signIn';
import { getIsOffline } from '../../../services/device/store/selectors';
import { outcomeOfFailure } from '../../../services/request/ApiError';
import { isLoggingIn } from '../../isLoggingIn';
import { login } from '../../store/actions';
import { untilNextLogin } from '../../workflows/untilNextLogin';
import * as reset from '../store/actions';
import { getEmailRecoveryTwoFactorChallenges } from '../store/selectors';
import { resetStep, track } from './resetStep';

type Reset = ReturnType<typeof reset.passwordReset>;
type ResetWithAnswers = ReturnType<typeof reset.requestEmailRecoveryPasswordReset>;

const setting = { name: 'password_reset', failure: reset.RESET_PASSWORD_FAILURE };

function* setPassword({ resetEmail, password, resetToken }: Reset): SagaGenerator<void> {
  if (!password) throw noPassword;
  const region = yield* select(getRegion);
  yield* confirm(() => doPasswordRequest(resetEmail, password, resetToken, region));
  yield* put({ type: reset.RESET_PASSWORD_SUCCESS });
  track(setting.name, 'success');
  yield* spawn(logIn, resetEmail, password);
}

const noPassword = { key: 'no_password' };

function* setPasswordWithAnswers({
  email,
  code,
  newPassword,
}: ResetWithAnswers): SagaGenerator<void> {
  const region = yield* select(getRegion);
  const countryCode = yield* select(getCountryCode);
  const answers = yield* select(getEmailRecoveryTwoFactorChallenges);
  yield* confirm(() =>
    doEmailRecoveryPasswordResetConfirm(email, newPassword, code, answers, countryCode, region),
  );
  yield* put({ type: reset.EMAIL_RECOVERY_PASSWORD_RESET_SUCCESS });
  yield* spawn(logIn, email, newPassword);
}

/** Without an answer the new password may be set and the code used up. The login that follows tells. */
function* confirm(send: () => Promise<unknown>): SagaGenerator<void> {
  const wasOffline = yield* select(getIsOffline);
  try {
    yield* call(send);
  } catch (error) {
    const isOffline = wasOffline && (yield* select(getIsOffline));
    if (outcomeOfFailure(error, isOffline) !== 'unknown') throw error;
  }
}

/** The code is used up: nothing may lead back to it, and a login that fails can be tried again on its own screen. */
function* logIn(email: string, password: string): SagaGenerator<void> {
  if (!isLoggingIn()) return;
  leave('resetPasswordEmailEntry');
  moveNow(plain('login'));
  yield* put(login(email, password));
}

export const watchPasswordReset = guarded<Reset>(
  takeLatest,
  reset.RESET_PASSWORD_REQUEST,
  untilNextLogin(resetStep(setting, setPassword)),
);
export const watchEmailRecoveryResetRequest = guarded<ResetWithAnswers>(
  takeLatest,
  reset.EMAIL_RECOVERY_PASSWORD_RESET_REQUEST,
  untilNextLogin(
    resetStep(
      {
        name: 'email_recovery_2FA_password_reset',
        failure: reset.EMAIL_RECOVERY_PASSWORD_RESET_FAILURE,
        countsFailures: false,
      },
      setPasswordWithAnswers,
    ),
  ),
);
