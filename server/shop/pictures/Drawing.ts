/*
 * Turns drawings held as data into SVG path markup. A drawing names tones, not colours, and
 * `paint` looks them up in the table that `tonesOf` derives from the palette it is given, so one
 * drawing can wear any palette. The outline helpers return bare path data, which can be joined
 * before `fill` or `line` wraps it in an element. Strokes come out in list order, so later ones
 * lie over earlier ones.
 */
import { type Colours, mix } from '../palettes';

function tonesOf({ main, accent, ink }: Colours) {
  return {
    main,
    dark: mix(main, ink, 0.38),
    light: mix(main, '#ffffff', 0.42),
    accent,
    deep: mix(accent, ink, 0.3),
    ink,
    white: '#fffdf8',
    cream: '#f1e6d6',
    gold: '#f2bb4b',
    rouge: '#dc3557',
    wood: '#b9804f',
    leaf: '#43a06b',
    moss: '#27785a',
    shine: '#ffffff59',
    shade: `${ink}26`,
  };
}

type Tone = keyof ReturnType<typeof tonesOf>;

/** A filled outline or, with a width, a line. */
type Stroke = [tone: Tone, outline: string, width?: number];

/** On a square of 100, standing on its lower edge and reaching up to `top`. */
export type Drawing = [top: number, ...Stroke[]];

/**
 * Two half arcs, since an arc that ends where it starts draws nothing.
 */
export const oval = (x: number, y: number, across: number, down = across) =>
  `M${x - across} ${y}a${across} ${down} 0 1 0 ${across * 2} 0a${across} ${down} 0 1 0 ${-across * 2} 0z`;

/**
 * Keep `r` within half the shorter side, or the straight runs turn negative. At exactly half, as
 * with height 56 and `r` 28, the ends become half circles.
 */
export const box = (x: number, y: number, width: number, height: number, r = 0) => {
  const [across, down] = [width - r * 2, height - r * 2];
  const corner = (dx: number, dy: number) => `a${r} ${r} 0 0 1 ${dx * r} ${dy * r}`;
  return `M${x + r} ${y}h${across}${corner(1, 1)}v${down}${corner(-1, 1)}h${-across}${corner(-1, -1)}v${-down}${corner(1, -1)}z`;
};

export const fill = (colour: string, outline: string) => `<path fill="${colour}" d="${outline}"/>`;

export const line = (colour: string, outline: string, width: number) =>
  `<path fill="none" stroke="${colour}" stroke-width="${width}" d="${outline}"/>`;

export function paint([, ...strokes]: Drawing, colours: Colours) {
  const tones = tonesOf(colours);
  return strokes
    .map(([tone, outline, width]) =>
      width ? line(tones[tone], outline, width) : fill(tones[tone], outline),
    )
    .join('');
}
