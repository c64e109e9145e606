import { StyleSheet } from 'react-native';
import { type Atom, borderSides, each } from './Atom';
import { atomSizes, sizeAtoms } from './atomSizes';
import { fontNames } from './fontNames';
import { slant } from './fonts';
import { type Colour, palette } from './palette';
import { styleAtoms } from './styleAtoms';
import { table } from './table';
import { getLineHeightForFont, rem } from './typeScale';

export { type Atom, atomSizes, type Colour, getLineHeightForFont, palette, rem, styleAtoms };

const regular: Atom = { fontFamily: fontNames.italianPlateNo2_Regular };
const demibold: Atom = { fontFamily: fontNames.italianPlateNo2_Demibold };
const bold: Atom = { fontFamily: fontNames.italianPlateNo2_Bold };
const italic: Atom = { fontFamily: fontNames.italianPlateNo2_Italic, ...slant };

const vocabulary = {
  flx_i: { flex: 1 },
  flx_row: { flexDirection: 'row' },
  flx_row_reverse: { flexDirection: 'row-reverse' },
  flx_wrap: { flexWrap: 'wrap' },
  flx_grow: { flexGrow: 1 },
  aic: { alignItems: 'center' },
  aifs: { alignItems: 'flex-start' },
  aife: { alignItems: 'flex-end' },
  ais: { alignItems: 'stretch' },
  asc: { alignSelf: 'center' },
  asfs: { alignSelf: 'flex-start' },
  asfe: { alignSelf: 'flex-end' },
  ass: { alignSelf: 'stretch' },
  jcc: { justifyContent: 'center' },
  jcfs: { justifyContent: 'flex-start' },
  jcfe: { justifyContent: 'flex-end' },
  jcsb: { justifyContent: 'space-between' },
  jcsa: { justifyContent: 'space-around' },

  absolute: { position: 'absolute' },
  relative: { position: 'relative' },
  absolute_fill: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
  top_0: { top: 0 },
  top_1: { top: 0.5 * rem },
  top_2: { top: rem },
  right_0: { right: 0 },
  right_1: { right: 0.5 * rem },
  right_2: { right: rem },
  bottom_0: { bottom: 0 },
  bottom_1: { bottom: 0.5 * rem },
  bottom_2: { bottom: rem },
  left_0: { left: 0 },
  left_1: { left: 0.5 * rem },
  left_2: { left: rem },

  // `br` and `br0` are about the right border, `br1` to `br5` about corners.
  ba: each(borderSides, 1),
  bt: { borderTopWidth: 1 },
  br: { borderRightWidth: 1 },
  bb: { borderBottomWidth: 1 },
  bl: { borderLeftWidth: 1 },
  // After a radius: only the corners of this edge stay round.
  br__top: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  br__right: { borderTopLeftRadius: 0, borderBottomLeftRadius: 0 },
  br__bottom: { borderTopLeftRadius: 0, borderTopRightRadius: 0 },
  br__left: { borderTopRightRadius: 0, borderBottomRightRadius: 0 },

  // Each a face of its own: for one that has to look for another weight, phones take the system's typeface.
  b: bold,
  normal: regular,
  fw2: regular,
  fw3: regular,
  fw4: regular,
  fw5: regular,
  fw6: demibold,
  fw7: bold,
  i: italic,
  underline: { textDecorationLine: 'underline' },
  strike: { textDecorationLine: 'line-through' },
  tl: { textAlign: 'left' },
  tc: { textAlign: 'center' },
  tr: { textAlign: 'right' },
  tj: { textAlign: 'justify' },
  ttu: { textTransform: 'uppercase' },
  tracked: { letterSpacing: 0.1 * rem },
  tracked_tight: { letterSpacing: -0.05 * rem },
  // For texts of step `f5`; the others have a line height of their own, `lh_f0` to `lh_f8`.
  lh_solid: { lineHeight: rem },
  lh_copy: { lineHeight: 1.5 * rem },

  rm_contain: { resizeMode: 'contain' },
  rm_cover: { resizeMode: 'cover' },
} satisfies Record<string, Atom>;

const colours = Object.keys(palette) as Colour[];

const sheet = {
  ...sizeAtoms,
  ...vocabulary,
  ...table(
    colours,
    (colour) => colour,
    (colour): Atom => ({ color: palette[colour] }),
  ),
  ...table(
    colours,
    (colour) => `bg_${colour}` as const,
    (colour): Atom => ({ backgroundColor: palette[colour] }),
  ),
  ...table(
    colours,
    (colour) => `b__${colour}` as const,
    (colour): Atom => ({ borderColor: palette[colour] }),
  ),
  ff_italianPlateNo2_Regular: regular,
  ff_italianPlateNo2_Bold: bold,
  ff_italianPlateNo2_Demibold: demibold,
  ff_italianPlateNo2_Italic: italic,
  ...styleAtoms,
};

type AtomName = keyof typeof sheet;

/** Named style records, to be listed in `style`. Later entries win. */
export const atoms: Readonly<Record<AtomName, Atom>> = sheet;

/** Hands the atoms to the platform's style sheet, once, before the first drawing. */
export function themeSetup() {
  StyleSheet.create(sheet);
}
