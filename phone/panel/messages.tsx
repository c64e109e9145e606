import { useEffect, useState } from 'react';
import type { Message } from '../../server/messages';
import type { Section } from '../Section';
import { useControl } from '../service';

const sentTo = ({ by, to }: Pick<Message, 'by' | 'to'>) =>
  `${by === 'SMS' ? 'SMS' : 'E-mail'} to ${to}`;

function Content() {
  const messages = useControl('messages');
  if (!messages) return <p className="hint">The local service does not answer.</p>;
  if (!messages.length) return <p className="hint">The service has sent nothing yet.</p>;
  return (
    <ol className="entries">
      {messages.toReversed().map(({ at, by, to, text }) => (
        <li key={at + to}>
          <span className="hint">
            {sentTo({ by, to })}, {new Date(at).toLocaleTimeString('en-GB')}
          </span>
          <br />
          {text}
        </li>
      ))}
    </ol>
  );
}

const FRESH_FOR = 120_000;

/** The newest message, for as long as somebody may still want its code. */
function Waiting() {
  const newest = useControl('messages')?.at(-1);
  const [staleAt, setStaleAt] = useState<string>();
  const at = newest?.at;
  useEffect(() => {
    if (!at) return;
    const timer = setTimeout(() => setStaleAt(at), Date.parse(at) + FRESH_FOR - Date.now());
    return () => clearTimeout(timer);
  }, [at]);
  if (!newest || at === staleAt) return null;
  return (
    <div className="section waits row">
      <span className="hint">{sentTo(newest)}</span>
      <strong>{newest.text}</strong>
    </div>
  );
}

export const section: Section = {
  title: 'SMS and e-mails',
  tab: 'reports',
  place: 30,
  Content,
  isOpen: true,
  Waiting,
};
