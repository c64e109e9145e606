/*
 * Draws a product's square picture: its good on a pale disc, with a floor behind its foot. The
 * first product wears its shop's own colours, and later ones take palettes five places apart.
 */
import type { Product } from '../catalogue';
import { coloursAt, deepen, mix } from '../palettes';
import { box, fill, oval } from './Drawing';
import { heightOf, stand, svg } from './svg';

const SIDE = 300;
const SIZE = 184;

/** In the middle of a square, since tiles cut it to all kinds of shapes. */
export function drawProduct(product: Product) {
  const { shop, good } = product;
  // Found by identity, so the product must be the very object in its shop's list.
  const place = shop.products.indexOf(product);
  const colours = place === 0 ? shop.colours : coloursAt(shop.look + place * 5);
  // Centres the visible part of the drawing: one with its top at 20 is 147.2 high, so its foot
  // comes to 224.
  const foot = Math.round(SIDE / 2 + heightOf(good, SIZE) / 2);
  return svg(
    SIDE,
    SIDE,
    fill(mix(colours.ground, '#ffffff', 0.12), box(0, 0, SIDE, SIDE)),
    fill('#ffffff4d', oval(SIDE / 2, SIDE / 2, 112)),
    fill(deepen(colours.ground, 0.3), box(0, foot - 18, SIDE, SIDE)),
    stand(good, colours, SIDE / 2, foot, SIZE),
  );
}
