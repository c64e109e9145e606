import dayjs from 'dayjs';
import { IS_CREDENTIAL_VOID } from '../../base/constants/storageKeys';
import { now } from '../../platform/clock';
import { type KeychainEntry, keychain } from '../../platform/keychain';
import { removeItems, setItem } from '../../platform/storage';
import { EventTracker } from '../../services/analytics/EventTracker';
import { getBundlePrefixForKeychain } from '../../services/device/deviceFacts';
import { recall } from '../../services/deviceMemory';
import { recordError } from '../../services/reporting/errors';

const FRESH_SECONDS = 3600;
/** Clocks are put right now and then. One that is further off was set back. */
const CLOCK_TOLERANCE = 300;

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

  storeDeviceCredential: (credential: string) =>
    inTurn(async () => {
      await Promise.all([
        write('credential-token', credential),
        write('credential-token-timestamp', dayjs(now()).format()),
      ]);
      await unmark();
    }),

  /** Nothing when it was stored an hour ago or longer, unless its age is ignored. Never fails. */
  async getDeviceCredential(ignoreAge = false): Promise<string | null> {
    try {
      if (await isVoid()) return null;
      const [credential, storedAt] = await Promise.all([
        read('credential-token'),
        read('credential-token-timestamp'),
      ]);
      if (ignoreAge || !isTooOld(storedAt)) return credential?.password ?? null;
      trackCredential({ metric: 'failure_credential_expired' });
    } catch (error) {
      const { message } = error as Error;
      trackCredential({ metric: 'failure_credential_not_accessible', error: message });
    }
    return null;
  },
  deleteDeviceCredential: () => inTurn(removeCredential),

  /** For when nobody is signed in: what opens nothing now would open something once the clock is set back. */
  deleteUselessCredential: () =>
    inTurn(async () => {
      const isUseless =
        (await isVoid()) || isTooOld(await read('credential-token-timestamp').catch(() => null));
      if (isUseless) await removeCredential();
    }),

  storeCredentialTouchID: (credential: string) => write('touchid-credential-token', credential),
  getDeviceCredentialTouchID: () => read('touchid-credential-token'),
  deleteCredentialTouchID: () => remove('touchid-credential-token'),

  storePinCode: (email: string, pinCode: string) => write('pin-code', pinCode, email),
  getPinCode: async () => (await read('pin-code'))?.password ?? null,
  storeCredentialPinCode: (credential: string) => write('pin-code-credential-token', credential),
  getDeviceCredentialPinCode: () => read('pin-code-credential-token'),
  deleteCredentialPinCode: () => remove('pin-code-credential-token'),

  /** The copies for fingerprint and PIN stay: with them the consumer comes back. */
  async clearAllTokens() {
    await Promise.all([inTurn(removeCredential), remove('registration-id')]);
  },
};

const serverOf = (entry: EntryName) => getBundlePrefixForKeychain() + entry;

const read = async (entry: EntryName): Promise<KeychainEntry | null> =>
  (await keychain.get(serverOf(entry))) || null;

async function write(entry: EntryName, secret: string, username = serverOf(entry)) {
  await keychain.set(serverOf(entry), username, secret);
}

/** Never fails: what can't be removed stays. False then. */
async function remove(...entries: EntryName[]): Promise<boolean> {
  const removals = entries.map((entry) => keychain.reset(serverOf(entry)));
  return (await Promise.allSettled(removals)).every(({ status }) => status === 'fulfilled');
}

let lastChange: Promise<unknown> = Promise.resolve();

/** A late removal must not hit the credential that was stored after it. */
function inTurn<T>(change: () => Promise<T>): Promise<T> {
  const done = lastChange.then(change);
  lastChange = done.catch(() => {});
  return done;
}

// The keychain may refuse to let go of a credential. The mark then says that it opens nothing.

const isVoid = async () => Boolean(await recall(IS_CREDENTIAL_VOID));

async function unmark() {
  if (await isVoid()) await removeItems(IS_CREDENTIAL_VOID);
}

async function removeCredential() {
  const isGone = await remove('credential-token', 'credential-token-timestamp');
  await (isGone ? unmark() : setItem(IS_CREDENTIAL_VOID, 'true')).catch(recordError);
}

/** Without a time it counts as fresh. */
function isTooOld(storedAt: KeychainEntry | null) {
  if (!storedAt) return false;
  const seconds = (now() - Date.parse(storedAt.password)) / 1000;
  return !(seconds > -CLOCK_TOLERANCE && seconds < FRESH_SECONDS);
}

const trackCredential = (properties: { metric: string; error?: string }) =>
  EventTracker.trackEvent('metric_credential', properties);
