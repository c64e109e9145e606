import type { Camera } from './camera';
import { isInSight, type Point, type Sight, toScreen } from './projection';

/** A marker this far outside still shows a corner. */
const MARGIN = 24;
/** While the map is dragged, what lies this near to its edge stands ready. */
const REACH = 40;
/** To either side of its point: an element is centred in that room. */
const ROOM = 200;

export type Pins = ReturnType<typeof createPins>;

/** Keeps elements standing on their points of the world. They lie on one sheet, so a drag moves one element and not a thousand. */
export function createPins(camera: Camera) {
  const pins = new Map<HTMLElement, Point>();
  /** The sight for which the sheet was laid out. */
  let base = camera.sight();
  const placedFor = new WeakMap<CSSStyleDeclaration, Sight>();
  /** Where the map stood when the pins near its edge were made ready. None at rest. */
  let readyAt: Point | undefined;

  function place(point: Point, { style }: HTMLElement) {
    const sight = camera.sight();
    const margin = readyAt ? MARGIN + REACH : MARGIN;
    const isShown = !camera.isMeasured() || isInSight(sight, toScreen(sight, point), margin);
    const wasShown = style.display !== 'none';
    if (isShown !== wasShown) style.display = isShown ? '' : 'none';
    if (!isShown || placedFor.get(style) === base) return;
    placedFor.set(style, base);
    // By its edges: with a transform each, the browser would sort all pins into layers in every frame.
    const { x, y } = toScreen(base, point);
    style.left = `${(x - ROOM).toFixed(1)}px`;
    style.right = `${(base.width - x - ROOM).toFixed(1)}px`;
    style.bottom = `${(base.height - y).toFixed(1)}px`;
  }

  function placeAll(centre?: Point) {
    readyAt = centre;
    pins.forEach(place);
  }

  function move(sheet: HTMLElement) {
    const sight = camera.sight();
    const { scale, width, height } = sight;
    if (scale !== base.scale || width !== base.width || height !== base.height) {
      base = sight;
      placeAll();
    } else if (!readyAt || Math.hypot(sight.x - readyAt.x, sight.y - readyAt.y) * scale > REACH) {
      placeAll(sight);
    }
    sheet.style.translate = inPixels({
      x: (base.x - sight.x) * scale,
      y: (base.y - sight.y) * scale,
    });
  }

  return {
    /** Both give back what ends it. */
    add(element: HTMLElement, point: Point) {
      pins.set(element, point);
      placedFor.delete(element.style);
      place(point, element);
      return () => void pins.delete(element);
    },
    layOn(sheet: HTMLElement | null) {
      if (!sheet) return undefined;
      const stops = [camera.onMove(() => move(sheet)), camera.onRest(() => placeAll())];
      return () => {
        for (const stop of stops) stop();
      };
    },
  };
}

const inPixels = ({ x, y }: Point) => `${x.toFixed(1)}px ${y.toFixed(1)}px`;
