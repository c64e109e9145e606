import type { NewCard } from '../app/payment-methods/store/records';
import { faceOf } from '../server/cards/testCards';

/** A card's number with all that is typed beside it. */
export function typedCard(cardNumber: string) {
  const { holder, month, year, code } = faceOf(cardNumber);
  return {
    cardNumber,
    cardHolderName: holder,
    cardExpiryMonth: month,
    cardExpiryYear: year,
    cardSecurityCode: code,
  } satisfies NewCard;
}
