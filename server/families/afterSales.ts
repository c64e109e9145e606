import { problemReports } from '../after-sales/problemReports';
import { rescheduling } from '../after-sales/rescheduling';
import { returns } from '../after-sales/returns';
import { strayRefunds } from '../after-sales/strayRefunds';
import type { Family } from '../Family';

/** What may follow a purchase: a later date, a return, goods that never came, a refund without its order. */
export const afterSales: Family = (routes, data) => {
  for (const family of [rescheduling, returns, problemReports, strayRefunds]) family(routes, data);
};
