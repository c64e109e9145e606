import type { Account } from './Account';
import type { Data } from './Data';
import { refuse } from './refuse';
import { seededAccounts } from './seeds';

export const accounts = seededAccounts;

export const findAccount = (data: Data, email: string) =>
  data.get(accounts).find((account) => account.email === email.trim().toLowerCase());

/** For the control panel, which knows a consumer by id, and for tests, which know the e-mail address. */
export const accountNamed = (data: Data, consumer = '') =>
  data.get(accounts).find(({ id }) => id === consumer) ??
  findAccount(data, consumer) ??
  refuse('not_found', 404);

/** A part of the data that holds one value for each account, begun when it is first asked for. */
export function perAccount<Value>(begin: (account: Account) => Value) {
  return () => {
    const values = new Map<string, Value>();
    return (account: Account): Value => {
      const value = values.get(account.id) ?? begin(account);
      values.set(account.id, value);
      return value;
    };
  };
}
