import NetInfo from '@react-native-community/netinfo';

export interface NetworkState {
  isConnected: boolean;
  type: 'none' | 'wifi' | 'cellular';
  details: {
    isConnectionExpensive: boolean;
    ssid?: string;
    strength?: number;
    ipAddress?: string;
    carrier?: string;
    cellularGeneration?: string;
  } | null;
}

// By itself the library asks an outside address, again and again, whether there is an internet.
NetInfo.configure({ reachabilityShouldRun: () => false });

/** Tells the state at once, then each change. */
export const onNetworkChange = (listener: (state: NetworkState) => void): (() => void) =>
  NetInfo.addEventListener((state) => listener(state as NetworkState));
