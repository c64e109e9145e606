import { device } from '../../platform/device';

/** Of a sheet: long texts must not push its top, and the way out with it, off the screen. */
export const tallest = () => device.height - device.insets.top;
