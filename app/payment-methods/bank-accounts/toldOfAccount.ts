import type { BankAccount } from './store/records';

/** What events tell of a bank's account: with its fingerprint it can be linked. */
export const toldOfAccount = ({ fingerprint: _, ...told }: BankAccount) => told;
