import type { CountryCode } from '../app/base/settings';
import type { Address } from './address';

export interface Profile {
  name: { givenNames: string; surname: string; otherGivenNames: string };
  /** A day: "1990-03-07". */
  dob: string;
  address: Address;
}

export interface Account {
  id: string;
  /** What the account is good for, in a few words. */
  about: string;
  countryCode: CountryCode;
  email: string;
  password: string;
  /** As dialled at home; null when none was proved. */
  mobile: string | null;
  /** Null while the sign-up is unfinished. */
  profile: Profile | null;
  status: 'HARDSHIP' | 'PAYMENT_ARRANGEMENT' | 'WRITTEN_OFF' | null;
  /** Not seeded: made by a sign-up while the service runs, and new in every family of calls. */
  isSignedUpHere?: boolean;
  /** Has bought before. */
  hasHistory: boolean;
  /** Although they have bought before. */
  hasNoCard?: boolean;
  frequentFlyer?: { memberId: string; surname: string; linkedAt: string };
  wrongPasswords: number;
  /** The error that every login ends with. */
  refusal?: 'account_closed' | 'account_suspended' | 'account_disabled';
  needsCode?: boolean;
  /** False when no SMS reaches the number. */
  takesSms: boolean;
  /** False when codes may go out by SMS alone. */
  takesEmailCodes: boolean;
  /** Asked for beside the code when the password is reset. */
  recoveryCard?: { firstSix: string; ending: string };
}
