import type { Account, Profile } from '../Account';
import { perAccount } from '../accounts';
import { countries } from '../countries';
import type { Data } from '../Data';
import { seededAccounts } from '../seeds';

export const PROFILE_ATTEMPTS = 2;
export const MOST_REFUSED_DOCUMENTS = 3;

export type IdentityStatus =
  | 'VERIFIED'
  | 'PARTIAL_VERIFIED'
  | 'NOT_VERIFIED'
  | 'FAILED'
  | 'NOT_REQUIRED';

export interface IdentityDocument {
  type: 'PROFILE' | 'DRIVERS_LICENCE' | 'MEDICARE' | 'PASSPORT';
  status: 'VERIFIED' | 'REJECTED';
}

export interface Identity {
  /** The person as the official records have them. Null until the account has a profile. */
  person: Profile | null;
  /** False when the register that a profile is compared with lacks the person. */
  isListed: boolean;
  /** Null where no credit check is offered. */
  credit: { isKnown: boolean; outcome?: IdentityDocument['status'] } | null;
  /** Every profile check, and the documents that passed. */
  documents: IdentityDocument[];
  refusedDocuments: number;
  canCapture: boolean;
  applicantIds: string[];
  capture: 'NOT_STARTED' | 'CHECK_SUBMITTED' | 'PASSED' | 'REFUSED';
}

export const unchecked = ({ countryCode }: Account): Omit<Identity, 'person'> => ({
  isListed: true,
  credit: null,
  documents: [],
  refusedDocuments: 0,
  canCapture: countryCode === 'GB',
  applicantIds: [],
  capture: 'NOT_STARTED',
});

const isCheckRequired = ({ countryCode }: Account) =>
  countries[countryCode].region !== 'NORTH_AMERICA';

/** The least that verifies somebody in the account's country. */
export function enoughProof(account: Account): IdentityDocument[] {
  if (!isCheckRequired(account)) return [];
  const profile: IdentityDocument = { type: 'PROFILE', status: 'VERIFIED' };
  const licence: IdentityDocument = { type: 'DRIVERS_LICENCE', status: 'VERIFIED' };
  return account.countryCode === 'NZ' ? [licence, profile] : [profile];
}

/** Whoever had a profile at the start has proved it; who signs up has not. */
const identities = perAccount((account): Identity => {
  const person = seededAccounts().find(({ id }) => id === account.id)?.profile ?? null;
  return { ...unchecked(account), person, documents: person ? enoughProof(account) : [] };
});

export function identityOf(data: Data, account: Account): Identity {
  const identity = data.get(identities)(account);
  identity.person ??= structuredClone(account.profile);
  return identity;
}

export function identityStatusOf(data: Data, account: Account): IdentityStatus {
  if (!isCheckRequired(account)) return 'NOT_REQUIRED';
  const { documents, refusedDocuments, credit, capture } = identityOf(data, account);
  const passed = new Set(documents.filter(hasPassed).map(({ type }) => type)).size;
  const needed = account.countryCode === 'NZ' ? 2 : 1;
  if (passed >= needed || credit?.outcome === 'VERIFIED' || capture === 'PASSED') return 'VERIFIED';
  if (refusedDocuments >= MOST_REFUSED_DOCUMENTS || capture === 'REFUSED') return 'FAILED';
  return passed ? 'PARTIAL_VERIFIED' : 'NOT_VERIFIED';
}

/** Whether the account may buy: verified, or in a country that does not ask. */
export const isIdentityCleared = (data: Data, account: Account) =>
  ['VERIFIED', 'NOT_REQUIRED'].includes(identityStatusOf(data, account));

export const profileAttemptsLeft = ({ documents }: Identity) =>
  PROFILE_ATTEMPTS - documents.filter(({ type }) => type === 'PROFILE').length;

const hasPassed = ({ status }: IdentityDocument) => status === 'VERIFIED';
