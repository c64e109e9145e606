import type { Action } from 'redux';
import { all, call, put, race, type SagaGenerator, select, spawn, take } from 'typed-redux-saga';
import {
  PRELOAD_FAILURE,
  type PRELOAD_REQUEST,
  PRELOAD_SUCCESS,
} from '../../../base/launch/actions';
import { settings } from '../../../base/settings';
import { ask } from '../../../base/workflows/ask';
import {
  FETCH_FAVORITES_FAILURE,
  FETCH_FAVORITES_SUCCESS,
  fetchFavoritesRequest,
  loadFavoritesNotificationState,
} from '../../../favourites/store/actions';
import { initialiseLocale } from '../../../i18n/locale';
import { getOrphanedRefunds } from '../../../order-payments/store/orphanedRefundsActions';
import {
  FETCH_CARDS_CONFIGURATION_FAILURE,
  FETCH_CARDS_CONFIGURATION_SUCCESS,
  fetchCardsConfiguration,
} from '../../../payment-methods/store/actions';
import { errorReporter } from '../../../platform/errorReporter';
import { errorText } from '../../../platform/errorText';
import {
  FETCH_CONSUMER_FAILURE,
  FETCH_CONSUMER_SUCCESS,
  fetchConsumer,
} from '../../../profile/store/consumerActions';
import { getCountryCode, getRegion } from '../../../profile/store/consumerSelectors';
import {
  USER_FEATURE_FLAG_FAILURE,
  USER_FEATURE_FLAG_SUCCESS,
} from '../../../services/analytics/events';
import type { FailureAction } from '../../../services/errorHelpers';
import { startTrace, type TraceHandle } from '../../../services/reporting/traces';
import { isRefusal } from '../../../services/request/ApiError';
import { preloadStores } from '../../../shop/store/actions';
import { loadRest } from '../../registry/loadRest';
import { loadConsumerFlags } from './loadConsumerFlags';
import { preloadRest } from './preloadRest';
import { sessionEnds } from './sessionEnds';
import { trackSignIn } from './trackSignIn';

interface PreloadRequest {
  type: typeof PRELOAD_REQUEST;
  /** The consumer has just signed up. */
  onRegister?: boolean;
}

interface FetchedConsumer extends Action {
  /** Empty when the reply had no body. */
  data?: { id?: string; profileConfirmed?: boolean };
}

/** Loads who the consumer is, and what the first screens show. */
export function* doPreload({ onRegister }: PreloadRequest) {
  const trace = startTrace({ name: 'doPreload' });
  try {
    yield* race({ preloaded: call(preload, trace, onRegister), ended: take(sessionEnds) });
  } finally {
    trace.stop();
  }
}

function* preload(trace: TraceHandle, onRegister?: boolean): SagaGenerator<void> {
  yield* speakTheirLanguage();
  try {
    const { loaded, ...failure } = yield* loadConsumerAndCardBrands();
    if (!loaded) {
      trace.incrementMetric('preload_failure', 1);
      trackSignIn('failure_preload_in_launch_saga');
      yield* put({ type: PRELOAD_FAILURE, failure });
      return;
    }
    yield* call(loadRest); // after the login no press waits for code
    yield* loadFlagsAndFavourites();
    yield* put({ ...preloadStores(), data: { onRegister } });
    yield* put(getOrphanedRefunds());
    yield* tellWhetherProfileIsConfirmed(loaded.consumers);
    yield* preloadRest(onRegister);
  } catch (error) {
    const { json } = (error ?? {}) as { json?: { errorCode?: string } };
    const code = json?.errorCode || 'error_unknown';
    trace.incrementMetric(code, 1);
    trackSignIn(`failure_${code}`);
    yield* put({ type: PRELOAD_FAILURE, error });
  }
}

function* speakTheirLanguage() {
  try {
    const region = yield* select(getRegion);
    initialiseLocale(region ?? settings.defaultRegion, yield* select(getCountryCode));
  } catch (error) {
    yield* failWith('REGION SETUP FAILED', error);
  }
}

/** What came when both are there; otherwise the first failure, under the name of what failed. */
function* loadConsumerAndCardBrands() {
  const { outcome } = yield* all({
    outcome: race({
      loaded: all({
        consumers: take<FetchedConsumer>(FETCH_CONSUMER_SUCCESS),
        cardConfig: take(FETCH_CARDS_CONFIGURATION_SUCCESS),
      }),
      consumers: call(failureOf, fetchConsumer(), FETCH_CONSUMER_FAILURE),
      cardConfig: call(failureOf, fetchCardsConfiguration(), FETCH_CARDS_CONFIGURATION_FAILURE),
    }),
    asked: all([put(fetchCardsConfiguration()), put(fetchConsumer())]),
  });
  return outcome;
}

/** A lost answer is no reason to demand the password: that is asked for once more. */
function* failureOf(request: Action<string>, failure: string) {
  const first = yield* take<FailureAction>(failure);
  return isRefusal(first.error?.error) ? first : yield* ask(request, [failure]);
}

function* loadFlagsAndFavourites() {
  yield* all({
    loaded: take([USER_FEATURE_FLAG_SUCCESS, USER_FEATURE_FLAG_FAILURE]),
    started: spawn(loadConsumerFlags),
  });
  yield* all({
    loaded: take([FETCH_FAVORITES_SUCCESS, FETCH_FAVORITES_FAILURE]),
    asked: all([put(fetchFavoritesRequest()), put(loadFavoritesNotificationState())]),
  });
}

function* tellWhetherProfileIsConfirmed({ data }: FetchedConsumer) {
  if (data?.id) yield* put({ type: PRELOAD_SUCCESS, profileConfirmed: data.profileConfirmed });
  else yield* failWith('PROFILE SETUP FAILED', new Error('The reply holds no consumer.'));
}

/** The preload goes on, but whoever waits for it takes it as failed. */
function* failWith(what: string, error: unknown) {
  errorReporter.captureException(error);
  yield* put({ type: PRELOAD_FAILURE, errorMessage: `${what} ${errorText(error)}` });
}
