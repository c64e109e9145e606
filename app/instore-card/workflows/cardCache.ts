import { call, select } from 'typed-redux-saga';
import { TOLVENAR_CARD_DETAILS_KEY } from '../../base/constants/storageKeys';
import { getItem, removeItems, setItem } from '../../platform/storage';
import { getConsumerId } from '../../profile/store/consumerSelectors';
import { getIsTLCardCacheEnabled } from '../../services/flags/store/selectors';
import { recordError } from '../../services/reporting/errors';
import type { TolvenarCardDetails } from '../store/records';

// One entry for the phone, with the id of the consumer whose card it is.

/** The signed-in consumer's card, if the entry is theirs and can be read. */
export function* readCardCache() {
  if (!(yield* select(getIsTLCardCacheEnabled))) return undefined;
  try {
    const text = yield* call(getItem, TOLVENAR_CARD_DETAILS_KEY);
    const { consumerId, ...card } = JSON.parse(text ?? '{}');
    const isOwn = consumerId && consumerId === (yield* select(getConsumerId));
    return isOwn ? (card as TolvenarCardDetails) : undefined;
  } catch {
    return undefined;
  }
}

export function* cacheCard(card?: TolvenarCardDetails) {
  if (!card || !(yield* select(getIsTLCardCacheEnabled))) return;
  const entry = JSON.stringify({ ...card, consumerId: yield* select(getConsumerId) });
  yield* call(() => setItem(TOLVENAR_CARD_DETAILS_KEY, entry).catch(recordError));
}

/** When the PIN or the wallet changes, so that the service is asked again. */
export function* removeCardCache() {
  if (!(yield* select(getIsTLCardCacheEnabled))) return;
  yield* call(() => removeItems(TOLVENAR_CARD_DETAILS_KEY).catch(recordError));
}
