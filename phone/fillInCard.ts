import type { CardFace } from '../server/cards/testCards';
import { fieldsInSight, type } from './fillInLogin';

/** Types a card into whichever card form the app shows. */
export function fillInCard({ number, holder, month, year, code }: CardFace): boolean {
  const entries: [label: string, text: string][] = [
    // The form groups a number by the brand that it knew before.
    ['cardNumber', number.slice(0, 6)],
    ['cardNumber', number],
    ['cardHolderName', holder],
    ['cardValidDate', `${month}/${year}`],
    ['cardExpiryMonth', month],
    ['cardExpiryYear', year],
    ['cardSecurityCode', code],
  ];
  const fieldOf = (label: string) =>
    fieldsInSight().findLast((field) => field.ariaLabel === label && !field.readOnly);
  for (const [label, text] of entries) {
    const field = fieldOf(label);
    if (field) type(field, text);
  }
  return entries.some(([label]) => fieldOf(label));
}
