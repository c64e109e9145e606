import type { Receipt, Sale } from '../server/instore/shopControl';
import type { StoreName } from '../server/orders/stores';
import { cell } from './cell';
import { tags } from './parts/reports';

// What is rung up in the shop, for the panel's till and the terminal that the wallet is held to.

export const store = cell<StoreName>('Otter & Pine');
export const amount = cell('120.00');

export const sale = (): Sale => ({
  consumer: tags.get().consumerId ?? '',
  store: store.get(),
  cents: Math.round(Number(amount.get()) * 100),
});

export const printed = ({ orderId, refusal }: Receipt) =>
  orderId
    ? `Approved: order ${orderId}.`
    : `Refused: ${refusal?.toLowerCase().replaceAll('_', ' ')}.`;
