/*
 * Draws the payment that the Apple Pay part holds in `shown`, beside the card that the wallet part
 * would pay with. The buttons only call that part, which decides how the payment ends; null in
 * `shown` takes the sheet away.
 */
import type { SheetLine } from '../../app/platform/applePayHelper';
import { close, fail, pay, shown } from '../parts/applePay';
import { cards } from '../parts/wallet';
import { useCell } from '../useCell';
import { Sheet } from './Sheet';
import './ApplePaySheet.css';

/** The phone's own sheet, with what would be paid. */
export function ApplePaySheet() {
  const details = useCell(shown);
  // The first card pays. An empty wallet gives undefined here: the sheet then says "No card" and
  // Pay is disabled, but closing and failing still work.
  const [card] = useCell(cards);
  if (!details) return null;
  return (
    <Sheet label="Apple Pay sheet" className="pay-sheet">
      <header>
        <h2>Apple Pay</h2>
        <button type="button" onClick={close}>
          Close
        </button>
      </header>
      <p className="pay-card">{card ? `${card.name} •••• ${card.ending}` : 'No card'}</p>
      {details.displayItems.map((line) => (
        <Line key={line.label} {...line} />
      ))}
      <strong>
        <Line {...details.total} />
      </strong>
      <button type="button" className="approve" disabled={!card} onClick={() => pay()}>
        Pay
      </button>
      <button type="button" onClick={fail}>
        Let the payment fail
      </button>
    </Sheet>
  );
}

/**
 * Serves the single items and the total alike. The value is printed as it comes, without rounding.
 */
const Line = ({ label, amount }: SheetLine) => (
  <span className="pay-line">
    <span>{label}</span>
    <span>
      {amount.value} {amount.currency}
    </span>
  </span>
);
