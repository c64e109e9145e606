const canWaitForIdle = typeof requestIdleCallback === 'function';

/**
 * Puts off what can wait until the app has nothing to draw: an opening screen comes first. Gives back what calls it off.
 */
export function runAfterInteractions(run: () => void): () => void {
  if (canWaitForIdle) {
    const handle = requestIdleCallback(run, { timeout: 500 });
    return () => cancelIdleCallback(handle);
  }
  // Some browsers don't tell when they are idle.
  const handle = setTimeout(run);
  return () => clearTimeout(handle);
}
