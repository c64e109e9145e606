/*
 * Shows the cards in the phone's wallet and a button for each card that can still be added. Both
 * lists come from the one cell of held cards, so pressing a button turns it into a card at the
 * next draw.
 */
import { type WalletCard, walletCards } from '../../server/apple-pay/walletCards';
import { add, cards } from '../parts/wallet';
import { useCell } from '../useCell';
import { HoldToTerminal, OldCard } from './InStoreCards';
import './Wallet.css';

/**
 * The kinds that get a button here; other cards can be shown but not added.
 */
const addable = [walletCards.debit, walletCards.prepaid];

/** The phone's wallet, an app outside ours. */
export function Wallet() {
  const held = useCell(cards);
  // The first card with a reference is drawn on top, next to the terminal, and skipped in the list
  // below.
  const inStore = held.find((card) => card.referenceId);
  // Compared by type, so a held card counts even if it is another object than the one in this
  // list.
  const missing = addable.filter(({ type }) => !held.some((card) => card.type === type));
  return (
    <section className="wallet" aria-label="Wallet">
      <h2>Wallet</h2>
      {held.length === 0 && <p>No cards yet.</p>}
      <OldCard />
      {inStore && <Card {...inStore} />}
      {inStore && <HoldToTerminal />}
      {held.map((card) => card !== inStore && <Card key={card.type} {...card} />)}
      {missing.map((card) => (
        <button key={card.type} type="button" onClick={() => add(card)}>
          Add a {card.type.toLowerCase()} card
        </button>
      ))}
    </section>
  );
}

const Card = ({ type, name, ending }: WalletCard) => (
  <div className={`wallet-card ${type.toLowerCase()}`}>
    <strong>{name}</strong>
    <span>•••• {ending}</span>
  </div>
);
