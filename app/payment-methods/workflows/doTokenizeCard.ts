import { put, type SagaGenerator, takeEvery } from 'typed-redux-saga';
import { guarded } from '../../base/workflows/guarded';
import { untilSignOut } from '../../base/workflows/untilSignOut';
import {
  doStartSchemeCardAddition,
  doTokenizeCardRequest,
} from '../../services/api/paymentMethods';
import { type ApiError, isRefusal, TIMEOUT_ERROR_CODE } from '../../services/request/ApiError';
import { externalRequest, request } from '../../services/requestActions';
import { answerTo } from '../../services/workflows/answerTo';
import { completeCardAdd } from '../completeCardAdd';
import * as cards from '../store/actions';

type Tokenisation = ReturnType<typeof cards.tokenizeCard> & { requestId?: number };

/** Hands a card to the keeper of the numbers. Whatever happens, the caller gets one answer. */
export function* doTokenizeCard(action: Tokenisation): SagaGenerator<void> {
  const inAnswerTo = action.requestId;
  try {
    yield* put({ ...(yield* outcomeOf(action)), inAnswerTo });
  } catch (failure) {
    yield* put({ type: cards.TOKENIZE_CARD_FAILURE, failure, inAnswerTo });
  }
}

function* outcomeOf({ cardParams, shouldComplete, tokenizationUrl, traceId = '' }: Tokenisation) {
  let trace = { tokenisationUrl: tokenizationUrl ?? '', traceId };
  if (!tokenizationUrl) {
    const { isSuccess, ...start } = yield* answerTo(
      request(doStartSchemeCardAddition, [
        cards.START_CARD_ADD_SUCCESS,
        cards.START_CARD_ADD_FAILURE,
      ]),
    );
    if (!isSuccess) return { ...reported(start), resultCode: codeWithoutResult(start.error) };
    if (!start.data?.tokenisationUrl) throw new Error('The addition has no tokenisation address.');
    trace = start.data;
  }

  const { data: result, error } = yield* answerTo(
    externalRequest(
      doTokenizeCardRequest,
      [cards.TOKENIZE_CARD_REQUEST_SUCCESS, cards.TOKENIZE_CARD_REQUEST_FAILURE],
      trace.tokenisationUrl,
      trace.traceId,
      cardParams,
    ),
  );
  const resultCode = result?.resultCode ?? codeWithoutResult(error);
  if (resultCode !== 0) return { type: cards.TOKENIZE_CARD_FAILURE, resultCode };
  if (!shouldComplete) return { type: cards.TOKENIZE_CARD_SUCCESS, tokeniseCardResult: result };

  const { card, failure } = yield* completeCardAdd(trace.traceId, cardParams);
  return card ? cards.cardSaved(card, trace.traceId) : reported(failure);
}

/** Only a refusal says something against the card. */
const codeWithoutResult = (error?: Partial<ApiError>) =>
  error && !isRefusal(error.error) ? TIMEOUT_ERROR_CODE : 'unknown';

/** That failure has put up its own text. */
const reported = (failure?: object) => ({
  type: cards.TOKENIZE_CARD_FAILURE,
  reported: Boolean(failure),
  failure,
});

export const watchTokenizeCard = guarded(
  takeEvery,
  cards.TOKENIZE_CARD_REQUEST,
  untilSignOut(doTokenizeCard),
);
