import { countries } from '../countries';
import type { Family } from '../Family';
import { signedIn } from '../signedIn';

const LIMIT_IN_CENTS = 100_000;
const TWO_WEEKS = 14;

export const spendingLimit: Family = (routes) => {
  routes.get('/v1/consumers/limit', (c) => {
    const { currency } = countries[signedIn(c).countryCode];
    return c.json({
      creditLimit: { amount: (LIMIT_IN_CENTS / 100).toFixed(2), currency },
      repaymentContract: { paymentDates: [0, 1, 2, 3].map((nth) => dayIn(nth * TWO_WEEKS)) },
    });
  });
};

/** The local day in so many days: "2024-03-07". */
function dayIn(days: number) {
  const day = new Date();
  day.setDate(day.getDate() + days);
  const twoDigits = (part: number) => String(part).padStart(2, '0');
  return [day.getFullYear(), day.getMonth() + 1, day.getDate()].map(twoDigits).join('-');
}
