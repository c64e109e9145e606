import type { SagaGenerator } from 'typed-redux-saga';
import { ask } from '../../base/workflows/ask';
import * as cards from '../../payment-methods/store/actions';
import type { CardParams, NewCard } from '../../payment-methods/store/records';

/** The field's error is in the cards slice when it isn't valid. */
export function* validateOrderPaymentCard(card: CardParams): SagaGenerator<boolean> {
  const { type } = yield* ask(cards.cardClientSideValidation(card as NewCard), [
    cards.CARD_CLIENT_SIDE_VALIDATION_SUCCESS,
    cards.CARD_CLIENT_SIDE_VALIDATION_FAILURE,
  ]);
  return type === cards.CARD_CLIENT_SIDE_VALIDATION_SUCCESS;
}
