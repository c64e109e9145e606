/*
 * Tells a signed-in consumer what is left to spend and gives four payment dates.
 */
import type { Family } from '../Family';
import { dayAfter } from '../orders/days';
import { leftToSpend } from '../orders/leftToSpend';
import { money } from '../orders/replies';
import { signedIn } from '../signedIn';

const TWO_WEEKS = 14;

/** What may be spent: the limit without what is still owed. */
export const spendingLimit: Family = (routes, data) => {
  routes.get('/v1/consumers/limit', (c) => {
    const account = signedIn(c);
    // The dates are counted from the moment of the request: 0, 14, 28 and 42 days on.
    return c.json({
      creditLimit: money(account, leftToSpend(data, account)),
      repaymentContract: {
        paymentDates: [0, 1, 2, 3].map((nth) => dayAfter(Date.now(), nth * TWO_WEEKS)),
      },
    });
  });
};
