import type { Data } from '../Data';
import { SHIPPING_CENTS, type Site } from './Site';

/** Quantities by shop and ware. A frame on another site may get no cookies, so all visitors share a shop's cart. */
const carts = () => new Map<string, Map<string, number>>();

export type Cart = ReturnType<typeof cartAt>;

export function cartAt(data: Data, { shop, wares }: Site) {
  const quantities = data.get(carts).get(shop.id) ?? new Map<string, number>();
  data.get(carts).set(shop.id, quantities);
  const lines = wares.flatMap((ware) => {
    const quantity = quantities.get(ware.slug);
    return quantity ? { ware, quantity, cents: quantity * ware.cents } : [];
  });
  const cents = lines.reduce((sum, line) => sum + line.cents, 0);
  return {
    lines,
    count: lines.reduce((sum, { quantity }) => sum + quantity, 0),
    /** Without shipping. */
    cents,
    dueCents: cents && cents + SHIPPING_CENTS,
    change: (slug: string, by: number) =>
      quantities.set(slug, Math.max((quantities.get(slug) ?? 0) + by, 0)),
    empty: () => quantities.clear(),
  };
}
