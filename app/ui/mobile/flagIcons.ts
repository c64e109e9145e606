import type { ImageSourcePropType } from 'react-native';
import flagIconAu from './flags/flagIconAu.png';
import flagIconCa from './flags/flagIconCa.png';
import flagIconNz from './flags/flagIconNz.png';
import flagIconUk from './flags/flagIconUk.png';
import flagIconUs from './flags/flagIconUs.png';

/** The browser’s build knows a picture by its address, the phones’ by a number. */
const picture = (file: number | string): ImageSourcePropType =>
  typeof file === 'string' ? { uri: file } : file;

export const flagIcons = {
  AU: picture(flagIconAu),
  CA: picture(flagIconCa),
  NZ: picture(flagIconNz),
  US: picture(flagIconUs),
  GB: picture(flagIconUk),
};
