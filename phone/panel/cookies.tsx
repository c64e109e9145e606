/*
 * Shows the cookies and the site data the phone holds for the app, and adds to either by hand, so
 * that there is something to clear. The switch makes the clearing fail.
 */
import { CellSwitch } from '../controls/Switch';
import { isStuck, names, siteData } from '../parts/cookies';
import type { Section } from '../Section';
import { useCell } from '../useCell';

function Content() {
  // A new entry is numbered by the length of its list: after two cookies comes visit-3, and after
  // clearing visit-1 again. Each press sets a new array and leaves the old one unchanged.
  const kept = useCell(names);
  const sites = useCell(siteData);
  return (
    <>
      <p>
        {kept.length ? kept.join(', ') : <span className="hint">The app holds no cookies.</span>}
      </p>
      <p>
        {sites.length ? (
          `Stored in web views: ${sites.join(', ')}`
        ) : (
          <span className="hint">No site has stored anything.</span>
        )}
      </p>
      <div className="row">
        <button type="button" onClick={() => names.set([...kept, `visit-${kept.length + 1}`])}>
          Leave one, as a web page does
        </button>
        <button type="button" onClick={() => siteData.set([...sites, `shop-${sites.length + 1}`])}>
          Store something
        </button>
        <CellSwitch label="Can’t be cleared" cell={isStuck} />
      </div>
    </>
  );
}

export const section: Section = { title: 'Cookies', tab: 'phone', place: 94, Content };
