import type { Account } from './Account';
import type { Data } from './Data';
import { seededAccounts } from './seeds';

export const accounts = () => seededAccounts();

export const findAccount = (data: Data, email: string) =>
  data.get(accounts).find((account) => account.email === email.trim().toLowerCase());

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
