import dayjs from 'dayjs';
import { now } from '../../platform/clock';
import { type KeychainEntry, keychain } from '../../platform/keychain';
import { EventTracker } from '../../services/analytics/EventTracker';
import { getBundlePrefixForKeychain } from '../../services/device/deviceFacts';

const FRESH_SECONDS = 3600;

type EntryName =
  | 'registration-id'
  | 'credential-token'
  | 'credential-token-timestamp'
  | 'touchid-credential-token'
  | 'pin-code'
  | 'pin-code-credential-token';

/** What lets a consumer back in without a password. Nothing of it may be logged. */
export const CredentialStore = {
  /** Of a sign-up whose mobile number is not proved yet. */
  storeRegistrationId: (id: string) => write('registration-id', id),
  getRegistrationId: async () => (await read('registration-id'))?.password ?? null,
  clearRegistrationId: () => keychain.reset(serverOf('registration-id')),

  async storeDeviceCredential(credential: string) {
    await Promise.all([
      write('credential-token', credential),
      write('credential-token-timestamp', dayjs(now()).format()),
    ]);
  },

  /** Nothing when it was stored an hour ago or longer, unless its age is ignored. Never fails. */
  async getDeviceCredential(ignoreAge = false): Promise<string | null> {
    try {
      const [credential, storedAt] = await Promise.all([
        read('credential-token'),
        read('credential-token-timestamp'),
      ]);
      if (ignoreAge || !storedAt || secondsSince(storedAt.password) < FRESH_SECONDS) {
        return credential?.password ?? null;
      }
      trackCredential({ metric: 'failure_credential_expired' });
    } catch (error) {
      const { message } = error as Error;
      trackCredential({ metric: 'failure_credential_not_accessible', error: message });
    }
    return null;
  },
  deleteDeviceCredential: () => remove('credential-token', 'credential-token-timestamp'),

  storeCredentialTouchID: (credential: string) => write('touchid-credential-token', credential),
  getDeviceCredentialTouchID: () => read('touchid-credential-token'),
  deleteCredentialTouchID: () => remove('touchid-credential-token'),

  storePinCode: (email: string, pinCode: string) => write('pin-code', pinCode, email),
  getPinCode: async () => (await read('pin-code'))?.password ?? null,
  storeCredentialPinCode: (credential: string) => write('pin-code-credential-token', credential),
  getDeviceCredentialPinCode: () => read('pin-code-credential-token'),
  deleteCredentialPinCode: () => remove('pin-code-credential-token'),

  /** The copies for fingerprint and PIN stay: with them the consumer comes back. */
  clearAllTokens: () => remove('credential-token', 'credential-token-timestamp', 'registration-id'),
};

const serverOf = (entry: EntryName) => getBundlePrefixForKeychain() + entry;

const read = async (entry: EntryName): Promise<KeychainEntry | null> =>
  (await keychain.get(serverOf(entry))) || null;

async function write(entry: EntryName, secret: string, username = serverOf(entry)) {
  await keychain.set(serverOf(entry), username, secret);
}

/** Never fails: what can't be removed stays. */
async function remove(...entries: EntryName[]) {
  await Promise.allSettled(entries.map((entry) => keychain.reset(serverOf(entry))));
}

const secondsSince = (time: string) => (now() - Date.parse(time)) / 1000;

const trackCredential = (properties: { metric: string; error?: string }) =>
  EventTracker.trackEvent('metric_credential', properties);
