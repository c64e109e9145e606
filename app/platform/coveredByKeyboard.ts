import { device } from './device';

/** How much of the window a keyboard covers. Android's own number leaves out the bar under it. */
export const coveredByKeyboard = (height: number) =>
  height && device.platform === 'android' ? height + device.insets.bottom : height;
