/*
 * Lets a control client put an account's identity check into a chosen state, judge a submitted
 * capture and see the result. A case is made of two things: edits to a copy of the recorded
 * person, which becomes the account's profile, and changes to a freshly reset identity. The
 * records themselves stay as they are, so that a profile can be made to disagree with them. Every
 * route answers with the same view, built by the function at the end.
 */
import { z } from 'zod';
import type { Account, Profile } from '../Account';
import { accountNamed, accounts } from '../accounts';
import type { Data } from '../Data';
import type { Family } from '../Family';
import { readBody } from '../readBody';
import { refuse } from '../refuse';
import { type IdentityCase, identityCases } from './cases';
import {
  enoughProof,
  type Identity,
  type IdentityDocument,
  type IdentityStatus,
  identityOf,
  identityStatusOf,
  MOST_REFUSED_DOCUMENTS,
  PROFILE_ATTEMPTS,
  unchecked,
} from './identities';
import { type Papers, papersOf } from './papers';

export interface DocumentHolder {
  person: Profile;
  papers: Papers;
}

/** What the service knows of somebody: never what the app sent about a document. */
export interface ShownIdentity extends DocumentHolder {
  status: IdentityStatus;
  capture: Identity['capture'];
  profile: Profile;
  /** Somebody else of the same country. */
  other: DocumentHolder | null;
}

/**
 * Uses up the profile attempts, since rejected ones count as much as those that passed.
 */
const usedUp = () =>
  Array.from(
    { length: PROFILE_ATTEMPTS },
    (): IdentityDocument => ({ type: 'PROFILE', status: 'REJECTED' }),
  );

/** "Penrose" becomes "Pernose". */
const mistyped = (name: string) => {
  // Swaps the third and fourth letters. Where that changes nothing, as in "Miller" or the too
  // short "Lee", an "e" is added, so the result always differs.
  const swapped = name.replace(/^(..)(.)(.)/, '$1$3$2');
  return swapped === name ? `${name}e` : swapped;
};

/** What differs from somebody unchecked whose profile agrees with the records. */
const changes: Record<IdentityCase, (profile: Profile, account: Account) => Partial<Identity>> = {
  // Each case may edit the profile it is handed, and returns what to change in the identity. Here
  // neither is needed.
  agrees: () => ({}),
  typo: ({ name }) => {
    name.surname = mistyped(name.surname);
    return {};
  },
  // Off the register, a profile is rejected even when it agrees with the records.
  unlisted: () => ({ isListed: false }),
  // A credit entry without an outcome is what makes the credit check available, once.
  creditPasses: () => ({ isListed: false, credit: { isKnown: true } }),
  creditRefuses: () => ({ isListed: false, credit: { isKnown: false } }),
  unknownAddress: ({ address }) => {
    address.line1 = '404 Nowhere Lane';
    return {};
  },
  noAttempts: () => ({ documents: usedUp() }),
  noCapture: () => ({ isListed: false, canCapture: false }),
  // No profile attempts left and the full number of refused documents together give the status
  // FAILED.
  failed: () => ({ documents: usedUp(), refusedDocuments: MOST_REFUSED_DOCUMENTS }),
  verified: (_, account) => ({ documents: enoughProof(account) }),
};

export const controlRoutes: Family = (routes, data) => {
  routes.get('/control/identity', (c) =>
    c.json(shown(data, accountNamed(data, c.req.query('email')))),
  );

  routes.post('/control/identity', async (c) => {
    const names = Object.keys(identityCases) as IdentityCase[];
    const asked = await readBody(c, z.object({ email: z.string(), case: z.enum(names) }));
    const account = accountNamed(data, asked.email);
    const identity = identityOf(data, account);
    // A copy, because the cases edit it in place and the recorded person must keep the right
    // details. An account without a recorded person gets a 404.
    const profile = structuredClone(identity.person) ?? refuse('not_found', 404);
    // The reset covers everything but the person, applicant ids included, and the case's changes
    // are laid over it. This has to come before the profile is stored, as it is here that the case
    // edits the copy.
    Object.assign(identity, unchecked(account), changes[asked.case](profile, account));
    account.profile = { ...account.profile, ...profile };
    return c.json(shown(data, account));
  });

  routes.post('/control/identity/capture', async (c) => {
    const asked = await readBody(c, z.object({ email: z.string(), passes: z.boolean() }));
    const account = accountNamed(data, asked.email);
    const identity = identityOf(data, account);
    // A verdict needs a submitted capture, so a second verdict on the same one gets a 404.
    if (identity.capture !== 'CHECK_SUBMITTED') refuse('not_found', 404);
    identity.capture = asked.passes ? 'PASSED' : 'REFUSED';
    return c.json(shown(data, account));
  });
};

function shown(data: Data, account: Account): ShownIdentity {
  const holder = (of?: Account): DocumentHolder | null => {
    // Asking for the identity also fills in the person from the profile, so null is left only for
    // an account that has no profile.
    const person = of && identityOf(data, of).person;
    return person ? { person, papers: papersOf(of) } : null;
  };
  const own = holder(account);
  if (!own || !account.profile) return refuse('not_found', 404);
  // The first match serves. Its papers are numbers that belong to somebody else, which the
  // document checks answer with a conflict.
  const other = data
    .get(accounts)
    .find((each) => each !== account && each.profile && each.countryCode === account.countryCode);
  return {
    ...own,
    status: identityStatusOf(data, account),
    capture: identityOf(data, account).capture,
    profile: account.profile,
    other: holder(other),
  };
}
