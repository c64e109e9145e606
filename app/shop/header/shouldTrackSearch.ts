/** The same text again is no new search, nor is one with a single character added or taken away at an end. */
export function shouldTrackSearch(current: string, previous: string) {
  if (!previous) return true;
  if (current === previous) return false;
  const holdsOther = current.includes(previous) || previous.includes(current);
  return !holdsOther || Math.abs(current.length - previous.length) !== 1;
}
