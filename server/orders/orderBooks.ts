import type { Account } from '../Account';
import { perAccount } from '../accounts';
import type { Order } from './ledger';
import { placeOrder } from './placeOrder';
import { purchasesOf } from './purchases';

/** Each account's orders, the newest first. Ids grow with time, and no two accounts share one. */
export const orderBooks = perAccount((account: Account): Order[] =>
  purchasesOf(account)
    .sort((one, other) => other.placed - one.placed)
    .map((purchase, index) =>
      placeOrder(account, purchase, `${account.id}${String(index + 1).padStart(3, '0')}`),
    )
    .reverse(),
);
