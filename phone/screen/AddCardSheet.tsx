/*
 * Draws the wallet's question from the `sheet` cell and hands the answer back to the card wallet
 * part, which owns the state. Null in the cell means no sheet. Nothing is kept here, so the sheet
 * changes only as the cell does.
 */
import { accept, cancel, sheet } from '../parts/cardWallet';
import { device } from '../parts/device';
import { useCell } from '../useCell';
import { Sheet } from './Sheet';
import './ApplePaySheet.css';
import './Wallet.css';

/** The wallet asks whether it may take the in-store card. */
export function AddCardSheet() {
  const card = useCell(sheet);
  if (!card) return null;
  // Only an iPhone is offered the watch; an Android gets one button with a shorter text.
  const hasWatch = device().platform === 'ios';
  // Once a target is chosen, both ways of adding are locked against a second press, while Cancel
  // still works.
  const isBusy = Boolean(card.chosen);
  return (
    <Sheet label="Add card" className="pay-sheet">
      <header>
        <h2>{isBusy ? 'Adding the card…' : 'Add to the wallet'}</h2>
        <button type="button" onClick={cancel}>
          Cancel
        </button>
      </header>
      <div className="wallet-card tolvenar">
        <strong>{card.name}</strong>
        <span>•••• {card.ending}</span>
      </div>
      <button type="button" className="approve" disabled={isBusy} onClick={() => accept('phone')}>
        {hasWatch ? 'Add card to the phone' : 'Add card'}
      </button>
      {hasWatch && (
        <button type="button" disabled={isBusy} onClick={() => accept('watch')}>
          Add card to the watch
        </button>
      )}
    </Sheet>
  );
}
