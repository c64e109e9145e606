import { all, fork } from 'typed-redux-saga';
import { applePayFunnel } from './applePayFunnel';
import { cardFunnel, cardMetrics } from './cardFunnel';
import { postAuthUserLoginAnalytics, preloadUserRegistrationSetup } from './conversions';
import { forgetConsumer } from './forgetConsumer';
import { preloadProfileAnalyticsSetup } from './identifyConsumer';
import { watchLogTolvenarCardEvent, watchPostAnalyticsEvent } from './loggedEvents';
import { measureBarcodeFlow } from './measureBarcodeFlow';
import { preApprovalFunnel } from './preApprovalFunnel';
import { purchaseFunnel } from './purchaseFunnel';
import { measureTokenisation, watchTokenisationOutcome } from './tokenisation';
import { trackScreens } from './trackScreens';

/** In this order: of two that watch the same action the first one tells of it first. */
const watchers = [
  forgetConsumer,
  preloadProfileAnalyticsSetup,
  preloadUserRegistrationSetup,
  postAuthUserLoginAnalytics,
  watchPostAnalyticsEvent,
  trackScreens,
  watchLogTolvenarCardEvent,
  ...preApprovalFunnel,
  ...purchaseFunnel,
  ...cardFunnel,
  ...applePayFunnel,
  measureBarcodeFlow,
  watchTokenisationOutcome,
  measureTokenisation,
  ...cardMetrics,
];

/** Turns what happens in the app into analytics. */
export function* analyticsRootSaga(): Generator {
  yield* all(watchers.map((watcher) => fork(watcher)));
}
