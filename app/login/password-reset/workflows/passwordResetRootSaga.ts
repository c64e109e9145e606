import { all, fork } from 'typed-redux-saga';
import { watchEmailRecoveryChallengeCheckRequest } from './checkAnswers';
import { watchEmailInformation } from './lookUpEmail';
import { watchPasswordResetTokenCheck, watchRequestPasswordReset } from './resetCode';
import { watchEmailRecoveryResetRequest, watchPasswordReset } from './setPassword';

const watchers = [
  watchEmailInformation,
  watchRequestPasswordReset,
  watchPasswordResetTokenCheck,
  watchPasswordReset,
  watchEmailRecoveryChallengeCheckRequest,
  watchEmailRecoveryResetRequest,
];

export function* passwordResetRootSaga(): Generator {
  yield* all(watchers.map((watcher) => fork(watcher)));
}
