import type { Account } from '../Account';
import type { Data } from '../Data';
import { refuse } from '../refuse';
import { orderBooks } from './orderBooks';

/** Only among the account's own. */
export const findOrder = (data: Data, account: Account, orderId?: string) =>
  data
    .get(orderBooks)(account)
    .find(({ id }) => id === orderId) ?? refuse('not_found', 404);
