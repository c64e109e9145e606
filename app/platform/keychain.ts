import {
  getInternetCredentials,
  resetInternetCredentials,
  setInternetCredentials,
} from 'react-native-keychain';

export interface KeychainEntry {
  username: string;
  password: string;
}

/** Secrets that the phone keeps for the app, by server name. Every call may fail. */
export interface Keychain {
  set(server: string, username: string, password: string): Promise<unknown>;
  /** False when there is none. */
  get(server: string): Promise<KeychainEntry | false>;
  reset(server: string): Promise<void>;
}

export const keychain: Keychain = {
  set: (server, username, password) => setInternetCredentials(server, username, password),
  get: (server) => getInternetCredentials(server),
  reset: (server) => resetInternetCredentials({ server }),
};
