/*
 * Lists what a consumer finds at each invented bank: a mix of accounts, a single checking account,
 * or savings only. The table is keyed by BankId, so a bank added to bankNames doesn't compile
 * until it has an entry here. The digits must differ across banks, because linkedAccount() makes
 * an account's id from them alone.
 */
import type { BankId } from './bankNames';

interface HeldAccount {
  name: string;
  numberMask: string;
  /**
   * Absent on a checking account, so a missing value has to be read as false.
   */
  isSavings?: boolean;
  /** As many other consumers have linked it as may. */
  isTaken?: boolean;
}

interface Bank {
  /**
   * A host name without a scheme.
   */
  url: string;
  /** A PNG as base64. */
  logo: string | null;
  accounts: HeldAccount[];
}

/** Every consumer finds the same accounts there. No two end in the same digits. */
export const banks: Record<BankId, Bank> = {
  harbourlight: {
    url: 'www.harbourlight.example',
    logo: 'iVBORw0KGgoAAAANSUhEUgAAAGAAAABgCAMAAADVRocKAAAADFBMVEUXUHr/0WYri7D///8Js+R4AAAAdklEQVRo3u3SsQ3AMAwDQTPZf2dXrlJElswACv4H4DUcg4iIiIi208q77jH0zDx/lJC8guQVJK8geQW95d6vCm4gsF8T3EBovyK0B4L7eQEAACAupPd7AJc5AIDOwL0bQD/gVAAAnwCZ9wM0A2oBAAAAAAD8A5jbDSZFuVqeyAAAAABJRU5ErkJggg==',
    accounts: [
      { name: 'Everyday Checking', numberMask: '6789' },
      { name: 'Household Checking', numberMask: '2468' },
      { name: 'Family Checking', numberMask: '1357', isTaken: true },
      { name: 'Travel Checking', numberMask: '8642' },
      { name: 'Rainy Day Savings', numberMask: '9753', isSavings: true },
    ],
  },
  fernhollow: {
    url: 'www.fernhollow.example',
    logo: null,
    accounts: [{ name: 'Member Checking', numberMask: '4410' }],
  },
  quillmere: {
    url: 'www.quillmere.example',
    logo: null,
    accounts: [
      { name: 'High Yield Savings', numberMask: '3021', isSavings: true },
      { name: 'Holiday Savings', numberMask: '3022', isSavings: true },
    ],
  },
};
