const pressables = 'button, a, input, textarea, [tabindex="0"]';

const centre = ({ left, top, width, height }: DOMRect) =>
  [left + width / 2, top + height / 2] as const;

/** Not on a screen beneath, nor under anything else. */
function isInFront(element: Element) {
  if (element.closest('[aria-hidden="true"]')) return false;
  const hit = document.elementFromPoint(...centre(element.getBoundingClientRect()));
  return hit !== null && (element.contains(hit) || hit.contains(element));
}

const nameOf = (element: Element) =>
  (element.getAttribute('aria-label') || element.textContent || element.tagName).slice(0, 40);

/** As a finger does it: what doesn't scroll stays where it is. */
function bringToMiddle(element: Element) {
  for (let frame = element.parentElement; frame; frame = frame.parentElement) {
    if (!scrolls(frame)) continue;
    const [, middle] = centre(element.getBoundingClientRect());
    frame.scrollTop += middle - centre(frame.getBoundingClientRect())[1];
  }
}

/** What lies under the system's own bar at the lower edge, however far its list is scrolled. */
function findCovered(barHeight: number) {
  const bar = window.innerHeight - barHeight;
  return [...document.querySelectorAll(pressables)].flatMap((element) => {
    bringToMiddle(element);
    const [, middle] = centre(element.getBoundingClientRect());
    const isCovered = middle >= bar && middle < window.innerHeight && isInFront(element);
    return isCovered ? `under the bar: ${nameOf(element)}` : [];
  });
}

const scrolls = (element: Element) => {
  const { overflowX, overflowY } = getComputedStyle(element);
  return /auto|scroll/.test(overflowX + overflowY);
};

/** Where the letters are, without what ends in an ellipsis. */
function boxOf(text: Element) {
  const range = document.createRange();
  range.selectNodeContents(text);
  const letters = range.getBoundingClientRect();
  const own = text.getBoundingClientRect();
  if (getComputedStyle(text).overflow === 'visible') return letters;
  return new DOMRect(
    Math.max(letters.x, own.x),
    Math.max(letters.y, own.y),
    Math.min(letters.width, own.width),
    Math.min(letters.height, own.height),
  );
}

/** Letters have some room around them. */
const ROOM = 5;

function isCut(text: Element, box: DOMRect) {
  for (let frame = text.parentElement; frame; frame = frame.parentElement) {
    if (scrolls(frame)) return false;
    const { overflow } = getComputedStyle(frame);
    const { top, right, bottom } = frame.getBoundingClientRect();
    if (overflow === 'visible') continue;
    if (box.top < top - ROOM || box.right > right + ROOM || box.bottom > bottom + ROOM) return true;
  }
  return false;
}

const doOverlap = (one: DOMRect, other: DOMRect) =>
  Math.min(one.right, other.right) - Math.max(one.left, other.left) > ROOM &&
  Math.min(one.bottom, other.bottom) - Math.max(one.top, other.top) > ROOM;

function findCutTexts() {
  const texts = [...document.querySelectorAll('[dir="auto"]')]
    .filter((text) => text.textContent?.trim() && !text.parentElement?.closest('[dir="auto"]'))
    .filter(isInFront)
    .map((text) => ({ text, box: boxOf(text) }));
  return texts.flatMap(({ text, box }, place) => [
    ...(isCut(text, box) ? [`cut: ${nameOf(text)}`] : []),
    ...texts
      .slice(place + 1)
      .filter((other) => doOverlap(box, other.box))
      .map((other) => `run together: ${nameOf(text)} | ${nameOf(other.text)}`),
  ]);
}

/** What the consumer can't press or read on the screen in front. */
export function findFaults(barHeight: number) {
  const texts = findCutTexts();
  return [...new Set([...texts, ...findCovered(barHeight)])];
}
