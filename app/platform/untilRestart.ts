/** The phone outlives this frame: what the app listens to must end with it. */
export function untilRestart(stop: () => void): () => void {
  globalThis.addEventListener?.('pagehide', stop);
  return stop;
}
