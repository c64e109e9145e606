import { call, put, type SagaGenerator, select, takeLatest } from 'typed-redux-saga';
import { fromHere } from '../../../base/navigation/fromHere';
import { guarded } from '../../../base/workflows/guarded';
import { getRegion } from '../../../profile/store/consumerSelectors';
import {
  doPasswordResetTokenCheckRequest,
  doRequestPasswordRequest,
} from '../../../services/api/signIn';
import { getSeonDeviceInfoIf } from '../../../services/device/store/selectors';
import { getSeonManagementResetPasswordEnabled } from '../../../services/flags/store/selectors';
import * as reset from '../store/actions';
import { resetStep, track } from './resetStep';

type CodeRequest = ReturnType<typeof reset.requestPasswordReset>;
type CodeCheck = ReturnType<typeof reset.passwordResetTokenCheck>;

const sending = {
  name: 'password_reset_request',
  failure: reset.REQUEST_RESET_PASSWORD_FAILURE,
};

function* sendCode({ resetEmail, sendBy, clearResetToken }: CodeRequest): SagaGenerator<void> {
  const here = fromHere();
  const region = yield* select(getRegion);
  yield* call(doRequestPasswordRequest, resetEmail, sendBy, region);
  yield* put({ type: reset.REQUEST_RESET_PASSWORD_SUCCESS, resetEmail });
  track(sending.name, 'success');
  here.leadOn('resetPasswordCheck', { sendBy, clearResetToken });
}

const checking = {
  name: 'password_reset_token_check_request',
  failure: reset.REQUEST_RESET_PASSWORD_TOKEN_CHECK_FAILURE,
};

/** A right code leads to the new password, or first to the questions that the service asks besides. */
function* checkCode({ resetEmail, resetToken }: CodeCheck): SagaGenerator<void> {
  const here = fromHere();
  const region = yield* select(getRegion);
  const deviceInfo = yield* select(getSeonDeviceInfoIf(getSeonManagementResetPasswordEnabled));
  const reply = yield* call(
    doPasswordResetTokenCheckRequest,
    resetEmail,
    resetToken,
    region,
    deviceInfo,
  );
  const { status, challenges } = reply as Partial<CodeCheckReply>;
  if (status === 'TWO_FACTOR_REQUIRED') {
    const recovery = { email: resetEmail, resetToken, challenges };
    yield* put({ type: reset.START_EMAIL_RECOVERY_FLOW, ...recovery, region });
    here.leadOn('emailRecoveryPrompt', recovery);
  } else {
    yield* put({ type: reset.REQUEST_RESET_PASSWORD_TOKEN_CHECK_SUCCESS, resetEmail, resetToken });
    track(checking.name, 'success');
    here.leadOn('resetPassword');
  }
}

interface CodeCheckReply {
  status: string;
  challenges: reset.TwoFactorChallenge[];
}

export const watchRequestPasswordReset = guarded<CodeRequest>(
  takeLatest,
  reset.REQUEST_RESET_PASSWORD_REQUEST,
  resetStep(sending, sendCode),
);
export const watchPasswordResetTokenCheck = guarded<CodeCheck>(
  takeLatest,
  reset.REQUEST_RESET_PASSWORD_TOKEN_CHECK_REQUEST,
  resetStep(checking, checkCode),
);
