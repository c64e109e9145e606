import { put, type SagaGenerator } from 'typed-redux-saga';
import { ask } from '../base/workflows/ask';
import { doCompleteSchemeCardAddition } from '../services/api/paymentMethods';
import { request } from '../services/requestActions';
import {
  COMPLETE_CARD_ADD_FAILURE,
  COMPLETE_CARD_ADD_REQUEST,
  COMPLETE_CARD_ADD_SUCCESS,
} from './store/actions';
import type { Card } from './store/records';

/** Saves the tokenised card. Gives nothing when that failed: the failure modal is open then. */
export function* completeCardAdd(traceId: string): SagaGenerator<Card | undefined> {
  const { card } = yield* askToComplete(traceId);
  return card;
}

/** The same for a caller who passes the failure on. */
export function* askToComplete(traceId: string): SagaGenerator<{ card?: Card; failure?: object }> {
  const answers = [COMPLETE_CARD_ADD_SUCCESS, COMPLETE_CARD_ADD_FAILURE] as const;
  yield* put({ type: COMPLETE_CARD_ADD_REQUEST });
  const answer = yield* ask(request(doCompleteSchemeCardAddition, answers, traceId), [...answers]);
  return answer.type === COMPLETE_CARD_ADD_SUCCESS
    ? { card: answer.data as Card }
    : { failure: answer };
}
