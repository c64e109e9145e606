import { type WalletCard, walletCards } from '../../server/apple-pay/walletCards';
import { cell } from '../cell';
import { leaveApp } from './appState';
import { shown } from './links';

export const ADDRESS = 'wallet:';

/** Apple Pay pays with the first one. */
export const cards = cell<readonly WalletCard[]>([walletCards.debit], 'wallet.cards');

/** It holds one card of each type. */
export function add(card: WalletCard) {
  remove(card.type);
  cards.set([...cards.get(), card]);
}

export const remove = (type: WalletCard['type']) =>
  cards.set(cards.get().filter((card) => card.type !== type));

/** The wallet is an app of its own: ours goes to the background. */
export function open() {
  shown.set(ADDRESS);
  leaveApp();
}
