import type { AnimationData } from '../../platform/Animation';
import { palette } from '../../ui/theme/theme';

// The card comes forward and is ready to be tapped; under it the four payments of a plan appear.

const FRAMES = 31;

type Point = readonly [x: number, y: number];
type Value = number | readonly number[];

const fixed = (k: Value) => ({ a: 0, k });
const ease = { o: { x: [0.42], y: [0] }, i: { x: [0.58], y: [1] } };
const moving = (from: Value, to: Value, start: number, end: number) => ({
  a: 1,
  k: [
    { t: start, s: [from].flat(), ...ease },
    { t: end, s: [to].flat() },
  ],
});

const still = {
  a: fixed([0, 0]),
  p: fixed([0, 0]),
  s: fixed([100, 100]),
  r: fixed(0),
  o: fixed(100),
};
const colour = (hex: string) =>
  fixed([...[1, 3, 5].map((at) => Number.parseInt(hex.slice(at, at + 2), 16) / 255), 1]);

const fill = (hex: string) => ({ ty: 'fl', r: 1, o: fixed(100), c: colour(hex) });
const line = (hex: string, width: number) => ({
  ty: 'st',
  o: fixed(100),
  c: colour(hex),
  w: fixed(width),
  lc: 2,
  lj: 2,
});
const box = (middle: Point, size: Point, radius: number) => ({
  ty: 'rc',
  d: 1,
  p: fixed(middle),
  s: fixed(size),
  r: fixed(radius),
});
const disc = (middle: Point, size: number) => ({
  ty: 'el',
  d: 1,
  p: fixed(middle),
  s: fixed([size, size]),
});
/** A share of the outline, clockwise from the top, in per cent. */
const part = (start: object, end: object) => ({ ty: 'tm', m: 1, s: start, e: end, o: fixed(0) });
const shape = (...it: object[]) => ({ ty: 'gr', it: [...it, { ty: 'tr', ...still }] });

const timing = { ip: 0, op: FRAMES, st: 0, sr: 1, bm: 0 };
/** What stands first lies in front. */
const layer = (nm: string, motion: object, ...shapes: object[]) => ({
  ty: 4,
  nm,
  ...timing,
  ks: { ...still, ...motion },
  shapes,
});

const { black, white, primary, primaryDark, secondary, gray80, accessory2, accessory3 } = palette;

const payments = ['Today', '04June', '18June', '02July'].map((day, place) => {
  const [start, y] = [4 + 4 * place, 168 + 22 * place];
  return layer(
    day,
    { p: moving([92, y + 8], [92, y], start, start + 10), o: moving(25, 100, start, start + 10) },
    shape(disc([0, 0], 7), part(fixed(0), moving(0, 25 * (place + 1), start, start + 13)), {
      ...line(black, 7),
      lc: 1,
    }),
    shape(disc([0, 0], 14), line(black, 1.2)),
    shape(box([place ? 42 : 36, 0], [place ? 48 : 36, 6], 3), fill(place ? gray80 : black)),
    shape(box([148, 0], [34, 6], 3), fill(black)),
  );
});

const linkedCard = layer(
  'Linked payment method',
  { p: fixed([171, 264]), o: moving(25, 100, 18, 30) },
  shape(disc([-70, 0], 10), fill(accessory2)),
  shape(disc([-77, 0], 10), fill(palette.accessory5)),
  ...[-52, -44, -36, -28].map((x) => shape(disc([x, 0], 4), fill(black))),
  shape(box([-4, 0], [30, 6], 3), fill(black)),
  shape(box([0, 0], [184, 24], 8), fill(accessory3)),
);

const card = layer(
  'Card',
  {
    p: moving([171, 96], [171, 84], 0, 16),
    r: moving(-7, 0, 0, 16),
    s: moving([86, 86], [100, 100], 0, 16),
  },
  shape(
    box([-70, -35], [14, 12], 3),
    box([-53, -35], [14, 12], 3),
    box([-70, -20], [14, 12], 3),
    disc([-53, -20], 13),
    fill(black),
  ),
  ...[-74, -64, -54, -44].map((x) => shape(disc([x, 38], 6), fill(black))),
  shape(box([60, 38], [34, 10], 3), fill(black)),
  shape(box([0, 0], [184, 112], 12), line(black, 2), fill(primary)),
);

const contactless = (ring: string) =>
  layer(
    'Hold near reader',
    { p: fixed([262, 40]), s: moving([0, 0], [100, 100], 12, 24) },
    ...[18, 32, 46].map((size, place) =>
      shape(
        disc([-13, 0], size),
        part(
          moving(25, 15, 18 + 2 * place, 26 + 2 * place),
          moving(25, 35, 18 + 2 * place, 26 + 2 * place),
        ),
        line(black, 3),
      ),
    ),
    shape(disc([0, 0], 52), line(ring, 4), fill(white)),
  );

const frame = { w: 343, h: 300 };

const activation = (ring: string, cornerRadius: number): AnimationData => ({
  v: '5.6.4',
  fr: 30,
  ip: 0,
  op: FRAMES,
  ...frame,
  assets: [{ id: 'payments', layers: [...payments, linkedCard] }],
  layers: [
    contactless(ring),
    card,
    { ty: 0, nm: 'Payments', refId: 'payments', ...timing, ...frame, ks: still },
    layer('Outline', {}, shape(box([171, 150], [220, 284], cornerRadius), line(black, 4))),
    layer('Background', {}, shape(box([171.5, 150], [343, 300], 0), fill(white))),
  ],
});

export const educationCardActivateIos = activation(secondary, 30);
export const educationCardActivateAndroid = activation(primaryDark, 16);
