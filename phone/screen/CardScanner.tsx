/*
 * Lists cards that can be held up to the camera while the scanner part has a scan open. A press
 * hands the card's face to that part; Close ends the scan without a card, for which the caller
 * gets null. The colour of the guide and the name come from whoever opened the scan.
 */
import { type CardFace, faceOf, testCards } from '../../server/cards/testCards';
import { close, holdUp, shown } from '../parts/cardScanner';
import { useControl } from '../service';
import { useCell } from '../useCell';
import './CardScanner.css';

/** The camera's view while a card is scanned. A press holds a card up to it. */
export function CardScanner() {
  const scanner = useCell(shown);
  if (!scanner) return null;
  return (
    <section role="dialog" aria-modal="true" className="card-scanner" aria-label={scanner.name}>
      <header>
        <h2>{scanner.name}</h2>
        <button type="button" onClick={close}>
          Close
        </button>
      </header>
      <p className="guide" style={{ borderColor: scanner.guideColor }}>
        Hold up a card
      </p>
      <ul>
        <OwnCard />
        <Offer card={{ holder: 'Robin Tester' }} about="A card without a number" />
        {Object.values(testCards).map(({ number, about }) => (
          <Offer key={number} card={faceOf(number)} about={about} />
        ))}
      </ul>
    </section>
  );
}

function OwnCard() {
  // While there is no such card the row is left out, and the test cards can still be used.
  const card = useControl('cardInHand');
  return card && <Offer card={card} about="The consumer’s saved card" />;
}

/**
 * Takes a partial face, since a scan may miss the number. Without one, the last four digits are
 * left out, but the card can be held up all the same.
 */
const Offer = ({ card, about }: { card: Partial<CardFace>; about: string }) => (
  <li>
    <button type="button" onClick={() => holdUp(card)}>
      <span>{about}</span>
      {card.number && <code>{card.number.slice(-4)}</code>}
    </button>
  </li>
);
