import type { ListedCard } from './store/records';

/** How an order's payment screens list the saved cards: the order's own stands before the others. */
export const ownCardFirst = (cards: readonly ListedCard[], ownToken?: string | null) => [
  ...cards.filter(({ token }) => token === ownToken),
  ...cards.filter(({ token }) => token !== ownToken),
];
