/*
 * Types one of the service's test cards into the app's open form. A press goes from the number
 * through faceOf to fillInCard, whose answer decides the note.
 */
import { useState } from 'react';
import { faceOf, testCards } from '../../server/cards/testCards';
import { fillInCard } from '../fillInCard';
import type { Section } from '../Section';

function Content() {
  const [note, setNote] = useState(
    'A press types the card into the form that is open in the phone.',
  );
  // fillInCard has to run inside this press, since the form may have opened or closed after the
  // list was drawn. A falsy answer asks for a form; the press can then simply be repeated.
  const fillIn = (number: string) =>
    setNote(
      fillInCard(faceOf(number))
        ? 'The card is filled in.'
        : 'Open a card form in the phone first.',
    );
  return (
    <>
      <p className="hint" role="status">
        {note}
      </p>
      <ul className="accounts">
        {Object.values(testCards).map(({ number, about }) => (
          <li key={number}>
            <button type="button" onClick={() => fillIn(number)}>
              <code>{number}</code>
              <span className="hint">{about}</span>
            </button>
          </li>
        ))}
      </ul>
      <p className="hint">The bank checks cards in Great Britain, with the flag “3DS-enabled”.</p>
    </>
  );
}

export const section: Section = { title: 'Test cards', tab: 'service', place: 14, Content };
