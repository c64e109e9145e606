/** Invented banks, as the phone's bank-linking window offers them. */
export const bankNames = {
  harbourlight: { name: 'Harbourlight Bank', about: 'Accounts of every kind' },
  fernhollow: { name: 'Fernhollow Credit', about: 'One checking account, no logo' },
  quillmere: { name: 'Quillmere Trust', about: 'Savings only' },
};

export type BankId = keyof typeof bankNames;

/** What the window hands over when the consumer has signed in at the bank. */
export const publicTokenOf = (bank: BankId, linkToken: string) => `${bank}:${linkToken}`;
