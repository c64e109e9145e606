/*
 * Displays the values that the help desk was opened with, so that one can check what the app
 * passed. The button back sets the cell to null, which closes the screen.
 */
import { shown } from '../parts/helpDesk';
import { build } from '../parts/host';
import { useCell } from '../useCell';

/** The help desk's own screen over the app, with what it was opened with. */
export function HelpCentre() {
  const centre = useCell(shown);
  // Read before the early return, because hooks must run in the same order on every render.
  const { appName } = useCell(build);
  if (!centre) return null;
  const { countryCode, locale, version, isSignedIn, groupIds } = centre;
  return (
    <section className="outside" aria-label="Help centre">
      <button type="button" className="return" onClick={() => shown.set(null)}>
        ‹ {appName}
      </button>
      <div className="message">
        <h2>Help centre</h2>
        <p>{groupIds.length ? `Articles ${groupIds.join(', ')}` : 'All articles'}</p>
        <p>
          {countryCode}, {locale}, version {version}
        </p>
        <p>{isSignedIn ? 'Signed in' : 'Not signed in'}</p>
      </div>
    </section>
  );
}
