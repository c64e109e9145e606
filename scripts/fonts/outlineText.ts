// Turns a text into a drawing, so that it looks the same without the typeface. The upper left corner is at 0 0.
// Usage: tsx scripts/fonts/outlineText.ts TEXT [SIZE] [CUT], as in 'Touch ID' 20 600SemiBold
// @ts-expect-error It has no types.
import opentype from 'opentype.js';
import { readCut } from './typeface';

const [text, size = '24', cut = '700Bold'] = process.argv.slice(2);
if (!text) throw new Error('Which text?');

const font = opentype.parse(readCut(cut));
const { x1, y1, x2, y2 } = font.getPath(text, 0, 0, Number(size)).getBoundingBox();
const outlines = font.getPath(text, -x1, -y1, Number(size));

// The library writes NaN for a number that is all but whole.
for (const step of outlines.commands) {
  for (const name of ['x1', 'y1', 'x', 'y']) {
    if (name in step) step[name] = Number(step[name].toFixed(1));
  }
}

console.log(`${(x2 - x1).toFixed(1)} wide, ${(y2 - y1).toFixed(1)} high`);
console.log(outlines.toPathData(1));
