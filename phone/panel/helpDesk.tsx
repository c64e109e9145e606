import { identity, shown } from '../parts/helpDesk';
import type { Section } from '../Section';
import { useCell } from '../useCell';

function Content() {
  const { token, customerName, customerEmail } = useCell(identity);
  const isOpen = useCell(shown) !== null;
  const known = token ?? ([customerName, customerEmail].filter(Boolean).join(', ') || 'nobody');
  return (
    <>
      <p>
        It takes the consumer for <strong>{known}</strong>
        {token && ', and is sure of it'}.
      </p>
      <div className="row">
        <span className="hint">The help centre is {isOpen ? 'open' : 'closed'}.</span>
        {isOpen && (
          <button type="button" onClick={() => shown.set(null)}>
            Close it
          </button>
        )}
      </div>
    </>
  );
}

export const section: Section = { title: 'Help desk', tab: 'reports', place: 55, Content };
