import type { Account } from '../Account';
import type { Data } from '../Data';
import { owedWithin } from './ledger';
import { orderBooks } from './orderBooks';

const LIMIT_IN_CENTS = 100_000;

/** In cents: the limit without what is still owed. */
export const leftToSpend = (data: Data, account: Account) =>
  Math.max(LIMIT_IN_CENTS - owedWithin(data.get(orderBooks)(account)), 0);
