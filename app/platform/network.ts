import NetInfo from '@react-native-community/netinfo';
import type { NetworkState } from '../../phone/parts/network';

export type { NetworkState };

export const networkState = async (): Promise<NetworkState> =>
  (await NetInfo.fetch()) as NetworkState;

export const onNetworkChange = (listener: (state: NetworkState) => void): (() => void) =>
  NetInfo.addEventListener((state) => listener(state as NetworkState));
