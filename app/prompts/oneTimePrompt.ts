import { call, put, type SagaGenerator } from 'typed-redux-saga';
import { POST_AUTH_NON_CRITICAL_FAILED } from '../base/launch/actions';
import { errorReporter } from '../platform/errorReporter';
import { errorText } from '../platform/errorText';
import { ProductAnalytics } from '../services/analytics/ProductAnalytics';
import { setSplashScreen } from '../services/device/store/actions';

type Offer = () => SagaGenerator<void>;

interface Failure {
  message: string;
  /** Area of the event that tells of it. */
  area?: string;
  isReported?: boolean;
}

/** Offers something once on each phone. If that fails the flow goes on without it. */
export const oneTimePrompt = (failure: Failure, offer: Offer): Offer =>
  function* prompt() {
    try {
      yield* call(offer);
    } catch (error) {
      const { message, area, isReported } = failure;
      if (area) {
        const text = error instanceof Error ? error.message : errorText(error);
        ProductAnalytics.logEventWithProps(`${area} - Prompt - Failed`, { error: text });
      }
      if (isReported) errorReporter.captureException(error);
      const errorMessage = `${message} ${errorText(error)}`;
      yield* put({ type: POST_AUTH_NON_CRITICAL_FAILED, errorMessage });
    }
  };

/**
 * Keeps the privacy cover away: the phone's own questions send the app to the background for a moment.
 * Run it by `call`: after a `yield*` of its own, a flow that is cancelled would go on once the cover is back.
 */
export const uncovered = (offer: Offer): Offer =>
  function* uncoveredOffer() {
    yield* put(setSplashScreen(false));
    try {
      yield* offer();
    } finally {
      yield* put(setSplashScreen(true));
    }
  };
