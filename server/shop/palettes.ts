import { round } from './chance';

/** A shop's colours, as "#rrggbb". */
export interface Colours {
  /** Pale: for walls and pages. */
  ground: string;
  main: string;
  accent: string;
  /** Dark: for text on the ground, and under white text. */
  ink: string;
}

const rows = [
  ['#ffd9c7', '#e8553d', '#1f6f78', '#4a1f1a'],
  ['#c5e8dc', '#17806d', '#ffb23e', '#10403a'],
  ['#ddd3fa', '#6a4fd0', '#ff8a7a', '#2b2160'],
  ['#ffe9a8', '#2d5fa8', '#f0643c', '#1c2c52'],
  ['#c9e2f7', '#f2683f', '#24508f', '#172f55'],
  ['#fbd0dc', '#c22f5c', '#f7a93b', '#56132c'],
  ['#ffe7b0', '#1f8a70', '#f2683f', '#173f35'],
  ['#c2e4f6', '#0f7c9c', '#ff7d6b', '#0d3a4b'],
  ['#f9dcc4', '#b45a30', '#2f6f62', '#452615'],
  ['#d0d8f8', '#f4a62a', '#3b48b5', '#1f2560'],
  ['#ffcfb3', '#2b4a7c', '#f2545b', '#1b2a47'],
  ['#cdebc9', '#e85d75', '#27735a', '#1b4236'],
  ['#f0d2ee', '#8c3b8f', '#2aa79b', '#411a45'],
  ['#ffe0a3', '#d9482b', '#2f7a6b', '#50200f'],
  ['#c4e6ea', '#2c4f73', '#f5a83a', '#1a2834'],
  ['#fcdcd6', '#2a8c82', '#ee6f57', '#17423f'],
  ['#c7dcff', '#2f62d9', '#ffc03d', '#15295e'],
  ['#d9efc4', '#3f8a4b', '#e9793a', '#26421f'],
  ['#e3daf0', '#e2587f', '#4b3f96', '#33265a'],
] as const;

/** The colour that lies a share of the way to another. */
export function mix(from: string, to: string, share: number) {
  const channel = (at: number) => {
    const [a, b] = [from, to].map((colour) => Number.parseInt(colour.slice(at, at + 2), 16));
    return Math.round((a ?? 0) * (1 - share) + (b ?? 0) * share)
      .toString(16)
      .padStart(2, '0');
  };
  return `#${[1, 3, 5].map(channel).join('')}`;
}

/** A pale colour with more of itself, where mixing in another would turn it grey. */
export const deepen = (colour: string, share: number) =>
  `#${[1, 3, 5]
    .map((at) => Number.parseInt(colour.slice(at, at + 2), 16))
    .map((channel) => Math.round(channel - (262 - channel) * share).toString(16))
    .join('')}`;

/** Neighbouring places differ plainly; `tint`, from 0 to 1, sets apart those of the same place. */
export function coloursAt(place: number, tint = 0): Colours {
  const [ground, main, accent, ink] = round(rows, place);
  return { ground: deepen(ground, tint * 0.15), main: mix(main, ink, tint * 0.1), accent, ink };
}
