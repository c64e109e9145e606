/*
 * Waits, after an identity check is started from the profile, for the first answer about the
 * consumer's identities and shows a failure toast if it carries an error. With takeLatest a newer
 * start replaces a wait that is still running.
 */
import type { Action } from 'redux';
import { put, take, takeLatest } from 'typed-redux-saga';
import { fromHere } from '../../base/navigation/fromHere';
import { guarded } from '../../base/workflows/guarded';
import { untilSignOut } from '../../base/workflows/untilSignOut';
import { t } from '../../i18n/translator';
import * as idCheck from '../../id-check/store/actions';
import { showOutcome } from '../../ui/toast/store/actions';

/** The check opens no screen of its own when it can't begin, so the details say so. */
function* tellWhenStuck() {
  // Must come before the take, because another screen may be in front by the time the answer
  // arrives.
  const here = fromHere();
  const { error } = (yield* take([
    idCheck.FETCH_CONSUMER_IDENTITIES_SUCCESS,
    idCheck.FETCH_CONSUMER_IDENTITIES_FAILURE,
  ])) as Action & { error?: unknown };
  // A success carries no error and ends here too.
  if (!error || !here.isInFront()) return;
  yield* put(showOutcome(t('errors.tryAgain'), 'FAILURE'));
}

export const watchVerifyIdentity = guarded(
  takeLatest,
  idCheck.START_ID_CHECK_FROM_PROFILE,
  untilSignOut(tellWhenStuck),
);
