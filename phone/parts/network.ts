import { cell } from '../cell';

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

export const connections = {
  offline: { isConnected: false, type: 'none', details: null },
  wifi: {
    isConnected: true,
    type: 'wifi',
    details: {
      isConnectionExpensive: false,
      ssid: 'Kitchen',
      strength: 88,
      ipAddress: '192.0.2.14',
    },
  },
  cellular: {
    isConnected: true,
    type: 'cellular',
    details: { isConnectionExpensive: true, carrier: 'Plainline', cellularGeneration: '4g' },
  },
} satisfies Record<string, NetworkState>;

export const state = cell<NetworkState>(connections.wifi);
