/*
 * Opens the help centre when a screen asks for it, and makes the help desk forget the consumer
 * after a sign-out. Both jobs are watchers that `helpCenterRoot` starts. The native module is
 * reached through `HelpCenterNative`, and a failure to open comes back to the store as an action.
 */
import { all, call, fork, put, select, takeEvery, takeLatest } from 'typed-redux-saga';
import { guarded } from '../../base/workflows/guarded';
import { currentLocale } from '../../i18n/translator';
import { SIGNED_OUT } from '../../login/store/actions';
import { getIsAuthenticated } from '../../login/store/selectors';
import { errorReporter } from '../../platform/errorReporter';
import { getCountryCode } from '../../profile/store/consumerSelectors';
import { getVersion } from '../device/deviceFacts';
import { type showHelpCenter, showHelpCenterFailed, ZENDESK_SHOW_HELP_CENTER } from './actions';
import { HelpCenterNative } from './HelpCenterNative';

function* doShowHelpCenter({ groupIds }: ReturnType<typeof showHelpCenter>) {
  const countryCode = yield* select(getCountryCode);
  const isSignedIn = yield* select(getIsAuthenticated);
  try {
    // With no `groupIds` in the action, `HelpCenterNative` passes on an empty list.
    HelpCenterNative.showHelpCenter(
      countryCode,
      currentLocale(),
      getVersion(),
      isSignedIn,
      groupIds,
    );
  } catch (error) {
    errorReporter.captureException(error);
    // Reported and turned into an action, so the error ends here and doesn't leave the saga.
    yield* put(showHelpCenterFailed(error));
  }
}

export const watchShowHelpCenter = guarded(takeLatest, ZENDESK_SHOW_HELP_CENTER, doShowHelpCenter);

const watchSignOuts = guarded(takeEvery, SIGNED_OUT, function* forgetConsumer() {
  yield* call(HelpCenterNative.forgetIdentity);
});

export function* helpCenterRoot(): Generator {
  // `fork` doesn't wait, so the second watcher starts although the first is still listening.
  yield* all([fork(watchShowHelpCenter), fork(watchSignOuts)]);
}
