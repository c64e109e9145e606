import { isAndroid } from '../../base/platformHelpers';
import { hostFonts } from './hostFonts';

export const fontNames = hostFonts[isAndroid ? 'android' : 'ios'];
