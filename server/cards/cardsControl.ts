import type { Send } from '../controlClient';
import type { CardFace } from './testCards';
import type { SavedCard } from './wallets';

export const cardsControl = (send: Send) => ({
  savedCards: (email: string) => send<SavedCard[]>(`cards?email=${encodeURIComponent(email)}`),
  /** The preferred card of whoever called last, as it would lie in their hand. */
  cardInHand: () => send<CardFace | null>('cards/in-hand'),
});
