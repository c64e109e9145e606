// Cuts the typeface down to the letters of English and French, for the browser. Run it when the typeface changes.
import { readFileSync, writeFileSync } from 'node:fs';
import subsetFont from 'subset-font';

const range = (first, last) =>
  String.fromCodePoint(...Array.from({ length: last - first + 1 }, (_, index) => first + index));
const letters = `${range(0x20, 0x7e)}${range(0xa0, 0xff)}Œœ‘’“”–—•…€−™`;
const folder = 'node_modules/@expo-google-fonts/encode-sans-expanded';
const options = { targetFormat: 'woff2', noHinting: true, keepFeatures: ['kern', 'liga', 'tnum'] };

for (const cut of ['400Regular', '600SemiBold', '700Bold']) {
  const whole = readFileSync(`${folder}/${cut}/EncodeSansExpanded_${cut}.ttf`);
  writeFileSync(`app/ui/theme/latin/${cut}.woff2`, await subsetFont(whole, letters, options));
}
