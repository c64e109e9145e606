import type { Section } from '../Section';
import { useControl } from '../service';

function Content() {
  const messages = useControl('messages');
  if (!messages) return <p className="hint">The local service does not answer.</p>;
  if (!messages.length) return <p className="hint">The service has sent nothing yet.</p>;
  return (
    <ol className="entries">
      {messages.toReversed().map(({ at, by, to, text }) => (
        <li key={at + to}>
          <span className="hint">
            {by === 'SMS' ? 'SMS' : 'E-mail'} to {to}, {new Date(at).toLocaleTimeString('en-GB')}
          </span>
          <br />
          {text}
        </li>
      ))}
    </ol>
  );
}

export const section: Section = {
  title: 'SMS and e-mails',
  column: 'reports',
  place: 30,
  Content,
  isOpen: true,
};
