/*
 * Opens the simulated card scanner and turns its card into a `ScannedCard`.
 */
import type { CardScanner } from './cardScanner';
import { phonePart } from './phonePart';

export const cardScanner: CardScanner = {
  preload() {},
  async scan({ guideColor }) {
    const card = await phonePart('cardScanner').open({ name: 'Card scanner', guideColor });
    if (!card) throw new Error('The scanner was closed.');
    // A year of "27" becomes 2027; a missing month or year becomes 0, meaning not read.
    return {
      cardNumber: card.number,
      cardholderName: card.holder,
      expiryMonth: Number(card.month ?? 0),
      expiryYear: card.year ? 2000 + Number(card.year) : 0,
    };
  },
};
