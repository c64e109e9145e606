import type { SagaGenerator } from 'typed-redux-saga';
import { ask } from '../../base/workflows/ask';
import * as applePay from '../../payment-methods/apple-pay/store/actions';
import type { ApplePayPurpose } from '../../payment-methods/apple-pay/store/records';
import * as cards from '../../payment-methods/store/actions';
import type { CardParams, NewCard } from '../../payment-methods/store/records';

// What both a payment and a change of method ask of the card and Apple Pay workflows.

/** The field's error is in the cards slice when it isn't. */
export function* validateOrderPaymentCard(card: CardParams): SagaGenerator<boolean> {
  const { type } = yield* ask(cards.cardClientSideValidation(card as NewCard), [
    cards.CARD_CLIENT_SIDE_VALIDATION_SUCCESS,
    cards.CARD_CLIENT_SIDE_VALIDATION_FAILURE,
  ]);
  return type === cards.CARD_CLIENT_SIDE_VALIDATION_SUCCESS;
}

export const askToTokenise = (...tokenisation: Parameters<typeof cards.tokenizeCard>) =>
  ask(cards.tokenizeCard(...tokenisation), [
    cards.TOKENIZE_CARD_SUCCESS,
    cards.TOKENIZE_CARD_FAILURE,
  ]);

interface SheetAnswer {
  paymentSourceId?: string;
  error?: unknown;
  userCancelled?: boolean;
}

export function* askApplePay(
  paymentId: string,
  purpose: ApplePayPurpose,
): SagaGenerator<SheetAnswer> {
  const request = { type: applePay.GET_APPLE_PAY_TOKEN_REQUEST, paymentId, ...purpose };
  return (yield* ask(request, [
    applePay.GET_APPLE_PAY_TOKEN_SUCCESS,
    applePay.GET_APPLE_PAY_TOKEN_FAILURE,
  ])) as SheetAnswer;
}
