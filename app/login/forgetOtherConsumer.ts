import { put, type SagaGenerator, select } from 'typed-redux-saga';
import { getConsumer } from '../profile/store/consumerSelectors';
import { takeRegionOver } from '../profile/takeRegionOver';
import { isSameEmail } from './isSameEmail';
import { SIGN_OUT_SUCCESS } from './store/actions';

/**
 * When somebody else's data is still held, store, cache, requests and workflows end as at a sign-out. Only where the
 * newcomer's requests go stays. Without an e-mail address whoever is held is somebody else.
 */
export function* forgetOtherConsumer(email?: string | null): SagaGenerator<void> {
  const { id, email: held, region, countryCode } = yield* select(getConsumer);
  if (!id || (email && isSameEmail(held, email))) return;
  yield* put({ type: SIGN_OUT_SUCCESS });
  yield* takeRegionOver(region, countryCode);
}
