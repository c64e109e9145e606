import { readFileSync } from 'node:fs';

export const typeface = 'node_modules/@expo-google-fonts/encode-sans-expanded';

/** The font file of one cut, such as "700Bold". */
export const readCut = (cut: string) =>
  readFileSync(`${typeface}/${cut}/EncodeSansExpanded_${cut}.ttf`);
