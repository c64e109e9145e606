/*
 * Offers ready-made connection states and holds the current one, which starts as wifi.
 */
import type { NetworkState } from '../../app/platform/network';
import { cell } from '../cell';

/**
 * `satisfies` checks each entry against `NetworkState` but keeps the exact keys in the type, so a
 * misspelt name does not compile.
 */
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
