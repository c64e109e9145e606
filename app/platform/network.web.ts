/*
 * Hands the listener the simulated phone's network state before returning, then after each change
 * until the frame ends.
 */
import type { NetworkState } from './network';
import { phonePart } from './phonePart';
import { untilRestart } from './untilRestart';

const { state } = phonePart('network');

export function onNetworkChange(listener: (state: NetworkState) => void) {
  listener(state.get());
  return untilRestart(state.subscribe(() => listener(state.get())));
}
