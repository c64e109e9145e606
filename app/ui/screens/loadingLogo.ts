/*
 * Builds the mark as animation data in the Lottie format, one layer for each part. `roundedBox`
 * turns a part's position and radii into a closed path, `lightUp` gives its opacity over time, and
 * the layer joins both with the caller's colour. That colour has to be a list of numbers between 0
 * and 1, as `readHexColour` returns it.
 */
import type { AnimationData } from '../../platform/Animation';

/** The product's mark: its four parts light up one after the other, as a purchase is paid. */
export const loadingLogo = (colour: readonly number[]): AnimationData => ({
  v: '5.7.0',
  fr: 30,
  ip: 0,
  op: length,
  w: 247,
  h: 218,
  assets: [],
  layers: parts.map(({ left, top, radii }, place) => ({
    ty: 4,
    ind: place + 1,
    ip: 0,
    op: length,
    st: 0,
    sr: 1,
    bm: 0,
    ks: { ...still, o: { a: 1, k: lightUp(10 * place) } },
    shapes: [
      {
        ty: 'gr',
        it: [
          { ty: 'sh', ks: { a: 0, k: roundedBox(left, top, radii) } },
          { ty: 'fl', r: 1, o: { a: 0, k: 100 }, c: { a: 0, k: colour } },
          { ty: 'tr', ...still, o: { a: 0, k: 100 } },
        ],
      },
    ],
  })),
});

/** In frames. */
const length = 66;

/**
 * A transform that changes nothing: no shift, no turn, full scale in percent. Layers and groups
 * spread it and add an opacity of their own.
 */
const still = {
  a: { a: 0, k: [0, 0] },
  p: { a: 0, k: [0, 0] },
  s: { a: 0, k: [100, 100] },
  r: { a: 0, k: 0 },
};

/** Corners from the upper left one on, clockwise. */
const parts = [
  { left: 0, top: 0, radii: [72, 12, 12, 12] },
  { left: 135, top: 0, radii: [12, 72, 12, 12] },
  { left: 0, top: 120, radii: [12, 12, 12, 72] },
  { left: 135, top: 120, radii: [49, 49, 49, 49] },
] as const;

/**
 * Eases out of one keyframe and into the next. The last keyframe goes without, as nothing follows
 * it.
 */
const ease = { o: { x: [0.4], y: [0] }, i: { x: [0.6], y: [1] } };
/**
 * Opacity in percent: up from 20 to 100 in 12 frames, held until frame 52, and back at 20 in frame
 * 66. The parts start at 0, 10, 20 and 30, so the last is fully lit at 42. Keyframes must stay in
 * order of time, so no part may start later than frame 40.
 */
const lightUp = (start: number) => [
  { t: start, s: [20], ...ease },
  { t: start + 12, s: [100], ...ease },
  { t: length - 14, s: [100], ...ease },
  { t: length, s: [20] },
];

/**
 * The size of each part. At the offsets 135 and 120 the right edge comes to 247 and the lower one
 * to 218, which is the size of the whole drawing; change them together.
 */
const [width, height] = [112, 98];
/** How far the handles of a quarter of a circle reach, in radii. */
const reach = 0.5523;

/**
 * Each corner yields two points, where its arc begins and where it ends, in clockwise order. For a
 * corner at 0, 0 with radius 72 the arc runs from [0, 72] to [72, 0], and its first handle is
 * about [0, -39.8].
 */
function roundedBox(left: number, top: number, radii: readonly [number, number, number, number]) {
  const [right, bottom] = [left + width, top + height];
  // Two radii along one side must not exceed its length: twice 49 uses up the whole height of 98.
  const [upperLeft, upperRight, lowerRight, lowerLeft] = radii;
  const corners = [
    { x: left, y: top, radius: upperLeft, from: [0, 1], to: [1, 0] },
    { x: right, y: top, radius: upperRight, from: [-1, 0], to: [0, 1] },
    { x: right, y: bottom, radius: lowerRight, from: [0, -1], to: [-1, 0] },
    { x: left, y: bottom, radius: lowerLeft, from: [1, 0], to: [0, -1] },
  ] as const;
  // Handles are relative to their point. `from` and `to` lead away from the corner, so the minus
  // turns the handles towards it. Those facing a straight edge are zero, which keeps it straight.
  const ends = corners.flatMap(({ x, y, radius, from, to }) => [
    {
      at: [x + radius * from[0], y + radius * from[1]],
      out: from.map((side) => -side * radius * reach),
      in: [0, 0],
    },
    {
      at: [x + radius * to[0], y + radius * to[1]],
      out: [0, 0],
      in: to.map((side) => -side * radius * reach),
    },
  ]);
  // The three lists run in parallel: one index is one point with its incoming and outgoing handle.
  return {
    c: true,
    v: ends.map((end) => end.at),
    i: ends.map((end) => end.in),
    o: ends.map((end) => end.out),
  };
}
