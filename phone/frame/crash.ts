import { errorStack } from '../../app/platform/errorStack';
import { errorText } from '../../app/platform/errorText';
import { phonePart } from '../../app/platform/phonePart';

/** An error that nobody catches ends the app, as on a phone. */
export function crash({ error }: ErrorEvent) {
  // The browser's own notices, such as ResizeObserver's, come without one.
  if (!error) return;
  const entry = { message: errorText(error), isFatal: true, details: errorStack(error) };
  phonePart('reports').errors.add(entry);
  phonePart('appState').closeApp();
}
