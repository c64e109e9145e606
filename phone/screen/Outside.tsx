import { decode } from '../../app/services/links/linkQuery';
import { build } from '../parts/host';
import { comeBack, shown } from '../parts/links';
import { ADDRESS as WALLET } from '../parts/wallet';
import { useCell } from '../useCell';
import { Wallet } from './Wallet';

/** What the phone opens instead of the app: its browser, its telephone, its mail. */
export function Outside() {
  const url = useCell(shown);
  const { appName } = useCell(build);
  if (!url) return null;
  return (
    <section className="outside" aria-label="Outside the app">
      <button type="button" className="return" onClick={comeBack}>
        ‹ {appName}
      </button>
      {/^https?:/i.test(url) && URL.canParse(url) ? <Browser url={url} /> : <OtherApp url={url} />}
    </section>
  );
}

function Browser({ url }: { url: string }) {
  const { host } = new URL(url);
  // Only our own stand-in may load: a page of a real shop would see who looks.
  const isLocal = host.startsWith('127.0.0.1:');
  return (
    <>
      <p className="address-bar" title={url}>
        {host}
      </p>
      {isLocal ? (
        // In a sandbox browsers show no PDF.
        <iframe
          title="Web page"
          src={url}
          sandbox={url.endsWith('.pdf') ? undefined : 'allow-scripts'}
        />
      ) : (
        <p className="message">
          The phone’s browser opens
          <code>{url}</code>
        </p>
      )}
    </>
  );
}

const apps: Record<string, string> = {
  'tel:': 'The phone calls',
  'mailto:': 'A new e-mail goes to',
  'sms:': 'A new message goes to',
  'app-settings:': 'The phone’s settings show the permissions of',
};

function OtherApp({ url }: { url: string }) {
  if (url === WALLET) return <Wallet />;
  const [scheme = ''] = /^[^:]*:/.exec(url) ?? [];
  const known = apps[scheme.toLowerCase()];
  return (
    <p className="message">
      {known ?? 'Another app opens'}
      <code>{known ? decode(url.slice(scheme.length)) : url}</code>
    </p>
  );
}
