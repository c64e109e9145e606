/*
 * Keeps, for each account, its linked bank accounts, its link tokens and the banks it has signed
 * in at. These begin when first asked for, and bankLinksOf() hands out the stored object itself,
 * so changes made to it last.
 */
import type { Account } from '../Account';
import { perAccount } from '../accounts';
import { walletOf } from '../cards/wallets';
import type { Data } from '../Data';
import { type BankId, bankNames } from './bankNames';

export interface LinkedAccount {
  id: string;
  issuingBank: string;
  numberMask: string;
}

interface BankLinks {
  linked: LinkedAccount[];
  linkTokens: Set<string>;
  /** Where the consumer has signed in. */
  opened: Set<BankId>;
}

/**
 * The id comes from the digits alone, without the bank: 6789 becomes bank-account-6789.
 */
export const linkedAccount = (bank: BankId, numberMask: string): LinkedAccount => ({
  id: `bank-account-${numberMask}`,
  issuingBank: bankNames[bank].name,
  numberMask,
});

/**
 * A US account that has bought before starts with one link; others start with none.
 */
const bankLinks = perAccount(
  ({ countryCode, hasHistory }): BankLinks => ({
    linked: countryCode === 'US' && hasHistory ? [linkedAccount('harbourlight', '6789')] : [],
    linkTokens: new Set(),
    opened: new Set(),
  }),
);

export const bankLinksOf = (data: Data, account: Account) => data.get(bankLinks)(account);

/** To link a checking account, and to pay orders with one. */
export const isEligible = (data: Data, account: Account) =>
  account.countryCode === 'US' && !account.status && walletOf(data, account).cards.length > 0;
