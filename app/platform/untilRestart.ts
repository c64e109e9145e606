/** The phone outlives this frame: what the app listens to must end with it. */
export function untilRestart(stop: () => void): () => void {
  const end = () => {
    // Or the frame would keep every screen that ever listened.
    globalThis.removeEventListener?.('pagehide', end);
    stop();
  };
  globalThis.addEventListener?.('pagehide', end);
  return end;
}
