import { device } from '../../platform/device';

/** For `useScrollEvents`: pages as wide as the screen, one at a swipe. */
export const snapToPages = {
  snapToInterval: device.width,
  disableIntervalMomentum: true,
  decelerationRate: 'fast',
} as const;

/** A page may come to rest a fraction of a point short, and a pager also reports where it bounces past its ends. */
export const pageAt = (offset: number, count: number) =>
  Math.min(Math.max(Math.floor((offset + 1) / device.width), 0), count - 1);
