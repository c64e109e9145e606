import { randomBytes, randomInt, randomUUID } from 'node:crypto';
import type { Account } from '../Account';
import { perAccount } from '../accounts';
import type { Data } from '../Data';
import { OneTimeCode } from '../OneTimeCode';
import { refuse } from '../refuse';

/** The in-store card. Its PIN is kept nowhere. */
export interface PosCard {
  token: string;
  lastFour: string;
  pinSet: boolean;
  walletTokens: { serviceProvider: string; referenceId: string }[];
}

interface Holder {
  card: PosCard | null;
  code: OneTimeCode;
  /** Each opens the issuer's page for one PIN. */
  pinTokens: Set<string>;
}

const isPinSetAtStart: Record<string, boolean> = {
  'au@example.com': true,
  'nz@example.com': true,
  'us@example.com': true,
  'regular@example.com': false,
};

export const newCard = (pinSet = false): PosCard => ({
  token: `card-${randomBytes(8).toString('hex')}`,
  lastFour: String(randomInt(1000, 10_000)),
  pinSet,
  walletTokens: [],
});

const holders = perAccount(({ email }): Holder => {
  const pinSet = isPinSetAtStart[email];
  const card = pinSet === undefined ? null : newCard(pinSet);
  return { card, code: new OneTimeCode(), pinTokens: new Set() };
});

export const holderOf = (data: Data, account: Account) => data.get(holders)(account);

export const posCardOf = (data: Data, account: Account) =>
  holderOf(data, account).card ?? refuse('not_found', 404);

export const SERVICE_PROVIDER = 'TOKEN_PROVIDER_LOCAL';

/** One more copy of the card for a wallet. Whether the wallet took it, only the phone knows. */
export function addWalletToken(card: PosCard) {
  const referenceId = randomUUID();
  card.walletTokens.push({ serviceProvider: SERVICE_PROVIDER, referenceId });
  return referenceId;
}
