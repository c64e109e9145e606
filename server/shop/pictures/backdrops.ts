/*
 * Draws the scene behind the goods: a wall in the ground colour, then one of the backdrops, chosen
 * by the shop's look. `backdrop` derives the few paints from the palette and hands them over with
 * the width and its middle, so that the same scene suits a narrow tile and a wide one. The
 * backdrops return markup strings, and what they add last lies in front.
 */
import { round } from '../chance';
import { type Colours, deepen, mix } from '../palettes';
import { box, fill, line, oval } from './Drawing';
import { sparkle } from './svg';

/** A tile's name strip covers the lowest quarter, so the goods stand above it. */
export const STAGE = { height: 360, foot: 258 };
/**
 * Where the wall meets a flat floor. It lies 26 above `STAGE.foot`, so goods stand on the floor
 * and not on its far edge.
 */
const HORIZON = 232;

interface Paints {
  pale: string;
  soft: string;
  floor: string;
  warm: string;
}

/**
 * Rounds the count up, so that a pattern runs past the right edge instead of stopping short:
 * stripes 50 apart on a width of 620 give 12.4, hence 13.
 */
const times = (count: number, draw: (place: number) => string) =>
  Array.from({ length: Math.ceil(count) }, (_, place) => draw(place)).join('');

/**
 * Reaches 362, just past the stage's height of 360, so no gap shows below.
 */
const floorOf = (colour: string, width: number) => fill(colour, box(0, HORIZON, width, 130));
const arch = (x: number, r: number, top: number) =>
  `M${x - r} ${HORIZON}V${top + r}a${r} ${r} 0 0 1 ${r * 2} 0V${HORIZON}z`;

/**
 * Drawn upright from its own origin, then turned and moved to the floor. The five pairs of leaves
 * sit 27 apart up the stem.
 */
const frond = (colour: string, x: number, turn: number) =>
  `<g transform="translate(${x} ${HORIZON + 6}) rotate(${turn})">${line(colour, 'M0 0v-150', 3)}${times(5, (n) => fill(colour, `M0 ${-34 - n * 27}q-30-4-30-32 28 2 30 32q30-4 30-32-28 2-30 32z`))}</g>`;

/** Each is drawn for any width, around the middle `x`. */
const backdrops: ((paints: Paints, width: number, x: number) => string)[] = [
  ({ pale, soft, floor }, width, x) =>
    fill(soft, arch(x - 215, 70, 90) + arch(x + 215, 70, 90)) +
    fill(pale, arch(x, 108, 40)) +
    line(pale, arch(x, 120, 28), 2) +
    floorOf(floor, width),

  ({ pale, soft, floor, warm }, width, x) =>
    fill(warm, oval(x + 62, 112, 58)) +
    fill(
      pale,
      box(x - 132, 84, 84, 20, 10) + box(x - 112, 68, 44, 30, 15) + box(x + 170, 60, 80, 20, 10),
    ) +
    fill(soft, `M0 190q${width * 0.22}-70 ${width * 0.5} 0t${width * 0.5}-24V360H0z`) +
    fill(floor, `M0 240q${width * 0.5}-36 ${width} -4V360H0z`),

  ({ pale, floor }, width, x) =>
    times(width / 50, (n) => fill(`${pale}8c`, box(n * 50 + 12, 0, 25, HORIZON))) +
    floorOf(floor, width) +
    fill(pale, oval(x, STAGE.foot, width * 0.45, 20)),

  ({ pale, soft, floor }, width, x) =>
    fill(soft, oval(x, 168, 156)) +
    fill(`${pale}80`, oval(x, 168, 128)) +
    fill(pale, oval(x, 168, 98)) +
    floorOf(floor, width) +
    sparkle('#fff', x + 112, 104, 13) +
    sparkle('#fff', x - 118, 132, 9),

  ({ pale, soft, floor }, width, x) =>
    fill(pale, oval(x, 150, 102)) +
    frond(soft, 22, -6) +
    frond(soft, width - 20, 9) +
    floorOf(floor, width),

  ({ pale, soft, floor }, width) =>
    line(
      `${pale}b3`,
      times(width / 38, (n) => `M${n * 38 + 17} 0V${HORIZON}`) +
        times(6, (n) => `M0 ${n * 38 + 4}H${width}`),
      2.5,
    ) +
    floorOf(floor, width) +
    times((width / 50) * 4, (n) => {
      // Cells are numbered down a column of four before the next begins. Cell 4 is row 0 of column
      // 1, an odd sum, and stays bare; cell 5 is row 1 of column 1 and is filled.
      const row = n % 4;
      const column = Math.floor(n / 4);
      return (row + column) % 2 ? '' : fill(soft, box(column * 50, HORIZON + row * 32, 50, 32));
    }),

  ({ pale, floor, warm }, width, x) =>
    times(
      7,
      (n) =>
        `<g transform="rotate(${n * 28 - 84} ${x} 250)">${fill(`${pale}99`, `M${x} 250l-56-460h112z`)}</g>`,
    ) +
    fill(warm, oval(x - 112, 108, 6) + oval(x + 118, 150, 5)) +
    sparkle('#fff', x + 84, 84, 12) +
    fill(floor, `M0 244q${width / 2}-34 ${width} 0V360H0z`),
];

/**
 * Shared with the wide shop picture, which continues the floor below its raised scene and must
 * match it.
 */
export const floorColour = ({ ground }: Colours) => deepen(ground, 0.8);

export function backdrop(look: number, colours: Colours, width: number) {
  const { ground } = colours;
  const paints = {
    pale: mix(ground, '#ffffff', 0.55),
    soft: deepen(ground, 0.4),
    floor: floorColour(colours),
    warm: mix(ground, '#fffbe8', 0.85),
  };
  return (
    fill(ground, box(0, 0, width, STAGE.height)) + round(backdrops, look)(paints, width, width / 2)
  );
}
