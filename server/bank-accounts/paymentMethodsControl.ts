/*
 * Asks the control service for a consumer's payment methods by e-mail address, encoded because a
 * plus sign in a query would be read as a space.
 */
import type { Wallet } from '../cards/wallets';
import type { Send } from '../controlClient';
import type { LinkedAccount } from './bankLinks';

export const paymentMethodsControl = (send: Send) => ({
  /** What the consumer has beside cards. */
  paymentMethods: (email: string) =>
    send<{ preferred: Wallet['preferredMethod']; bankAccounts: LinkedAccount[] }>(
      `payment-methods?email=${encodeURIComponent(email)}`,
    ),
});
