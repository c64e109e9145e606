import { cardBrandImages } from '../payments/cardBrandImages';

/** The brands' images are drawings already. */
export const cardSVGIcons = cardBrandImages;
