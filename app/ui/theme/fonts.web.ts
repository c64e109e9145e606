import rareRegular from '@expo-google-fonts/encode-sans-expanded/400Regular/EncodeSansExpanded_400Regular.ttf';
import rareDemibold from '@expo-google-fonts/encode-sans-expanded/600SemiBold/EncodeSansExpanded_600SemiBold.ttf';
import rareBold from '@expo-google-fonts/encode-sans-expanded/700Bold/EncodeSansExpanded_700Bold.ttf';
import type { Atom } from './Atom';
import { fontNames } from './fontNames';
import regular from './latin/400Regular.woff2';
import demibold from './latin/600SemiBold.woff2';
import bold from './latin/700Bold.woff2';

/** Letters such as the ā of Māori names. The browser fetches them when a text has one. */
const unicodeRange = 'U+0100-0151,U+0154-036F,U+1E00-1EFF';

const faces = [
  [fontNames.italianPlateNo2_Regular, regular, rareRegular],
  [fontNames.italianPlateNo2_Demibold, demibold, rareDemibold],
  [fontNames.italianPlateNo2_Bold, bold, rareBold],
  [fontNames.italianPlateNo2_Italic, regular, rareRegular],
] as const;

/** To be awaited before the first drawing: sheets and keypads measure their texts only once. */
export async function loadFonts() {
  // A face that can't be had must not keep the app from starting.
  await Promise.allSettled(
    faces.map(async ([name, common, rare]) => {
      document.fonts.add(await new FontFace(name, `url(${common})`).load());
      document.fonts.add(new FontFace(name, `url(${rare})`, { unicodeRange }));
    }),
  );
}

/** The italic face is the regular one; the browser slants it. */
export const slant: Atom = { fontStyle: 'italic' };
