/*
 * Offers the app's icon, to open it again, while the app is in the background.
 */
import { openApp, state } from '../parts/appState';
import { build } from '../parts/host';
import { shown as outside } from '../parts/links';
import { useCell } from '../useCell';

export function HomeScreen() {
  const { appName } = useCell(build);
  const isOutside = useCell(outside) !== null;
  // Being in the background isn't enough: opening the wallet sets the outside address to `wallet:`
  // and leaves the app, and then that screen shows instead.
  if (useCell(state) !== 'background' || isOutside) return null;
  return (
    <section className="home-screen" aria-label="Home screen">
      <button type="button" onClick={openApp}>
        <span className="app-icon">{appName[0]}</span>
        {appName}
      </button>
    </section>
  );
}
