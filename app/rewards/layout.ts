import { device } from '../platform/device';
import { atomSizes } from '../ui/theme/theme';

export const OFFER_CARD_CARROUSEL_WIDTH = device.width / 2.23;
/** Two cards and their gap fill a row of the grid. */
export const OFFER_CARD_WIDTH = () => (device.width - 2 * atomSizes.pv3 - atomSizes.mr2) / 2;
export const LOYALTY_BOTTOMSHEET_MAX_HEIGHT = 0.8 * device.height;

/** When an entry of a list counts as seen. */
export const VIEWABILITY_CONFIG = {
  waitForInteraction: false,
  viewAreaCoveragePercentThreshold: 50,
  minimumViewTime: 1,
};
