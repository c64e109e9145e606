/** "#RGB" or "#RRGGBB" as red, green, blue and alpha between 0 and 1. */
export function readHexColour(colour: string): number[] {
  const digits = /^#([\da-f]{3}|[\da-f]{6})$/i.exec(colour)?.[1];
  if (!digits) throw new Error(`Invalid Hex Color: '${colour}'`);
  const size = digits.length / 3;
  const parts = [0, 1, 2].map((place) => digits.slice(place * size, (place + 1) * size));
  return [...parts.map((part) => Number.parseInt(part.padStart(2, part), 16) / 255), 1];
}
