/*
 * Reports how the exchange of a card for a token ended, and measures it with a trace and metrics.
 * The outcome watcher reacts to the final success or failure action. The measurement starts at the
 * request, waits for the reply and, if the card is to be saved, for the result of that too.
 */
import type { Action } from 'redux';
import { take, takeEvery } from 'typed-redux-saga';
import { guarded } from '../../../base/workflows/guarded';
import { getChannelType } from '../../../instore/store/selectors';
import {
  COMPLETE_CARD_ADD_FAILURE,
  COMPLETE_CARD_ADD_SUCCESS,
  START_CARD_ADD_FAILURE,
  TOKENIZE_CARD_FAILURE,
  TOKENIZE_CARD_REQUEST,
  TOKENIZE_CARD_REQUEST_FAILURE,
  TOKENIZE_CARD_REQUEST_SUCCESS,
  TOKENIZE_CARD_SUCCESS,
} from '../../../payment-methods/store/actions';
import { errorText } from '../../../platform/errorText';
import { startTrace } from '../../reporting/traces';
import { metricEvent, productEvent } from './funnelEvents';
import { observe } from './observe';

type ResultCode = number | string;

interface Outcome {
  resultCode?: ResultCode;
  failure?: { error?: { json?: { errorCode?: string } } };
}

/** The card was exchanged for a token, or the exchange failed. */
export const watchTokenisationOutcome = observe(
  [TOKENIZE_CARD_SUCCESS, TOKENIZE_CARD_FAILURE],
  ({ type, resultCode, failure }: Outcome & Action<string>, state) => {
    const channelType = getChannelType(state);
    if (type === TOKENIZE_CARD_SUCCESS) {
      return [productEvent('Finished Tokenisation', { channelType, status: 'Success' })];
    }
    // Because of ?? a resultCode of 0 is kept and not replaced. The metric below ignores the
    // response's error code, so card_expiry without a resultCode gives
    // failure_tokenize_error_unknown.
    const errorCode = failure?.error?.json?.errorCode ?? resultCode ?? 'error_unknown';
    return [
      productEvent('Finished Tokenisation', { channelType, errorCode, status: 'Failure' }),
      metricEvent(
        'metric_create_pre_approval_flow',
        `failure_tokenize_error_${resultCode ?? 'unknown'}`,
      ),
    ];
  },
);

interface TokeniseAction {
  type: typeof TOKENIZE_CARD_REQUEST;
  /** The card is saved as soon as there is a token for it. */
  shouldComplete?: boolean;
}
interface Reply extends Action<string> {
  data?: { resultCode?: ResultCode };
}

export const measureTokenisation = guarded(
  takeEvery,
  TOKENIZE_CARD_REQUEST,
  function* measure({ shouldComplete }: TokeniseAction) {
    const trace = startTrace({ name: 'tokenize_card' });
    try {
      const { type, data } = yield* take<Reply>([
        START_CARD_ADD_FAILURE,
        TOKENIZE_CARD_REQUEST_SUCCESS,
        TOKENIZE_CARD_REQUEST_FAILURE,
      ]);
      // The finally below still stops the trace, but no result is counted.
      if (type === START_CARD_ADD_FAILURE) return; // nothing was tokenised
      const code = data?.resultCode ?? 'unknown';
      trace.incrementMetric(`result_${code}`, 1);
      yield* tokenisationMetric(`result_${code}`);
      // Code 21 ends as failure_tokenization_21. The comparison is strict, so only the number 0
      // goes on, and isCardSaved waits only if shouldComplete is set. A card that is then not
      // saved gives failure_complete_card_0.
      if (code !== 0) yield* tokenisationMetric(`failure_tokenization_${code}`);
      else if (!shouldComplete || (yield* isCardSaved())) yield* tokenisationMetric('success');
      else yield* tokenisationMetric(`failure_complete_card_${code}`);
    } catch (error) {
      trace.incrementMetric('exception_error', 1);
      yield* tokenisationMetric(`failure_exception_error_${errorText(error)}`);
    } finally {
      // Runs after the early return, an error or a cancelled saga as well. The measured time
      // includes the wait for saving.
      trace.stop();
    }
  },
);

const tokenisationMetric = (metric: string) => metricEvent('metric_tokenize_card', metric);

function* isCardSaved() {
  const { type } = yield* take([COMPLETE_CARD_ADD_SUCCESS, COMPLETE_CARD_ADD_FAILURE]);
  return type === COMPLETE_CARD_ADD_SUCCESS;
}
