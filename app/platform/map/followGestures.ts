import type { Camera } from './camera';
import type { Point } from './projection';

/** How far a finger may tremble during a tap. */
const SLACK = 5;
const WHEEL_RESTS_AFTER = 150;

/** Drag, pinch, wheel and tap. Nothing round the map hears of them. Gives back what ends it. */
export function followGestures(surface: HTMLElement, camera: Camera, onTap: () => void) {
  const fingers = new Map<number, Point>();
  let isDragging = false;
  let wheelRest: ReturnType<typeof setTimeout> | undefined;
  let swallowsClick = false;

  function placeOf({ clientX, clientY }: MouseEvent): Point {
    const { left, top } = surface.getBoundingClientRect();
    return { x: clientX - left, y: clientY - top };
  }

  /** The middle between the first two fingers, and their distance. */
  function grip() {
    const [a = { x: 0, y: 0 }, b = a] = fingers.values();
    return { x: (a.x + b.x) / 2, y: (a.y + b.y) / 2, spread: distance(a, b) };
  }

  function down(event: PointerEvent) {
    event.stopPropagation();
    if (event.button === 0) fingers.set(event.pointerId, placeOf(event));
  }

  function move(event: PointerEvent) {
    const last = fingers.get(event.pointerId);
    if (!last) return;
    const place = placeOf(event);
    isDragging ||= fingers.size > 1 || distance(last, place) > SLACK;
    if (!isDragging) return;
    const before = grip();
    fingers.set(event.pointerId, place);
    const after = grip();
    camera.drag(before, after, before.spread && after.spread ? after.spread / before.spread : 1);
  }

  function up(event: PointerEvent) {
    if (!fingers.delete(event.pointerId) || fingers.size > 0 || !isDragging) return;
    isDragging = false;
    // The browser takes a mouse's drag for a click, on whatever holds both ends of its way.
    swallowsClick = true;
    setTimeout(() => {
      swallowsClick = false;
    });
    camera.rest();
  }

  function wheel(event: WheelEvent) {
    event.preventDefault();
    event.stopPropagation();
    const place = placeOf(event);
    const points = event.deltaY * (event.deltaMode === 0 ? 1 : 30);
    // A pinch on a touchpad comes as a wheel with the control key.
    camera.drag(place, place, 2 ** (-points / (event.ctrlKey ? 80 : 240)));
    clearTimeout(wheelRest);
    wheelRest = setTimeout(camera.rest, WHEEL_RESTS_AFTER);
  }

  const stops = [
    listen(surface, 'pointerdown', down),
    listen(surface, 'wheel', wheel, { passive: false }),
    listen(surface, 'touchstart', (event) => event.stopPropagation(), { passive: true }),
    listen(surface, 'mousedown', (event) => {
      event.stopPropagation();
      event.preventDefault();
    }),
    listen(surface, 'click', ({ target }) => {
      if (!(target as Element).closest('[data-marker]')) onTap();
    }),
    listen(window, 'pointermove', move, { capture: true }),
    listen(window, 'pointerup', up, { capture: true }),
    listen(window, 'pointercancel', up, { capture: true }),
    listen(window, 'click', (event) => swallowsClick && event.stopImmediatePropagation(), {
      capture: true,
    }),
  ];
  return () => {
    clearTimeout(wheelRest);
    for (const stop of stops) stop();
  };
}

const distance = (a: Point, b: Point) => Math.hypot(a.x - b.x, a.y - b.y);

function listen<Type extends keyof HTMLElementEventMap>(
  target: EventTarget,
  type: Type,
  listener: (event: HTMLElementEventMap[Type]) => void,
  options?: AddEventListenerOptions,
) {
  target.addEventListener(type, listener as EventListener, options);
  return () => target.removeEventListener(type, listener as EventListener, options);
}
