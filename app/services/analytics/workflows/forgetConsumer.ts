import { call, takeEvery } from 'typed-redux-saga';
import { guarded } from '../../../base/workflows/guarded';
import { SIGNED_OUT } from '../../../login/store/actions';
import { setAttributionMetadata } from '../../../platform/attribution';
import { forgetUserForErrors } from '../../reporting/errors';
import { EventTracker } from '../EventTracker';
import { ProductAnalytics } from '../ProductAnalytics';

/** What the app tells from now on names nobody, until the next consumer is known. */
export const forgetConsumer = guarded(takeEvery, SIGNED_OUT, function* forget() {
  EventTracker.logoutUser();
  ProductAnalytics.setUserId(null);
  setAttributionMetadata('$amplitude_user_id', '');
  yield* call(forgetUserForErrors);
});
