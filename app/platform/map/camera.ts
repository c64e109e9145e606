/*
 * Holds which part of the world the map shows and tells listeners about it. Each change replaces
 * the sight with a new object, its centre clamped to the world's square, and then calls the move
 * listeners. Rest listeners hear when a flight lands or a caller reports the end of a move by
 * hand. A drag or a new flight cancels the running one.
 */
import type { Region } from '../MapView';
import { clamp, type Point, type Sight, type Size, toCoordinate, toWorld } from './projection';

const FARTHEST = 900;
const NEAREST = 2e8;

type Aim = Pick<Sight, 'x' | 'y' | 'scale'>;
export type Camera = ReturnType<typeof createCamera>;

export function createCamera(initialRegion: Region) {
  // Until the first layout the size is a guess.
  const guess = { width: 390, height: 420 };
  let sight: Sight = { ...guess, ...aimAt(initialRegion, guess) };
  let isMeasured = false;
  let flight: { frame: number; to: Aim } | undefined;
  const moves = listeners();
  const rests = listeners();

  function show(change: Partial<Sight>) {
    const { x, y, ...rest } = { ...sight, ...change };
    sight = { ...rest, x: clamp(x, 0, 1), y: clamp(y, 0, 1) };
    moves.tell();
  }

  function stop() {
    if (flight) cancelAnimationFrame(flight.frame);
    flight = undefined;
  }

  function fly(to: Aim, milliseconds: number) {
    stop();
    const from = sight;
    const start = performance.now();
    function step() {
      const share = milliseconds > 0 ? (performance.now() - start) / milliseconds : 1;
      // Set before `show` tells the listeners, so that a `stop` from one of them cancels the frame
      // just requested.
      flight = share < 1 ? { frame: requestAnimationFrame(step), to } : undefined;
      show(flight ? between(from, to, share) : to);
      if (!flight) rests.tell();
    }
    flight = { frame: requestAnimationFrame(step), to };
  }

  return {
    sight: () => sight,
    isMeasured: () => isMeasured,
    onMove: moves.add,
    onRest: rests.add,
    /** A move by hand has ended. */
    rest: rests.tell,
    stop,

    region(): Region {
      // Half the screen's height as a share of the world. Latitude doesn't grow evenly with y, so
      // the span is taken from the upper and lower edge.
      const half = sight.height / 2 / sight.scale;
      const latitudeAt = (y: number) => toCoordinate({ x: 0, y }).latitude;
      return {
        ...toCoordinate(sight),
        latitudeDelta: latitudeAt(sight.y - half) - latitudeAt(sight.y + half),
        longitudeDelta: (sight.width / sight.scale) * 360,
      };
    },

    resize({ width, height }: Size) {
      // A covered screen is laid out as nothing.
      if (width <= 0 || height <= 0) return;
      // The first real size aims at the initial region again, since the scale found for the guess
      // may not fit it. Later sizes keep centre and scale.
      const aim = isMeasured ? {} : aimAt(initialRegion, { width, height });
      isMeasured = true;
      show({ width, height, ...aim });
    },

    /** What lay at `from` on the screen comes to lie at `to`, grown by the factor. */
    drag(from: Point, to: Point, factor = 1) {
      stop();
      const { x, y, width, height } = sight;
      const scale = allowed(sight.scale * factor);
      show({
        scale,
        x: x + (from.x - width / 2) / sight.scale - (to.x - width / 2) / scale,
        y: y + (from.y - height / 2) / sight.scale - (to.y - height / 2) / scale,
      });
    },

    flyToRegion: (region: Region, milliseconds: number) => fly(aimAt(region, sight), milliseconds),

    /** Quick presses add up. */
    zoom(factor: number, milliseconds: number) {
      // Starts from the goal of a running flight: two quick presses with factor 2 head for 4 times
      // the first scale.
      const { x, y, scale } = flight?.to ?? sight;
      fly({ x, y, scale: allowed(scale * factor) }, milliseconds);
    },
  };
}

const allowed = (scale: number) => clamp(scale, FARTHEST, NEAREST);

/** The whole region is in sight, and more of it along one side. */
function aimAt(region: Region, { width, height }: Size): Aim {
  const { latitude, latitudeDelta, longitudeDelta } = region;
  const yAt = (offset: number) => toWorld({ latitude: latitude + offset, longitude: 0 }).y;
  const across = Math.abs(longitudeDelta) / 360;
  const down = Math.abs(yAt(-latitudeDelta / 2) - yAt(latitudeDelta / 2));
  // The smaller scale lets both spans fit: 390 points across 0.001 of the world allow 390,000, 420
  // points down 0.002 only 210,000, so that one is taken.
  return { ...toWorld(region), scale: allowed(Math.min(width / across, height / down)) };
}

/** The centre moves in step with the span, so that the goal stays in sight while the map zooms in. */
function between(from: Aim, to: Aim, share: number): Aim {
  const eased = share * share * (3 - 2 * share);
  const growth = to.scale / from.scale;
  // With a growth of 4 and `eased` at 0.5 this is (1 - 1/2) / (1 - 1/4), so the centre has gone
  // two thirds of its way when the scale has doubled. At a growth of 1 the divisor would be 0,
  // hence the plain share near it.
  const way = Math.abs(growth - 1) < 0.01 ? eased : (1 - growth ** -eased) / (1 - 1 / growth);
  return {
    x: from.x + (to.x - from.x) * way,
    y: from.y + (to.y - from.y) * way,
    scale: from.scale * growth ** eased,
  };
}

function listeners() {
  const all = new Set<() => void>();
  return {
    add(listener: () => void) {
      all.add(listener);
      return () => void all.delete(listener);
    },
    tell() {
      for (const listener of all) listener();
    },
  };
}
