import {
  ACCESSIBLE,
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
  // In no backup, so that they reach no other phone.
  set: (server, username, password) =>
    setInternetCredentials(server, username, password, {
      accessible: ACCESSIBLE.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
    }),
  get: (server) => getInternetCredentials(server),
  reset: (server) => resetInternetCredentials({ server }),
};
