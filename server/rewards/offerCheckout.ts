import type { Account } from '../Account';
import { paymentMethodOf, preferredCardOf, walletOf } from '../cards/wallets';
import type { Data } from '../Data';
import { leftToSpend } from '../orders/leftToSpend';
import { purchaseNow } from '../orders/purchaseNow';
import type { StoreName } from '../orders/stores';
import type { Cart } from '../sites/carts';
import type { Site } from '../sites/Site';
import { standingOf } from './standing';

export type OfferCheckout = ReturnType<typeof offerCheckout>;

/** How a consumer pays this cart with the offer they have claimed at its shop. None without such an offer. */
export function offerCheckout(data: Data, account: Account, { shop }: Site, cart: Cart) {
  const offer = standingOf(data, account).offers.find(
    (each) => each.status === 'ACTIVATED' && each.shop.id === shop.id,
  );
  if (!offer || !cart.count) return undefined;
  const promotionCents = Math.min(offer.cents, cart.cents);

  /** False when it is more than the consumer may spend. */
  function pay() {
    if (cart.dueCents - promotionCents > leftToSpend(data, account)) return false;
    const card = preferredCardOf(walletOf(data, account));
    purchaseNow(data, account, {
      store: shop.name as StoreName, // the details stand in for a shop that has no seeded orders
      cents: cart.dueCents,
      promotionCents,
      paymentMethod: card && paymentMethodOf(card),
      details: {
        merchantInfo: { name: shop.name, contactUrl: shop.url },
        orderItems: cart.lines.map(({ ware, quantity }) => ({ name: ware.name, quantity })),
      },
    });
    return true;
  }
  return { promotionCents, pay };
}
