import type { Money, OrderRecord } from '../../store/records';

/** What an order cost of which nothing is owed any more: nothing where nothing was paid, or all was refunded. */
export const completedPrice = ({ orderAmount, orderSummary }: OrderRecord): Money | undefined =>
  orderSummary?.paid?.amount === 0 ? orderSummary.paid : orderAmount;
