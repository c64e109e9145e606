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

export const networkState = async (): Promise<NetworkState> =>
  (await NetInfo.fetch()) as NetworkState;

export const onNetworkChange = (listener: (state: NetworkState) => void): (() => void) =>
  NetInfo.addEventListener((state) => listener(state as NetworkState));
