/*
 * Keeps sign-in state in two maps: random access tokens lead to sessions with an end time, and
 * random credentials lead to an account and a device. Opening a session hands out its token,
 * looking that token up yields the session until its time is over, and such a session is what a
 * new credential is made from. The functions share both maps through data.get(sessions).
 */
import { randomBytes } from 'node:crypto';
import { z } from 'zod';
import type { Account } from './Account';
import { accounts } from './accounts';
import type { Data } from './Data';
import { settings } from './settings';

/** What each way of signing in tells about the device. */
export const device = z.object({
  deviceId: z.string(),
  /** Where push messages for this device go. */
  notificationToken: z.string().nullish().default(null),
});

type Device = z.output<typeof device>;

export interface Session extends Device {
  accountId: string;
  endsAt: number;
}

interface Sessions {
  byAccessToken: Map<string, Session>;
  /** Whom a device credential signs in, and on which device. */
  byCredential: Map<string, { accountId: string; deviceId: string }>;
}

export const sessions = (): Sessions => ({ byAccessToken: new Map(), byCredential: new Map() });

/**
 * 32 random bytes become 43 characters that need no escaping in a URL.
 */
const newSecret = () => randomBytes(32).toString('base64url');

export function openSession(data: Data, { id: accountId }: Account, device: Device) {
  const accessToken = newSecret();
  const expiresInSeconds = data.get(settings).tokenLifetime;
  // The setting counts seconds and the clock milliseconds, so 900 adds 900000. The end is fixed
  // here: changing the setting later leaves open sessions as they are.
  const endsAt = Date.now() + expiresInSeconds * 1000;
  data.get(sessions).byAccessToken.set(accessToken, { ...device, accountId, endsAt });
  return { accessToken, expiresInSeconds };
}

export function findSession(data: Data, accessToken: string) {
  const session = data.get(sessions).byAccessToken.get(accessToken);
  // A session whose endsAt equals the current millisecond is already over. Expired entries stay in
  // the map, so whoever reads it has to compare the time.
  return session && session.endsAt > Date.now() ? session : undefined;
}

export function createCredential(data: Data, { accountId, deviceId }: Session) {
  const credential = newSecret();
  data.get(sessions).byCredential.set(credential, { accountId, deviceId });
  return credential;
}

export const accountOf = (data: Data, { accountId }: { accountId: string }) =>
  data.get(accounts).find(({ id }) => id === accountId);

/** What the account is signed in on, and what may sign in without a password. */
export function devicesOf(data: Data, { id }: Account) {
  // Taking the values without their keys keeps the tokens and credentials themselves out of the
  // result.
  const { byAccessToken, byCredential } = data.get(sessions);
  return {
    sessions: [...byAccessToken.values()].filter(
      ({ accountId, endsAt }) => accountId === id && endsAt > Date.now(),
    ),
    credentials: [...byCredential.values()].filter(({ accountId }) => accountId === id),
  };
}

/**
 * Sessions already open are untouched and last until their endsAt. Deleting entries while a Map is
 * being iterated is well defined in JavaScript.
 */
export function revokeCredentials(data: Data, { id }: Account) {
  const { byCredential } = data.get(sessions);
  for (const [credential, { accountId }] of byCredential) {
    if (accountId === id) byCredential.delete(credential);
  }
}
