import { CellSwitch } from '../controls/Switch';
import { entries, isLocked } from '../parts/keychain';
import type { Section } from '../Section';
import { useCell } from '../useCell';

function Content() {
  const names = Object.keys(useCell(entries)).sort();
  return (
    <>
      {!names.length && <p className="hint">The app keeps no secrets.</p>}
      <ul className="entries">
        {names.map((name) => (
          <li key={name}>{name}</li>
        ))}
      </ul>
      <div className="row">
        <button type="button" onClick={() => entries.set({})} disabled={!names.length}>
          Erase the keychain
        </button>
        <CellSwitch label="Locked: every call fails" cell={isLocked} />
      </div>
    </>
  );
}

export const section: Section = { title: 'Keychain', tab: 'phone', place: 92, Content };
