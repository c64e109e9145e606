// Looks at what the app has drawn, in its own document, as a consumer would.

const pressables = ['button', 'link', 'tab', 'switch', 'checkbox', 'radio']
  .map((role) => `[role=${role}]`)
  .concat('input', 'textarea', 'button')
  .join();

/** What can't be read or pressed on the screen in front. Android's bar covers the lowest points. */
export function findFaults(bar: number) {
  const shown = [...document.querySelectorAll('#root *')].filter(isShown);
  return [
    ...shown
      .filter((element) => element.matches(pressables) && !isOnMap(element))
      .filter((element) => whatCovers(element, bar))
      .flatMap((element) => unpressable(element, bar)),
    ...unreadable(shown),
    ...(shown.some((element) => element.matches(titles)) ? [] : [NO_HEADING]),
  ];
}

/** What tells a screen reader where it is. Web pages have headings of their own, and an error says enough. */
const titles = 'h1, [role=heading], [role=alert]:not(:empty), iframe';
export const NO_HEADING = 'has no heading';

/** The last field that the screen in front has, to be typed into. */
export const lastField = () =>
  [...document.querySelectorAll('#root :is(input, textarea):not([readonly], [type=checkbox])')]
    .filter(isShown)
    .filter((field) => field.getBoundingClientRect().width > 0)
    .at(-1);

export const nameOf = (element: Element) =>
  `"${(element.getAttribute('aria-label') || element.textContent || element.tagName).slice(0, 40)}"`;

/** A finger moves it, too. */
const isOnMap = (element: Element) => element.closest('[data-testid=map]') !== null;

const isShown = (element: Element): element is HTMLElement =>
  element instanceof HTMLElement && // the others are pictures
  !element.closest('[aria-hidden=true]') &&
  element.checkVisibility({ opacityProperty: true, visibilityProperty: true });

function unpressable(element: HTMLElement, bar: number) {
  if (getComputedStyle(element).pointerEvents === 'none') return [];
  let inTheWay: string | undefined;
  // Whatever floats over a list leaves one of these free.
  for (const place of [0.5, 0.75, 0.25]) {
    scrollTo(element, place);
    inTheWay = whatCovers(element, bar);
    if (!inTheWay) return [];
  }
  return [`${nameOf(element)} is covered by ${inTheWay}`];
}

function whatCovers(element: HTMLElement, bar: number) {
  const { x, y, width, height } = element.getBoundingClientRect();
  if (!width || !height || height > innerHeight / 2) return undefined;
  const middle = { x: x + width / 2, y: y + height / 2 };
  if (middle.x < 0 || middle.x > innerWidth) return undefined; // waits beside the screen
  if (middle.y > innerHeight - bar) return "the phone's bar";
  const top = document.elementFromPoint(middle.x, middle.y);
  if (!top || element.contains(top) || top.contains(element)) return undefined;
  return nameOf(top);
}

/** By a finger: moves only what scrolls. A place of 0 is the upper end, 1 the lower. */
function scrollTo(element: HTMLElement, place: number) {
  for (let box = element.parentElement; box; box = box.parentElement) {
    const { overflowX, overflowY } = getComputedStyle(box);
    const inner = element.getBoundingClientRect();
    const outer = box.getBoundingClientRect();
    if (scrolls(overflowY))
      box.scrollTop += inner.y + inner.height / 2 - outer.y - outer.height * place;
    if (scrolls(overflowX)) box.scrollLeft += inner.x + inner.width / 2 - outer.x - outer.width / 2;
  }
}
export function scrollBack() {
  for (const box of document.querySelectorAll('#root *')) if (box.scrollTop) box.scrollTop = 0;
}

const scrolls = (overflow: string) => overflow === 'auto' || overflow === 'scroll';

function scrollerOf(element: HTMLElement) {
  let box = element.parentElement;
  while (box && !scrolls(getComputedStyle(box).overflowY)) box = box.parentElement;
  return box;
}

interface Line {
  element: HTMLElement;
  text: string;
  left: number;
  right: number;
  top: number;
  bottom: number;
}

function unreadable(shown: HTMLElement[]) {
  const lines = shown.flatMap(linesOf);
  const cut = lines.flatMap((line) => (isCut(line) ? [`"${line.text}" is cut`] : []));
  const broken = lines.flatMap(({ element, text }, index) =>
    element === lines[index - 1]?.element && /^\S+[.,]\d\d$/.test(text)
      ? [`"${text}" is broken`]
      : [],
  );
  const overlapping = lines.flatMap((line, index) =>
    lines
      .slice(index + 1)
      .filter((other) => overlap(line, other))
      .map((other) => `"${line.text}" and "${other.text}" overlap`),
  );
  return [...new Set([...cut, ...broken, ...overlapping])];
}

/** Of a button without words. A wide one lies over a row or a picture. */
const iconName = (element: HTMLElement) =>
  element.matches('[role=button]') && !element.textContent && element.offsetWidth < 60
    ? element.getAttribute('aria-label')
    : null;

/** The lines of a text, without the air above and below its letters. An icon to press is one, too. */
function linesOf(element: HTMLElement): Line[] {
  const own = [...element.childNodes].filter(({ nodeType }) => nodeType === Node.TEXT_NODE);
  const whole = element instanceof HTMLInputElement ? element.value : iconName(element);
  const text = whole ?? own.map((it) => it.textContent).join('');
  if (!text.trim()) return [];
  const size = Number.parseFloat(getComputedStyle(element).fontSize);
  const range = document.createRange();
  const boxes =
    whole !== null
      ? [element.getBoundingClientRect()]
      : own.flatMap((node) => {
          range.selectNodeContents(node);
          return [...range.getClientRects()];
        });
  return boxes.map(({ left, right, top, bottom }) => {
    const middle = (top + bottom) / 2;
    return {
      element,
      text: text.slice(0, 40),
      left,
      right,
      top: middle - size * 0.35,
      bottom: middle + size * 0.35,
    };
  });
}

function isCut({ element, left, right, top, bottom }: Line) {
  const { textOverflow, webkitLineClamp: lines } = getComputedStyle(element);
  if (textOverflow === 'ellipsis' && element.scrollWidth > element.clientWidth + 1) {
    return !(element instanceof HTMLInputElement) || element.readOnly || element.disabled; // or the cursor brings it
  }
  // What ends after more than three lines is a description, of which a press shows all.
  if (bottom > element.getBoundingClientRect().bottom + 1 && lines !== 'none') {
    return Number(lines) <= 3;
  }
  for (let box: HTMLElement | null = element; box; box = box.parentElement) {
    const { overflowX, overflowY } = getComputedStyle(box);
    if (scrolls(overflowX)) return false; // a finger brings it
    if (scrolls(overflowY)) return left < innerWidth && right > innerWidth + 1; // or only what is below
    if (overflowX !== 'hidden') continue;
    const frame = box.getBoundingClientRect();
    if (top < frame.top - 1 || bottom > frame.bottom + 1) return true;
    if (left < frame.left - 1 || right > frame.right + 1) return true;
  }
  return false;
}

const overlap = (one: Line, other: Line) =>
  one.element !== other.element &&
  scrollerOf(one.element) === scrollerOf(other.element) && // or a finger parts them
  Math.min(one.right, other.right) - Math.max(one.left, other.left) > 2 &&
  Math.min(one.bottom, other.bottom) - Math.max(one.top, other.top) > 2 &&
  isOnTop(one) &&
  isOnTop(other);

function isOnTop({ element, left, right, top, bottom }: Line) {
  const at = document.elementFromPoint((left + right) / 2, (top + bottom) / 2);
  return (
    at !== null &&
    (element.contains(at) ||
      at.contains(element) ||
      getComputedStyle(element).pointerEvents === 'none')
  );
}
