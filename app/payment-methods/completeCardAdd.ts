/*
 * Sends the request that completes a card's addition and returns either the saved card or a
 * failure. The known cards and a mark of the typed one are taken beforehand, so that errand can
 * tell from the store's list whether the card was added.
 */
import { put, type SagaGenerator, select } from 'typed-redux-saga';
import { doCompleteSchemeCardAddition } from '../services/api/paymentMethods';
import { request } from '../services/requestActions';
import { errand } from '../services/workflows/errand';
import { shortExpiry } from '../ui/format/expiry';
import { forgetTold } from './forgetTold';
import {
  COMPLETE_CARD_ADD_FAILURE,
  COMPLETE_CARD_ADD_REQUEST,
  COMPLETE_CARD_ADD_SUCCESS,
  listCards,
} from './store/actions';
import { CardErrorMap } from './store/errorMaps';
import type { Card, CardParams } from './store/records';

interface Completion {
  card?: Card;
  /** A toast has told of it, or the slice has its text. */
  failure?: object;
}

/** Saves the tokenised card. */
export function* completeCardAdd(
  traceId: string,
  card: CardParams = {},
): SagaGenerator<Completion> {
  const answers = [COMPLETE_CARD_ADD_SUCCESS, COMPLETE_CARD_ADD_FAILURE] as const;
  // Has to be read before the request, as isAdded compares later lists with the tokens known at
  // this moment.
  const known = yield* select(({ cards }: StoreState) => cards);
  const mark = markOf(card);
  // Without an earlier fetch each card would look new, so nothing matches then. A number ending in
  // 4242 with month 04 and year 27 gives the mark "4242 04/27"; without a mark nothing matches
  // either.
  const isAdded = (saved?: Card) =>
    known.hasDoneFirstFetch &&
    saved !== undefined &&
    !known.fetchedIds.includes(saved.token) &&
    mark === `${saved.truncatedNumber} ${shortExpiry(saved.expiry)}`;
  const addedTo = ({ cards }: StoreState) =>
    cards.fetchedIds.map((token) => cards.items[token]).find(isAdded);

  yield* put({ type: COMPLETE_CARD_ADD_REQUEST });
  const { outcome, data, error, here } = yield* errand(
    request(doCompleteSchemeCardAddition, answers, traceId),
    {
      readAnew: listCards,
      failure: (error) => CardErrorMap.COMPLETE_CARD_ADD_FAILURE(error?.json?.errorCode).message,
      isMade: (state) => addedTo(state) !== undefined,
      reply: addedTo,
      sameAs: mark,
    },
  );
  // Handed back rather than thrown, so the caller has to look at `failure`.
  if (outcome !== 'done') {
    yield* forgetTold({ outcome, here });
    return { failure: { type: COMPLETE_CARD_ADD_FAILURE, error } };
  }
  return { card: data };
}

/** Tells it from others that were saved meanwhile. Nothing when the form has been emptied since. */
const markOf = (card: CardParams) =>
  'cardNumber' in card && card.cardNumber
    ? `${card.cardNumber.slice(-4)} ${card.cardExpiryMonth}/${card.cardExpiryYear}`
    : undefined;
