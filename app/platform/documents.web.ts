/*
 * Tells a simulated collection once after the call and again with changes, or an error while the
 * store fails.
 */
import type { CollectionAnswer } from './documents';
import { phonePart } from './phonePart';
import { untilRestart } from './untilRestart';

const { collections, isFailing } = phonePart('documents');
const error = { name: 'DocumentStoreError', message: 'The document store is not available.' };

export function watchCollection(collection: string, listener: (answer: CollectionAnswer) => void) {
  const tell = () =>
    listener(isFailing.get() ? { error } : { documents: collections.get()[collection] ?? [] });
  // The timer lets the caller receive the stopping function before the first answer.
  const first = setTimeout(tell);
  // While the store fails, changes to collections stay untold.
  const stops = [collections.subscribe(() => isFailing.get() || tell()), isFailing.subscribe(tell)];
  return untilRestart(() => {
    clearTimeout(first);
    for (const stop of stops) stop();
  });
}
