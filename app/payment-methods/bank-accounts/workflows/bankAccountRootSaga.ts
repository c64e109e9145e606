/*
 * Starts the watchers of bank account linking side by side, so that one of them waiting for an
 * action doesn't hold up the others.
 */
import { all, fork } from 'typed-redux-saga';
import { watchLinkAccount, watchLinkExit, watchLinkStart, watchLinkSuccess } from './linkFlow';
import { watchEligibility, watchExchange, watchLinkToken, watchSavedAccounts } from './requests';

export function* bankAccountRootSaga(): Generator {
  yield* all(
    [
      watchEligibility,
      watchLinkToken,
      watchExchange,
      watchLinkStart,
      watchLinkSuccess,
      watchLinkExit,
      watchLinkAccount,
      watchSavedAccounts,
    ].map((watch) => fork(watch)),
  );
}
