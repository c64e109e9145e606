/*
 * Serves SVG pictures that are drawn on request from a shop's name, goods and colours. The route
 * takes a kind and a slug, resolves the slug to a shop, picks the function from the `drawings`
 * table and hands its result to `sendPicture`. If either is not found, `sendPicture` gets
 * undefined.
 */
import type { Family } from '../Family';
import { sendPicture } from '../sendPicture';
import { findShop, type Shop } from '../shop/catalogue';
import { round } from '../shop/chance';
import { box, fill, oval } from '../shop/pictures/Drawing';
import { escapeText, SERIF, sparkle, stand, svg, swapped } from '../shop/pictures/svg';
import { merchants, SITE_PICTURES } from './merchants';
import { shopOf } from './Site';

/**
 * `x` is the middle of the text and `y` its baseline. An unescaped `&` or `<` in a name would
 * break the markup.
 */
const words = (text: string, x: number, y: number, size: number, colour: string) =>
  `<text x="${x}" y="${y}" font-family="${SERIF}" font-size="${size}" font-weight="700" text-anchor="middle" fill="${colour}">${escapeText(text)}</text>`;

const drawings: Record<string, (shop: Shop) => string> = {
  merchants: ({ name, goods, colours }) =>
    svg(
      340,
      256,
      fill(colours.ground, box(0, 0, 340, 256)),
      stand(goods[0], colours, 232, 142, 112),
      stand(round(goods, 1), swapped(colours), 112, 142, 82),
      // A wide tile shows only the middle.
      fill(colours.ink, box(0, 146, 340, 46)),
      words(name, 170, 179, 28, '#fff'),
    ),
  'starter-set': ({ goods, colours }) =>
    svg(
      300,
      300,
      fill(colours.ground, box(0, 0, 300, 300)),
      fill('#ffffff66', oval(150, 150, 118)),
      stand(goods[0], swapped(colours), 118, 215, 140),
      stand(round(goods, 1), colours, 205, 225, 100),
    ),
  'gift-card': ({ name, colours }) =>
    svg(
      300,
      300,
      fill(colours.ground, box(0, 0, 300, 300)),
      fill(colours.ink, box(45, 85, 210, 130, 14)),
      sparkle(colours.accent, 150, 130, 24),
      words(name, 150, 188, 20, '#fff'),
    ),
};

/** The merchants' tiles, and the wares that only a shop's own site has. */
export const sitePictures: Family = (routes) => {
  routes.get(`${SITE_PICTURES}/:kind/:of`, (c) => {
    const { kind, of } = c.req.param();
    // A merchant marked with a broken logo is not matched, so its slug goes on to `findShop`.
    const merchant = merchants.find(({ slug, hasBrokenLogo }) => slug === of && !hasBrokenLogo);
    const shop = merchant ? shopOf(`www.${merchant.slug}.example`, 'AU') : findShop(of);
    // `kind` comes from the address: without this check, `constructor` would find a function that
    // the table inherits from Object.
    const draw = Object.hasOwn(drawings, kind) ? drawings[kind] : undefined;
    return sendPicture(c, shop && draw?.(shop));
  });
};
