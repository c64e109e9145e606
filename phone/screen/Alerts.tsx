/*
 * Shows the last entry of the alert part's list and passes the pressed button back to it. The next
 * older alert appears when the newest leaves the list.
 */
import { press, type ShownAlert, shown } from '../parts/alert';
import { state } from '../parts/appState';
import { useCell } from '../useCell';
import { useDevice } from '../useDevice';

/** The phone's own boxes over the app. Only the newest can be answered. */
export function Alerts() {
  const alerts = useCell(shown);
  const { platform } = useDevice();
  const alert = alerts.at(-1);
  // The cell is read first, so that the hook runs on every render, even without an alert. Alerts
  // stay in the list while the app is in the background.
  if (useCell(state) === 'background' || !alert) return null;
  return (
    <div className={`alerts ${platform}`}>
      <AlertBox key={alerts.length} alert={alert} />
    </div>
  );
}

/**
 * Up to two buttons stand side by side, three or more are stacked. The texts serve as keys, so
 * they must differ within one alert.
 */
const AlertBox = ({ alert: { title, message, buttons } }: { alert: ShownAlert }) => (
  <div role="alertdialog" aria-modal="true" aria-label={title} className="alert">
    <h2>{title}</h2>
    {message && <p>{message}</p>}
    <div className={buttons.length > 2 ? 'buttons stacked' : 'buttons'}>
      {buttons.map((button) => (
        <button
          type="button"
          key={button.text}
          className={button.style}
          onClick={() => press(button)}
        >
          {button.text}
        </button>
      ))}
    </div>
  </div>
);
