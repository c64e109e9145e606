/*
 * Two additions to the wallet's screen: a tap on the shop's terminal, and the old card until it is
 * removed.
 */
import { useState } from 'react';
import { hasOldCard } from '../parts/cardWallet';
import { printed, sale } from '../sale';
import { localService } from '../service';
import { useCell } from '../useCell';

/** Under the in-store card in the wallet. The panel's section "Shop" says what is rung up. */
export function HoldToTerminal() {
  const [said, setSaid] = useState('');
  // The sale is read at the moment of the press. The second argument of `then` turns a failed call
  // into a text, so the person is told something either way.
  const tap = () =>
    localService()
      .tapCard(sale())
      .then(printed, () => 'The terminal does not answer.')
      .then(setSaid);
  return (
    <>
      <button type="button" onClick={tap}>
        Hold to the terminal
      </button>
      {said && <p role="status">{said}</p>}
    </>
  );
}

/**
 * Stays until its button clears the cell.
 */
export function OldCard() {
  if (!useCell(hasOldCard)) return null;
  return (
    <>
      <div className="wallet-card deactivated">
        <strong>Old Tolvenar Card</strong>
        <span>Can no longer be used</span>
      </div>
      <button type="button" onClick={() => hasOldCard.set(false)}>
        Remove the old card
      </button>
    </>
  );
}
