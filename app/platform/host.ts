import { AppState, BackHandler } from 'react-native';

export type HostState = 'active' | 'inactive' | 'background';

export const hostState = () => AppState.currentState as HostState;

export function onHostStateChange(listener: (state: HostState) => void): () => void {
  const subscription = AppState.addEventListener('change', (state) => listener(state as HostState));
  return () => subscription.remove();
}

/** Leaves the app, as Android's back button does on the first screen. */
export const closeApp = () => BackHandler.exitApp();

/** In the browser there is no host that hands the settings over; on phones the host does. */
export const appSettings = (): never => {
  throw new Error('The host hands the settings to the root component.');
};
