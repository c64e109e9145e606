import { call, put, type SagaGenerator, select, spawn, take, takeLatest } from 'typed-redux-saga';
import { NavigationService } from '../../../base/navigation/NavigationService';
import { guarded } from '../../../base/workflows/guarded';
import { getCountryCode, getRegion } from '../../../profile/store/consumerSelectors';
import {
  doEmailRecoveryPasswordResetConfirm,
  doPasswordRequest,
} from '../../../services/api/signIn';
import { LOGIN_ERROR, LOGIN_REQUEST, LOGIN_SUCCESS, login } from '../../store/actions';
import { untilNextLogin } from '../../workflows/untilNextLogin';
import * as reset from '../store/actions';
import { getEmailRecoveryTwoFactorChallenges } from '../store/selectors';
import { resetStep, track } from './resetStep';

type Reset = ReturnType<typeof reset.passwordReset>;
type ResetWithAnswers = ReturnType<typeof reset.requestEmailRecoveryPasswordReset>;

const plain = { name: 'password_reset', failure: reset.RESET_PASSWORD_FAILURE };

function* setPassword({ resetEmail, password, resetToken }: Reset): SagaGenerator<void> {
  if (!password) throw noPassword;
  const region = yield* select(getRegion);
  yield* call(doPasswordRequest, resetEmail, password, resetToken, region);
  yield* put({ type: reset.RESET_PASSWORD_SUCCESS });
  track(plain.name, 'success');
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
  yield* call(
    doEmailRecoveryPasswordResetConfirm,
    email,
    newPassword,
    code,
    answers,
    countryCode,
    region,
  );
  yield* put({ type: reset.EMAIL_RECOVERY_PASSWORD_RESET_SUCCESS });
  yield* spawn(logIn, email, newPassword);
}

/** The code is used up: what goes wrong now is told on the login screen, where it can be tried again. */
function* logIn(email: string, password: string): SagaGenerator<void> {
  yield* put(login(email, password));
  const { type } = yield* take([LOGIN_SUCCESS, LOGIN_ERROR, LOGIN_REQUEST]);
  if (type === LOGIN_ERROR) NavigationService.navigate('login');
}

export const watchPasswordReset = guarded<Reset>(
  takeLatest,
  reset.RESET_PASSWORD_REQUEST,
  untilNextLogin(resetStep(plain, setPassword)),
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
