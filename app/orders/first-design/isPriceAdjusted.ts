import type { OrderRecord } from '../store/records';

/** True when a promotion or a donation changed what the consumer pays. */
export const isPriceAdjusted = ({ orderSummary }: OrderRecord) =>
  [orderSummary?.totalPromoDiscountAmount, orderSummary?.donation?.amount].some(
    (change) => change !== undefined && change.amount > 0,
  );
