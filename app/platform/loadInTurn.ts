// The browser makes a whole document of each drawing, on the page's own thread. Arriving all at once, those of a few
// rows of tiles stop a list for many pictures.

const AT_ONCE = 3;
/** In pictures. A drawing that takes longer holds up no other. */
const PATIENCE = 30;
/** Milliseconds between two pictures. When they come later the page is busy, and drawings load one by one. */
const LATE = 25;
/** Milliseconds without loading after a drawing left before its turn: its list flies by faster than they can come. */
const OUTRUN = 150;

const waiting = new Map<HTMLImageElement, string>();
/** With the number of pictures since each was asked for. */
const loading = new Map<HTMLImageElement, number>();
const inSight = new WeakSet<Element>();
let isRunning = false;
let lastTurn: number | undefined;
let hasLostOne = false;
let heldUntil = 0;

// Tests without a browser have none.
const lookout =
  typeof IntersectionObserver === 'undefined'
    ? undefined
    : new IntersectionObserver((changes) => {
        for (const { target, isIntersecting } of changes) {
          if (isIntersecting) inSight.add(target);
          else inSight.delete(target);
        }
      });

/** Gives the element its address: at once, or for an SVG in its turn, those in sight first. The result withdraws it. */
export function loadInTurn(image: HTMLImageElement, uri: string) {
  if (/\.svg($|\?)/.test(uri)) {
    waiting.set(image, uri);
    // Without an address the browser would draw a frame in its place.
    if (!image.src) image.style.opacity = '0';
    lookout?.observe(image);
    if (!isRunning) requestAnimationFrame(takeTurn);
    isRunning = true;
  } else {
    image.src = uri;
  }
  return () => {
    hasLostOne ||= waiting.has(image);
    leaveQueue(image);
  };
}

function leaveQueue(image: HTMLImageElement) {
  waiting.delete(image);
  image.style.opacity = '';
  lookout?.unobserve(image);
}

function takeTurn(now: number) {
  if (hasLostOne) heldUntil = now + OUTRUN;
  hasLostOne = false;
  const atOnce = now - (lastTurn ?? now) > LATE ? 1 : AT_ONCE;
  for (const [image, age] of loading) {
    if (image.complete || age >= PATIENCE) loading.delete(image);
    else loading.set(image, age + 1);
  }
  const queue = [...waiting].sort(([a], [b]) => Number(inSight.has(b)) - Number(inSight.has(a)));
  for (const [image, uri] of queue) {
    if (now < heldUntil || loading.size >= atOnce) break;
    leaveQueue(image);
    image.src = uri;
    // One that the browser still holds costs nothing.
    if (!image.complete) loading.set(image, 0);
  }
  isRunning = waiting.size + loading.size > 0;
  lastTurn = isRunning ? now : undefined;
  if (isRunning) requestAnimationFrame(takeTurn);
}
