/*
 * Sets what the iPhone's wallet holds and how the payment sheet behaves. The first choice is not
 * stored by itself: hold spreads it over two cells, and Content reads it back from them. It
 * therefore also follows changes that other code makes to the wallet.
 */
import { walletCards } from '../../server/apple-pay/walletCards';
import { Choice, Select } from '../controls/Choice';
import { fault, isSupported } from '../parts/applePay';
import { cards, open } from '../parts/wallet';
import type { Section } from '../Section';
import { useCell } from '../useCell';

const holdings = [
  { value: 'unsupported', text: 'No Apple Pay' },
  { value: 'empty', text: 'No card in the wallet' },
  { value: 'DEBIT', text: 'A debit card' },
  { value: 'PREPAID', text: 'A prepaid card' },
  { value: 'TOLVENAR', text: 'A Tolvenar card' },
] as const;

const faults = [
  { value: 'none', text: 'Opens' },
  { value: 'preparing', text: 'Preparing fails' },
  { value: 'opening', text: 'Opening fails' },
] as const;

/**
 * DEBIT sets the support to true and keeps just the debit cards. “unsupported” and “empty” are not
 * meant as card types, so the filter finds no card for them and the wallet is emptied.
 */
function hold(holding: (typeof holdings)[number]['value']) {
  isSupported.set(holding !== 'unsupported');
  cards.set(Object.values(walletCards).filter(({ type }) => type === holding));
}

function Content() {
  const [card] = useCell(cards);
  // Missing support outweighs any card. Otherwise the first card speaks for the whole wallet, and
  // no card reads as “empty”.
  const holding = useCell(isSupported) ? (card?.type ?? 'empty') : 'unsupported';
  return (
    <>
      <Select label="The iPhone has" options={holdings} value={holding} onChange={hold} />
      <Choice label="The sheet" options={faults} value={useCell(fault)} onChange={fault.set} />
      <button type="button" onClick={open}>
        Open the wallet
      </button>
      <p className="hint">
        The app needs the flag “apple-pay-servicing” with “apple-pay-standard” or
        “apple-pay-pay-now”. It looks again when it comes to the front or opens a payment list.
      </p>
    </>
  );
}

export const section: Section = { title: 'Apple Pay', tab: 'phone', place: 18, Content };
