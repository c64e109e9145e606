import { CellSwitch } from '../controls/Switch';
import { isStuck, names } from '../parts/cookies';
import type { Section } from '../Section';
import { useCell } from '../useCell';

function Content() {
  const kept = useCell(names);
  return (
    <>
      <p>
        {kept.length ? kept.join(', ') : <span className="hint">The app holds no cookies.</span>}
      </p>
      <div className="row">
        <button type="button" onClick={() => names.set([...kept, `visit-${kept.length + 1}`])}>
          Leave one, as a web page does
        </button>
        <CellSwitch label="Can’t be cleared" cell={isStuck} />
      </div>
    </>
  );
}

export const section: Section = { title: 'Cookies', tab: 'phone', place: 94, Content };
