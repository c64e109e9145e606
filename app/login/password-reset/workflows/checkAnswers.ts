import { call, put, type SagaGenerator, takeLatest } from 'typed-redux-saga';
import { fromHere } from '../../../base/navigation/fromHere';
import { guarded } from '../../../base/workflows/guarded';
import { doEmailRecoveryTwoFactorChallengesCheck } from '../../../services/api/signIn';
import * as reset from '../store/actions';
import { resetStep } from './resetStep';

type AnswerCheck = ReturnType<typeof reset.requestEmailRecoveryChallengeCheck>;

function* checkAnswers({
  email,
  code,
  twoFactorChallenges,
  countryCode,
  region,
}: AnswerCheck): SagaGenerator<void> {
  const here = fromHere();
  yield* call(
    doEmailRecoveryTwoFactorChallengesCheck,
    email,
    code,
    twoFactorChallenges,
    countryCode,
    region,
  );
  yield* put({ type: reset.EMAIL_RECOVERY_CHALLENGE_CHECK_SUCCESS });
  here.leadOn('resetPassword', { emailRecovery: true });
}

export const watchEmailRecoveryChallengeCheckRequest = guarded<AnswerCheck>(
  takeLatest,
  reset.EMAIL_RECOVERY_CHALLENGE_CHECK_REQUEST,
  resetStep(
    {
      name: 'email_recovery_2FA_Challenge_check',
      failure: reset.EMAIL_RECOVERY_CHALLENGE_CHECK_FAILURE,
      countsFailures: false,
    },
    checkAnswers,
  ),
);
