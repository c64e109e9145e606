/** Of the thinnest bar, so that a code of any length fits the room. */
export function barWidthOf(code: string, room: number) {
  const length = code.length || 16;
  return room * (16 / length) * (length < 16 ? 0.0057 : 0.0045);
}
