import type { NetworkState } from './network';
import { phonePart } from './phonePart';
import { untilRestart } from './untilRestart';

const { state } = phonePart('network');

export const networkState = async (): Promise<NetworkState> => state.get();

/** Tells the state at once, then each change, as phones do. */
export function onNetworkChange(listener: (state: NetworkState) => void) {
  listener(state.get());
  return untilRestart(state.subscribe(() => listener(state.get())));
}
