/*
 * Holds the pieces that the pictures share: the outer SVG element, text, and goods set on a floor.
 * The three sets of drawings are merged into one table, from which `stand` takes a good, scales it
 * from its square of 100 and paints it over a shadow. `heightOf` reads the same table, so a caller
 * can centre a good before placing it.
 */
import type { Good } from '../goods';
import type { Colours } from '../palettes';
import { type Drawing, fill, oval, paint } from './Drawing';
import { thingsForFun } from './thingsForFun';
import { thingsForHome } from './thingsForHome';
import { thingsToWear } from './thingsToWear';

/**
 * The type asks for a drawing of every good, so a missing one fails to compile.
 */
const drawings: Record<Good, Drawing> = { ...thingsToWear, ...thingsForHome, ...thingsForFun };

export const SANS = "'Avenir Next','Segoe UI','Noto Sans',Helvetica,Arial,sans-serif";
export const SERIF = "Georgia,'Noto Serif','Times New Roman',serif";

/**
 * The round caps and joins set here are inherited by the lines inside.
 */
export const svg = (width: number, height: number, ...layers: string[]) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}" stroke-linecap="round" stroke-linejoin="round">${layers.join('')}</svg>`;

/**
 * The ampersand goes first, or the one in "&lt;" would be escaped again. Quotes stay, so this
 * suits text between tags, not attribute values.
 */
export const escapeText = (text: string) => text.replaceAll('&', '&amp;').replaceAll('<', '&lt;');

/**
 * `more` goes into the tag as it is, for further attributes; only the words are escaped.
 */
export const label = (
  words: string,
  x: number,
  y: number,
  size: number,
  colour: string,
  more = '',
) =>
  `<text x="${x}" y="${y}" font-family="${SANS}" font-size="${size}" font-weight="700" fill="${colour}" ${more}>${escapeText(words)}</text>`;

/** For the thing that stands beside another. */
export const swapped = (colours: Colours): Colours => ({
  ...colours,
  main: colours.accent,
  accent: colours.main,
});

/**
 * A drawing's top counts down from the upper edge, so a top of 20 at size 200 leaves a height of
 * 160.
 */
export const heightOf = (good: Good, size: number) => ((100 - drawings[good][0]) * size) / 100;

/** With its middle at `x` and its foot at `y`. */
const place = (good: Good, colours: Colours, x: number, y: number, size: number) =>
  `<g transform="translate(${x - size / 2} ${y - size}) scale(${size / 100})">${paint(drawings[good], colours)}</g>`;

/** Placed, and with a shadow at its foot. */
export const stand = (good: Good, colours: Colours, x: number, y: number, size: number) =>
  fill(`${colours.ink}24`, oval(x, y, size * 0.46, size * 0.035)) +
  place(good, colours, x, y, size);

/**
 * Four curves from tip to tip, all bent towards the centre, which gives the hollow sides.
 */
export const sparkle = (colour: string, x: number, y: number, r: number) =>
  fill(
    colour,
    `M${x} ${y - r}q0 ${r} ${r} ${r}q${-r} 0 ${-r} ${r}q0 ${-r} ${-r} ${-r}q${r} 0 ${r} ${-r}z`,
  );
