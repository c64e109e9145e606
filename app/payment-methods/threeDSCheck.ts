import { put, type SagaGenerator, select } from 'typed-redux-saga';
import { fromHere } from '../base/navigation/fromHere';
import { getOpenRoute } from '../base/navigation/getOpenRoute';
import { leave } from '../base/navigation/leave';
import { ask } from '../base/workflows/ask';
import { getCountryCode } from '../profile/store/consumerSelectors';
import { ProductAnalytics } from '../services/analytics/ProductAnalytics';
import { waitForUncovering } from '../services/device/workflows/privacyCover';
import type { FailureAction } from '../services/errorHelpers';
import { getIs3DSEnabled } from '../services/flags/store/selectors';
import type { ThreeDSChallenge, ThreeDSContinuation, ThreeDSOrigin } from './store/records';
import { get3DSId } from './store/selectors';
import * as threeDS from './store/threeDSActions';

// The steps of a 3-D Secure check, for every flow that tokenises a new card.

/** With "challenged" the flow's run ends: it goes on at the completion action of its origin. */
type Outcome<Good> =
  | { outcome: Good; failure?: undefined; hasLeft?: undefined }
  | { outcome: 'failed'; failure: FailureAction; hasLeft?: boolean };

export const needsThreeDSCheck = (state: StoreState) =>
  getCountryCode(state) === 'GB' && getIs3DSEnabled(state);

/** For a card that is tokenised and not completed. Who has left `here` meanwhile has given the check up. */
export function* startThreeDSCheck(
  origin: ThreeDSOrigin,
  continuation: ThreeDSContinuation,
  here = fromHere(),
): SagaGenerator<Outcome<'passed' | 'challenged'>> {
  const { traceId, workflow } = continuation;
  const answer = yield* ask(
    threeDS.threeDSInit(traceId, origin, workflow === 'BILLING', workflow),
    [threeDS.THREEDS_INIT_REQUEST_SUCCESS, threeDS.THREEDS_INIT_REQUEST_FAILURE],
  );
  if (answer.type === threeDS.THREEDS_INIT_REQUEST_FAILURE) {
    ProductAnalytics.logEventWithProps('Viewed 3DS verification Initiate failed', {
      error: answer,
    });
    return { outcome: 'failed', failure: answer };
  }
  const challengeRequired = (answer.data as ThreeDSChallenge | null)?.challengeRequired;
  ProductAnalytics.logEventWithProps('Viewed 3DS verification Initiate', { challengeRequired });
  if (!challengeRequired) return { outcome: 'passed' };
  // The consumer may have gone to the bank's own app already.
  yield* waitForUncovering();
  if (!here.leadOn('addCard3DSWebView', continuation)) yield* put(threeDS.threeDSUserCancel());
  return { outcome: 'challenged' };
}

/** Takes the completion action. A failure closes the challenge; after a pass the flow does, when it is done. */
export function* finishThreeDSCheck({
  traceId,
  workflow,
}: Pick<ThreeDSContinuation, 'traceId' | 'workflow'>): SagaGenerator<Outcome<'passed'>> {
  const here = fromHere();
  const threeDSId = (yield* select(get3DSId)) ?? '';
  const answer = yield* ask(threeDS.threeDSFinalise(traceId, threeDSId, workflow), [
    threeDS.THREEDS_FINALISE_REQUEST_SUCCESS,
    threeDS.THREEDS_FINALISE_REQUEST_FAILURE,
  ]);
  if (answer.type === threeDS.THREEDS_FINALISE_REQUEST_SUCCESS) return { outcome: 'passed' };
  ProductAnalytics.logEvent('Viewed 3DS verification Failed');
  const hasLeft = !here.isInFront();
  closeChallenge(traceId);
  return { outcome: 'failed', failure: answer, hasLeft };
}

/** What went wrong stays in sight on the screen beneath. Another check may have opened the bank's page by now: it stays. */
export function closeChallenge(traceId: string) {
  if (getOpenRoute('addCard3DSWebView')?.params?.traceId !== traceId) return;
  leave('addCard3DSWebView', { keepsErrors: true });
}

declare global {
  interface RouteParameters {
    addCard3DSWebView: ThreeDSContinuation;
  }
}
