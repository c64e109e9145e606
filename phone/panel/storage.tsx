/*
 * Shows what the app has stored, one entry per key, and can empty it or make storage and keystore
 * fail. It reads the `items` cell, so the list follows as the app writes.
 */
import { Details } from '../controls/Details';
import { CellSwitch } from '../controls/Switch';
import { isBroken } from '../parts/keystore';
import { isFailing, items } from '../parts/storage';
import type { Section } from '../Section';
import { useCell } from '../useCell';

function Content() {
  const stored = useCell(items);
  // `Object.keys` makes a new array, so sorting in place leaves the cell's value alone. The order
  // goes by character code: capitals come before small letters.
  const keys = Object.keys(stored).sort();
  return (
    <>
      {!keys.length && <p className="hint">The app has stored nothing.</p>}
      <ul className="entries">
        {keys.map((key) => (
          <li key={key}>
            <Details title={key} value={stored[key]} />
          </li>
        ))}
      </ul>
      <div className="row">
        <button type="button" onClick={() => items.set({})} disabled={!keys.length}>
          Empty the storage
        </button>
        <CellSwitch label="Every call fails" cell={isFailing} />
        <CellSwitch label="Keystore fails" cell={isBroken} />
      </div>
    </>
  );
}

export const section: Section = { title: 'Storage', tab: 'phone', place: 90, Content };
