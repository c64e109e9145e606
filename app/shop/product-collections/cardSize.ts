import { device } from '../../platform/device';
import { atomSizes } from '../../ui/theme/theme';

export const CARD_WIDTH = device.width - 2 * atomSizes.pl3;
/** With fewer the strip would not fill its card. */
export const FEWEST_PRODUCTS = 5;
