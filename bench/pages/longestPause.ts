/** As fast as a thumb that throws a list again and again. */
const pixelsPerPicture = 200;
/** On a busy machine it takes half a minute. */
const timeLimit = 120_000;

/** Scrolls the list on the screen to its last row, or only until that row is drawn. Tells the longest time between two pictures, in milliseconds. */
export async function longestPause(lastRow: string, isLastOfAll = true): Promise<number> {
  const list = scrollingElement();
  list.scrollTop = 0;
  await new Promise((resolve) => setTimeout(resolve, 500));
  let longest = 0;
  let last = await nextPicture();
  const end = last + timeLimit;
  // The list draws its rows as they are needed: at its end it may yet grow.
  while ((isLastOfAll && !isAtEnd(list)) || !list.textContent.includes(lastRow)) {
    if (last > end) throw new Error(`The list never came to "${lastRow}".`);
    list.scrollTop += pixelsPerPicture;
    const picture = await nextPicture();
    longest = Math.max(longest, picture - last);
    last = picture;
  }
  return longest;
}

/** Gives back the function that tells the longest time between two pictures since now. */
export function watchPauses() {
  let longest = 0;
  let last = performance.now();
  let request = requestAnimationFrame(function onPicture(picture) {
    longest = Math.max(longest, picture - last);
    last = picture;
    request = requestAnimationFrame(onPicture);
  });
  return () => {
    cancelAnimationFrame(request);
    return longest;
  };
}

const isAtEnd = ({ scrollTop, clientHeight, scrollHeight }: Element) =>
  scrollTop + clientHeight >= scrollHeight - 1;

const nextPicture = () => new Promise<number>(requestAnimationFrame);

function scrollingElement() {
  const scrolling = [...document.querySelectorAll<HTMLElement>('div')].filter(
    (element) =>
      element.scrollHeight > element.clientHeight &&
      ['auto', 'scroll'].includes(getComputedStyle(element).overflowY),
  );
  const [longest] = scrolling.sort((one, other) => other.scrollHeight - one.scrollHeight);
  if (!longest) throw new Error('Nothing here can be scrolled.');
  return longest;
}
