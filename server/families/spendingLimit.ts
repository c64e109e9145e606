import { countries } from '../countries';
import type { Family } from '../Family';
import { dayAfter } from '../orders/days';
import { owedWithin } from '../orders/ledger';
import { orderBooks } from '../orders/orderBooks';
import { signedIn } from '../signedIn';

const LIMIT_IN_CENTS = 100_000;
const TWO_WEEKS = 14;

/** What may be spent: the limit without what is still owed. */
export const spendingLimit: Family = (routes, data) => {
  routes.get('/v1/consumers/limit', (c) => {
    const account = signedIn(c);
    const { currency } = countries[account.countryCode];
    const left = Math.max(LIMIT_IN_CENTS - owedWithin(data.get(orderBooks)(account)), 0);
    return c.json({
      creditLimit: { amount: (left / 100).toFixed(2), currency },
      repaymentContract: {
        paymentDates: [0, 1, 2, 3].map((nth) => dayAfter(Date.now(), nth * TWO_WEEKS)),
      },
    });
  });
};
