import type { Atom } from './Atom';

/** The font files are part of the installed app. */
export const loadFonts = async () => {};

/** The italic face is drawn slanted. */
export const slant: Atom = {};
