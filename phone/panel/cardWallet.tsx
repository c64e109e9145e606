/*
 * Puts the consumer's card into the phone's wallet, takes it out and sets the ways in which the
 * wallet may refuse. The card comes from the local service and is then handed to the cardWallet
 * part, whose state the status line and the switches show. Just the outcome of the last attempt is
 * kept here, and it chooses the closing hint.
 */
import { useState } from 'react';
import { CellSwitch, Switch } from '../controls/Switch';
import * as cardWallet from '../parts/cardWallet';
import { tags } from '../parts/reports';
import { cards } from '../parts/wallet';
import type { Section } from '../Section';
import { localService } from '../service';
import { useCell } from '../useCell';

/**
 * Null and undefined both read as “no card”.
 */
const told = (card?: { ending: string } | null) => (card ? `•••• ${card.ending}` : 'no card');

function Content() {
  // The result is dropped on purpose: the call is there for the new render when the wallet's cards
  // change. onPhone below is a plain function and would not cause one, so its text would grow
  // stale.
  useCell(cards);
  const [hasFailed, setHasFailed] = useState(false);
  // A failure of the service and one of hold both end in the second handler. A later success takes
  // the message away again.
  const putIntoWallet = () =>
    localService()
      .readyPosCard(tags.get().consumerId ?? '')
      .then((card) => cardWallet.hold(card))
      .then(
        () => setHasFailed(false),
        () => setHasFailed(true),
      );
  return (
    <>
      <p role="status">
        Wallet: {told(cardWallet.onPhone())}. Watch: {told(useCell(cardWallet.onWatch))}.
      </p>
      <div className="row">
        <button type="button" onClick={putIntoWallet}>
          Put the consumer’s card into the wallet
        </button>
        <button type="button" onClick={cardWallet.removeCard}>
          Remove it
        </button>
      </div>
      <CellSwitch label="A deactivated old card is in the wallet" cell={cardWallet.hasOldCard} />
      <CellSwitch label="The wallet fails to add a card" cell={cardWallet.isFailing} />
      <Switch
        label="No wallet set up"
        isOn={!useCell(cardWallet.isSetUp)}
        onChange={(isOn) => cardWallet.isSetUp.set(!isOn)}
      />
      <p className="hint">
        {hasFailed
          ? 'That needs a consumer who is signed in.'
          : 'The app asks the wallet when its card tab loads: restart it to see a change.'}
      </p>
    </>
  );
}

export const section: Section = { title: 'In-store card', tab: 'phone', place: 19, Content };
