// Cuts the typeface down to the letters of English and French, for the browser, whenever the typeface has changed.
// Usage: tsx scripts/fonts/subsetFonts.ts
import { writeFileSync } from 'node:fs';
// @ts-expect-error It has no types.
import subsetFont from 'subset-font';
import { readCut } from './typeface';

const range = (first: number, last: number) =>
  String.fromCodePoint(...Array.from({ length: last - first + 1 }, (_, index) => first + index));
const letters = `${range(0x20, 0x7e)}${range(0xa0, 0xff)}Œœ‘’“”–—•…€−™`;
const options = { targetFormat: 'woff2', noHinting: true, keepFeatures: ['kern', 'liga', 'tnum'] };

for (const cut of ['400Regular', '600SemiBold', '700Bold']) {
  const subset = await subsetFont(readCut(cut), letters, options);
  writeFileSync(`app/ui/theme/latin/${cut}.woff2`, subset);
}
