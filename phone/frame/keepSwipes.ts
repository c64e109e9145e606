/** How far from the left edge a swipe of the app may begin. */
const edge = 50;

/** On a touch screen the browser would take a stroke from the edge for its own, and halt the app's swipe. */
export function keepSwipes() {
  let start = { x: 0, y: 0 };
  /** The app has taken the screen along: nothing on it follows the finger any more. */
  let isSwipe = false;

  addEventListener('touchstart', ({ touches: [touch] }) => {
    if (touch) start = { x: touch.clientX, y: touch.clientY };
    isSwipe = false;
  });
  addEventListener('dragstart', () => {
    isSwipe = true;
  });

  const move = (event: TouchEvent) => {
    const [touch] = event.touches;
    if (!touch) return;
    const isSideways = Math.abs(touch.clientX - start.x) > Math.abs(touch.clientY - start.y);
    if (isSwipe) event.stopImmediatePropagation();
    if (isSwipe || (start.x < edge && isSideways)) event.preventDefault();
  };
  addEventListener('touchmove', move, { capture: true, passive: false });
}
