import { isIOS } from '../../base/platformHelpers';
import { device } from '../../platform/device';

/** The gap between the status bar and what floats under it. */
export const STATUS_BAR_EXTRA_OFFSET = isIOS && device.hasNotch ? 4 : 8;

/** From the top of the screen to where something floats under the status bar. */
export const getStatusBarOffset = () => device.insets.top + STATUS_BAR_EXTRA_OFFSET;
