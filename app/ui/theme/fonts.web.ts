import regular from '@expo-google-fonts/encode-sans-expanded/400Regular/EncodeSansExpanded_400Regular.ttf';
import demibold from '@expo-google-fonts/encode-sans-expanded/600SemiBold/EncodeSansExpanded_600SemiBold.ttf';
import bold from '@expo-google-fonts/encode-sans-expanded/700Bold/EncodeSansExpanded_700Bold.ttf';
import type { Atom } from './Atom';
import { fontNames } from './fontNames';

const { italianPlateNo2_Regular, italianPlateNo2_Bold, italianPlateNo2_Demibold } = fontNames;

// A face without a bold file of its own would only get thicker letters.
const faces = [
  [italianPlateNo2_Regular, '400', regular],
  [italianPlateNo2_Regular, '700', bold],
  [italianPlateNo2_Demibold, '600', demibold],
  [italianPlateNo2_Bold, '700', bold],
  [fontNames.italianPlateNo2_Italic, '400', regular],
  [fontNames.italianPlateNo2_Italic, '700', bold],
] as const;

/** To be awaited before the first drawing: sheets and keypads measure their texts only once. */
export async function loadFonts() {
  // A face that can't be had must not keep the app from starting.
  await Promise.allSettled(
    faces.map(async ([name, weight, address]) => {
      const face = new FontFace(name, `url(${address})`, { weight });
      document.fonts.add(await face.load());
    }),
  );
}

/** The italic face is the regular one; the browser slants it. */
export const slant: Atom = { fontStyle: 'italic' };
