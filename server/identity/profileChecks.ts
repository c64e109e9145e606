/*
 * Answers the two checks that need no document: the profile against the register, and the profile
 * against the credit bureaus. Both start from the same comparison of the account's profile with
 * the recorded person, and differ in what they count and when they refuse. The first may be tried
 * a limited number of times, the second once.
 */
import type { Call, Family } from '../Family';
import { refuse } from '../refuse';
import { signedIn } from '../signedIn';
import { isSameAddress, isSamePerson } from './compare';
import { identityOf, profileAttemptsLeft } from './identities';

/** The profile against the official register, and against what the credit bureaus know. */
export const profileChecks: Family = (routes, data) => {
  function compare(c: Call) {
    const account = signedIn(c);
    const identity = identityOf(data, account);
    const { person } = identity;
    const { profile, countryCode } = account;
    if (!person || !profile) return refuse('invalid_object');
    const isAtHome = isSameAddress(profile, person);
    return { identity, countryCode, isAtHome, agrees: isAtHome && isSamePerson(profile, person) };
  }

  routes.post('/v1/consumers/identities/profile', (c) => {
    const { identity, countryCode, isAtHome, agrees } = compare(c);
    // Comes before the attempt is recorded, so a wrong address in New Zealand doesn't cost one.
    if (countryCode === 'NZ' && !isAtHome) refuse('invalid_address');
    if (profileAttemptsLeft(identity) <= 0) refuse('verification_not_performed');
    const status = identity.isListed && agrees ? 'VERIFIED' : 'REJECTED';
    // Recorded whatever the outcome, because attempts are counted from this list.
    identity.documents.push({ type: 'PROFILE', status });
    return c.json({ status });
  });

  routes.post('/v1/consumers/identities/profile-credit-header', (c) => {
    const { identity, agrees } = compare(c);
    const { credit } = identity;
    // The credit check needs an entry, and an outcome of either kind closes it.
    if (!credit || credit.outcome) return refuse('verification_not_performed');
    if (credit.isKnown && agrees) {
      credit.outcome = 'VERIFIED';
      return c.json({ status: 'VERIFIED' });
    }
    credit.outcome = 'REJECTED';
    return c.json({ status: 'REJECTED', rejectedCreditBureaus: ['ILLION', 'EQUIFAX'] });
  });
};
