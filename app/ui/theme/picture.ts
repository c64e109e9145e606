import type { ImageSourcePropType } from 'react-native';

/** The browser’s build knows a picture by its address, the phones’ by a number. */
export const picture = (file: number | string): ImageSourcePropType =>
  typeof file === 'string' ? { uri: file } : file;
