/*
 * Runs a document capture as a promise: `start` publishes the wanted document in `shown`, and the
 * promise stays pending until a picture resolves it or a cancellation, a refused token or `ended`
 * rejects it, all through `close`.
 */
import type { CaptureConfiguration } from '../../app/platform/documentCapture';
import { cell } from '../cell';
import { ended } from './appState';

type Wanted = CaptureConfiguration['flowSteps']['captureDocument'];

/** The document that the camera over the app waits for. */
export const shown = cell<Wanted | null>(null);

let answer: ((failure?: string) => void) | undefined;

export function start(wanted: Wanted) {
  // Rejects a capture that still waits. Overwriting `answer` without this would leave its promise
  // pending for good.
  cancel();
  shown.set(wanted);
  return new Promise<void>((resolve, reject) => {
    answer = (failure) => (failure ? reject(new Error(failure)) : resolve());
  });
}

export const takePicture = () => close();
export const cancel = () => close('The capture was cancelled.');
export const refuseToken = () => close('The token was refused.');

function close(failure?: string) {
  shown.set(null);
  answer?.(failure);
  answer = undefined;
}

ended.listen(cancel);
