import rareRegular from '@expo-google-fonts/encode-sans-expanded/400Regular/EncodeSansExpanded_400Regular.ttf';
import rareDemibold from '@expo-google-fonts/encode-sans-expanded/600SemiBold/EncodeSansExpanded_600SemiBold.ttf';
import rareBold from '@expo-google-fonts/encode-sans-expanded/700Bold/EncodeSansExpanded_700Bold.ttf';
import type { Atom } from './Atom';
import { fontNames } from './fontNames';
import regular from './latin/400Regular.woff2';
import demibold from './latin/600SemiBold.woff2';
import bold from './latin/700Bold.woff2';

const { italianPlateNo2_Regular, italianPlateNo2_Bold, italianPlateNo2_Demibold } = fontNames;

const files = {
  400: [regular, rareRegular],
  600: [demibold, rareDemibold],
  700: [bold, rareBold],
} as const;
/** Letters such as the ā of Māori names. The browser fetches them when a text has one. */
const unicodeRange = 'U+0100-0151,U+0154-036F,U+1E00-1EFF';

// A face without a bold file of its own would only get thicker letters.
const faces = [
  [italianPlateNo2_Regular, '400'],
  [italianPlateNo2_Regular, '700'],
  [italianPlateNo2_Demibold, '600'],
  [italianPlateNo2_Bold, '700'],
  [fontNames.italianPlateNo2_Italic, '400'],
  [fontNames.italianPlateNo2_Italic, '700'],
] as const;

/** To be awaited before the first drawing: sheets and keypads measure their texts only once. */
export async function loadFonts() {
  // A face that can't be had must not keep the app from starting.
  await Promise.allSettled(
    faces.map(async ([name, weight]) => {
      const [common, rare] = files[weight];
      document.fonts.add(await new FontFace(name, `url(${common})`, { weight }).load());
      document.fonts.add(new FontFace(name, `url(${rare})`, { weight, unicodeRange }));
    }),
  );
}

/** The italic face is the regular one; the browser slants it. */
export const slant: Atom = { fontStyle: 'italic' };
