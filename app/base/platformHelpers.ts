import { device } from '../platform/device';

const { platform, width, height, pixelRatio } = device;

export const isIOS = platform === 'ios';
export const isAndroid = platform === 'android';
export const isIpad = device.model.toLowerCase().startsWith('ipad');

// These classes choose the base font size. The kit's screen-size classes, with names of the same form, choose atoms.
export const isSkinnyPhone = width <= 320;
export const isThickPhone = width >= 320 && height <= 600;
export const isLargePhone = isIOS ? width >= 414 : pixelRatio > 3;
export const isMediumPhone = isIOS
  ? width >= 375 && width < 414
  : pixelRatio >= 2 && pixelRatio <= 3;
export const isSmallPhone = isIOS
  ? width >= 320 && width < 375
  : pixelRatio >= 1.5 && pixelRatio < 2;
export const isVerySmallPhone = isIOS ? width < 320 : pixelRatio < 1.5;

export const getPlatform = () => ({ isIOS, isAndroid });

export const isAndroidApiLevelOrHigher = (level: number) => isAndroid && device.version >= level;

/** Base font size of the type scale. */
export const remScale = () => (isVerySmallPhone ? 12 : isSmallPhone ? 14 : 16);
