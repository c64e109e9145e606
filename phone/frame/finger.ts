import { textField } from './textField';

/** How far the mouse may tremble during a press. */
const slack = 8;

type Axis = 'x' | 'y';
const fields = {
  x: { position: 'scrollLeft', shown: 'clientWidth', whole: 'scrollWidth', overflow: 'overflowX' },
  y: { position: 'scrollTop', shown: 'clientHeight', whole: 'scrollHeight', overflow: 'overflowY' },
} as const;

/** On a phone a press takes the focus from no field. Round the phone only buttons are pressed: texts can be selected. */
export const keepFocus = (pressed = '*') =>
  addEventListener('mousedown', (event) => {
    const target = event.target as Element;
    const isField = textField(target) || target.closest('select');
    if (!isField && target.closest(pressed)) event.preventDefault();
  });

/** The mouse is the phone's finger: it drags lists and pagers, which glide on and snap. */
export const dragByMouse = () =>
  addEventListener('pointerdown', (down) => {
    if (down.pointerType !== 'mouse' || down.button !== 0 || textField(down.target)) return;
    /** Undefined until the mouse has moved, null when it drags nothing. */
    let drag: Drag | null | undefined;

    const move = (event: PointerEvent) => {
      const x = event.clientX - down.clientX;
      const y = event.clientY - down.clientY;
      if (drag === undefined && Math.hypot(x, y) > slack) {
        drag = startDrag(down.target as Element, Math.abs(x) > Math.abs(y) ? 'x' : 'y');
      }
      drag?.to({ x, y });
    };
    // A swipe of the app has taken the finger. It ends without a press, too.
    const yieldToApp = () => {
      drag?.letGo();
      drag = { to() {}, letGo() {} };
    };
    const end = (up: PointerEvent) => {
      removeEventListener('pointermove', move);
      removeEventListener('dragstart', yieldToApp);
      removeEventListener('pointerup', end);
      drag?.letGo();
      if (drag || (drag === null && hasLeft(down.target as Element, up))) preventClick();
    };
    addEventListener('pointermove', move);
    addEventListener('dragstart', yieldToApp);
    addEventListener('pointerup', end);
  });

/** Who moves the finger off a button does not press it. */
const hasLeft = (pressed: Element, { clientX, clientY }: PointerEvent) =>
  !(pressed.closest('a, button, [tabindex]') ?? pressed).contains(
    document.elementFromPoint(clientX, clientY),
  );

/** The browser still takes it for one, on whatever holds the mouse or both ends of its way. */
function preventClick() {
  const stop = (event: Event) => event.stopImmediatePropagation();
  addEventListener('click', stop, { capture: true, once: true });
  setTimeout(() => removeEventListener('click', stop, true));
}

/** Content that the wheel or a touch left between two places moves on to the nearer one. */
export const snapAtRest = () =>
  addEventListener(
    'scrollend',
    ({ target }) => {
      if (!(target instanceof HTMLElement) || !target.dataset.snap) return;
      const axis: Axis = target.scrollWidth > target.clientWidth ? 'x' : 'y';
      const place = target[fields[axis].position];
      const wanted = nearest(place, Number(target.dataset.snap));
      if (Math.abs(wanted - place) > 1) glide(target, axis, wanted);
    },
    true,
  );

type Drag = NonNullable<ReturnType<typeof startDrag>>;

function startDrag(target: Element, axis: Axis) {
  const scroller = scrollerAround(target, axis);
  if (!scroller) return null;
  const { position, shown } = fields[axis];
  const start = scroller[position];
  const isPaged = getComputedStyle(scroller).scrollSnapType !== 'none';
  const interval = Number(scroller.dataset.snap) || (isPaged ? scroller[shown] : 0);
  let speed = 0;
  let last = { place: start, at: performance.now() };
  scroller.style.scrollSnapType = 'none'; // or the browser snaps back with each move

  return {
    to(moved: Record<Axis, number>) {
      scroller[position] = start - moved[axis];
      const now = { place: scroller[position], at: performance.now() };
      speed = (now.place - last.place) / Math.max(now.at - last.at, 1);
      last = now;
    },
    letGo() {
      if (performance.now() - last.at > 100) speed = 0;
      const place = scroller[position];
      const wanted = place + speed * 250;
      const page = Math.round(start / interval);
      const next = Math.min(Math.max(Math.round(wanted / interval), page - 1), page + 1);
      glide(scroller, axis, interval ? next * interval : wanted);
    },
  };
}

function glide(scroller: HTMLElement, axis: Axis, to: number) {
  const restore = () => {
    scroller.style.scrollSnapType = '';
  };
  const { position, shown, whole } = fields[axis];
  const place = Math.min(Math.max(to, 0), scroller[whole] - scroller[shown]);
  if (Math.abs(place - scroller[position]) < 1) return restore();
  scroller.addEventListener('scrollend', restore, { once: true });
  // Not `scrollTo`: the toolkit gives its scrolling elements one of its own.
  scroller.scroll({ [axis === 'x' ? 'left' : 'top']: place, behavior: 'smooth' });
}

const nearest = (place: number, interval: number) => Math.round(place / interval) * interval;

function scrollerAround(target: Element, axis: Axis): HTMLElement | null {
  const { shown, whole, overflow } = fields[axis];
  for (let element: Element | null = target; element; element = element.parentElement) {
    if (!(element instanceof HTMLElement) || element[whole] <= element[shown]) continue;
    if (['auto', 'scroll'].includes(getComputedStyle(element)[overflow])) return element;
  }
  return null;
}
