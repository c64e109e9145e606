/*
 * Holds the flag pictures by country code, for platforms where `hasFlagLetters` is false.
 */
import { picture } from '../theme/picture';
import flagIconAu from './flags/flagIconAu.png';
import flagIconCa from './flags/flagIconCa.png';
import flagIconNz from './flags/flagIconNz.png';
import flagIconUk from './flags/flagIconUk.png';
import flagIconUs from './flags/flagIconUs.png';

/**
 * A country added to `countryCodeMap` needs its picture here too, since `flagOf` reads both by the
 * same code.
 */
export const flagIcons = {
  AU: picture(flagIconAu),
  CA: picture(flagIconCa),
  NZ: picture(flagIconNz),
  US: picture(flagIconUs),
  GB: picture(flagIconUk),
};
