import { shown } from '../parts/helpDesk';
import { build } from '../parts/host';
import { useCell } from '../useCell';

/** The help desk's own screen over the app, with what it was opened with. */
export function HelpCentre() {
  const centre = useCell(shown);
  const { appName } = useCell(build);
  if (!centre) return null;
  const { countryCode, locale, version, isSignedIn, groupIds } = centre;
  return (
    <section className="outside" aria-label="Help centre">
      <button type="button" className="return" onClick={() => shown.set(null)}>
        ‹ {appName}
      </button>
      <div className="message">
        Help centre for {countryCode}, {locale}
        <code>{groupIds.length ? `Articles ${groupIds.join(', ')}` : 'All articles'}</code>
        <code>Version {version}</code>
        <code>{isSignedIn ? 'Signed in' : 'Not signed in'}</code>
      </div>
    </section>
  );
}
