/*
 * Lets the user tick receipts from the photo library while a limit is set, and answers through
 * pick or cancel. The outer component watches the limit and draws the inner one only while there
 * is one; the inner one holds the ticks. The names go out together when Add is pressed, not one by
 * one.
 */
import { useState } from 'react';
import { cancel, limit, pick, type ReceiptName, receipts } from '../parts/photoLibrary';
import { useCell } from '../useCell';
import { Sheet } from './Sheet';
import './PhotoPicker.css';

/** The phone's own picker, while the app waits for photos. */
export function PhotoPicker() {
  // Null means that nobody waits for photos.
  const most = useCell(limit);
  if (most === null) return null;
  return <Library most={most} />;
}

/**
 * The ticks live here, so they are gone once the limit is null again, and the next request starts
 * with none.
 */
function Library({ most }: { most: number }) {
  const [chosen, setChosen] = useState<readonly ReceiptName[]>([]);
  // A new name goes to the end, so pick gets the names in the order of ticking, not that of the
  // library.
  const toggle = (name: ReceiptName) =>
    setChosen(chosen.includes(name) ? chosen.filter((other) => other !== name) : [...chosen, name]);
  return (
    <Sheet label="Photos" className="photos">
      <header>
        <button type="button" onClick={cancel}>
          Cancel
        </button>
        <h2>Select up to {most} photos</h2>
        <button type="button" disabled={chosen.length === 0} onClick={() => pick(chosen)}>
          Add
        </button>
      </header>
      <div>
        {(Object.keys(receipts) as ReceiptName[]).map((name) => (
          <label key={name}>
            <img alt="" src={receipts[name].photo.uri} />
            <input
              type="checkbox"
              checked={chosen.includes(name)}
              disabled={chosen.length >= most && !chosen.includes(name)}
              onChange={() => toggle(name)}
            />
            {name}
          </label>
        ))}
      </div>
    </Sheet>
  );
}
