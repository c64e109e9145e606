import { type ReactNode, useState } from 'react';
import type { Log } from '../cell';
import { useLog } from '../useCell';

const most = 100;

interface Props<T> {
  log: Log<T>;
  /** What the search looks through. */
  text: (entry: T) => string;
  row: (entry: T) => ReactNode;
  isShown?: (entry: T) => boolean;
}

/** A running list, newest first, with a search. */
export function Entries<T>({ log, text, row, isShown = () => true }: Props<T>) {
  const entries = useLog(log);
  const [search, setSearch] = useState('');
  const wanted = search.toLowerCase();
  const found = entries
    .map((entry, place) => ({ entry, place }))
    .filter(({ entry }) => isShown(entry) && text(entry).toLowerCase().includes(wanted))
    .reverse();
  return (
    <>
      <div className="row">
        <input
          type="search"
          aria-label="Search this list"
          placeholder="Search"
          value={search}
          onChange={(event) => setSearch(event.target.value)}
        />
        <button type="button" onClick={() => log.set([])} disabled={!entries.length}>
          Empty
        </button>
      </div>
      <ol className="entries">
        {found.slice(0, most).map(({ entry, place }) => (
          <li key={place}>{row(entry)}</li>
        ))}
      </ol>
      {!found.length && <p className="hint">{search ? 'Nothing found.' : 'Nothing yet.'}</p>}
      {found.length > most && <p className="hint">and {found.length - most} older ones</p>}
    </>
  );
}
