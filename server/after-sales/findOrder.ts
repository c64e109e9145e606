import type { Account } from '../Account';
import type { Data } from '../Data';
import { orderBooks } from '../orders/orderBooks';
import { refuse } from '../refuse';

/** Only among the account's own. */
export const findOrder = (data: Data, account: Account, orderId?: string) =>
  data
    .get(orderBooks)(account)
    .find(({ id }) => id === orderId) ?? refuse('not_found', 404);
