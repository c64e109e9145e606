/*
 * Draws the four pictures of a shop, all from its name, goods, colours and look. The look is a
 * number whose remainders settle the arrangement, so a shop gets the same pictures on each call.
 * Covers and the wide picture set goods before a backdrop, while the logo is a coloured square
 * seen through a mask.
 */
import type { Shop } from '../catalogue';
import { round } from '../chance';
import type { ShopPicture } from '../pictureUrls';
import { backdrop, floorColour, STAGE } from './backdrops';
import { box, fill, line, oval } from './Drawing';
import { escapeText, SANS, SERIF, stand, svg, swapped } from './svg';

const { height, foot } = STAGE;

export const drawShop: Record<ShopPicture, (shop: Shop) => string> = {
  cover: (shop) => cover(shop, shop.look),
  // Adding 3 keeps the remainder by 3, so a good that stands alone still does, but flips odd and
  // even, so a pair changes sides.
  strip: (shop) => cover(shop, shop.look + 3),
  featured,
  logo,
};

/** What it is known for, alone or in front of something else that it sells. */
function cover({ goods, colours }: Shop, look: number) {
  const [first] = goods;
  // With an odd look the first good stands left, at 116, and the other right, at 226; an even look
  // mirrors them. The first is painted last and so overlaps its neighbour.
  const side = look % 2 ? 1 : -1;
  const things =
    look % 3 === 0
      ? stand(first, colours, 150, foot, 186)
      : stand(round(goods, 1), swapped(colours), 150 + side * 76, foot - 14, 116) +
        stand(first, colours, 150 - side * 34, foot + 4, 170);
  return svg(300, height, backdrop(look, colours, 300), things);
}

const featuredWidth = 620;
/** The wide tile is low and cuts the picture above and below: its name strip reaches higher. */
const LIFT = 34;

function featured({ goods, colours, look }: Shop) {
  const scene = [
    backdrop(look, colours, featuredWidth),
    stand(round(goods, 1), swapped(colours), 135, foot - 4, 130),
    stand(round(goods, 2), swapped(colours), 485, foot - 4, 130),
    stand(goods[0], colours, 310, foot + 2, 176),
  ];
  // Raising the scene by `LIFT` bares a band at the bottom, which the floor colour laid underneath
  // fills.
  return svg(
    featuredWidth,
    height,
    fill(floorColour(colours), box(0, 0, featuredWidth, height)),
    `<g transform="translate(0 ${-LIFT})">${scene.join('')}</g>`,
  );
}

/**
 * Outlines on the logo's square of 96, usable both filled and as a line.
 */
const emblems = [
  oval(48, 48, 46),
  box(4, 4, 88, 88, 22),
  'M48 2l40 23v46L48 94 8 71V25z',
  'M4 48A44 44 0 0 1 48 4h44v44a44 44 0 0 1-44 44H4z',
  'M10 92V42a38 38 0 0 1 76 0v50z',
];

/** The app tints logos: they have one colour, and all else is cut out. */
function logo({ name, colours, look }: Shop) {
  // Takes capitals that begin a word: "Alderly Bramble" gives "AB" with an even look and "A" with
  // an odd one. A name without such capitals gives no letters.
  const initials = (name.match(/\b[A-Z]/g) ?? []).slice(0, look % 2 ? 1 : 2).join('');
  const emblem = round(emblems, look);
  const isOpen = look % 3 === 0;
  const font = isOpen ? `font-family="${SERIF}" font-style="italic"` : `font-family="${SANS}"`;
  const size = initials.length === 1 ? 50 : 34;
  // In a mask white shows and black hides. An open emblem is a white outline with white letters; a
  // filled one has its letters and the bar cut out in black.
  const shapes = isOpen
    ? `<g transform="translate(2.4 2.4) scale(.95)">${line('#fff', emblem, 6)}</g>`
    : fill('#fff', emblem) + line('#000', 'M37 73h22', 5);
  const letters = `<text x="48" y="${(isOpen ? 49 : 45) + size * 0.35}" ${font} font-size="${size}" font-weight="700" text-anchor="middle" fill="${isOpen ? '#fff' : '#000'}">${escapeText(initials)}</text>`;
  return svg(
    96,
    96,
    `<mask id="logo">${shapes}${letters}</mask>`,
    `<g mask="url(#logo)">${fill(colours.main, box(0, 0, 96, 96))}</g>`,
  );
}
