import { put, type SagaGenerator, select } from 'typed-redux-saga';
import { forgetSites } from '../platform/cookies';
import { getConsumer } from '../profile/store/consumerSelectors';
import { takeRegionOver } from '../profile/takeRegionOver';
import { recordError } from '../services/reporting/errors';
import { isSameEmail } from './isSameEmail';
import { SIGN_OUT_SUCCESS } from './store/actions';
import { getAuth } from './store/selectors';

/**
 * When somebody else's data is still held, store, cache, requests and workflows end as at a sign-out. Only where the
 * newcomer's requests go stays. Without an e-mail address whoever is held is somebody else.
 */
export function* forgetOtherConsumer(email?: string | null): SagaGenerator<void> {
  const { id, email: held, region, countryCode } = yield* select(getConsumer);
  const { userEmail } = yield* select(getAuth);
  // Shops would take the newcomer for whoever used the phone last, and perhaps never signed out.
  if (!isSameEmail(held ?? userEmail, email)) forgetSites().catch(recordError);
  if (!id || (email && isSameEmail(held, email))) return;
  yield* put({ type: SIGN_OUT_SUCCESS });
  yield* takeRegionOver(region, countryCode);
}
