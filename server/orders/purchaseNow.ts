import type { Account } from '../Account';
import type { Data } from '../Data';
import type { Order } from './ledger';
import { orderBooks } from './orderBooks';
import { type Purchase, placeOrder } from './placeOrder';

/** Puts a purchase of this moment into the account's book. Unless told otherwise its first instalment is paid at once. */
export function purchaseNow(
  data: Data,
  account: Account,
  purchase: Omit<Purchase, 'placed'>,
): Order {
  const book = data.get(orderBooks)(account);
  const id = `${account.id}${String(book.length + 1).padStart(3, '0')}`;
  const order = placeOrder(account, { paid: 1, ...purchase, placed: 0 }, id);
  book.unshift(order);
  return order;
}
