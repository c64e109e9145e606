import { device } from '../../platform/device';

interface Screen {
  platform: 'ios' | 'android';
  width: number;
  height: number;
  pixelRatio: number;
}

/** Classes of phones by the shape of their window. Not all phones have one. */
export function sizeClassesOf({ platform, width, height, pixelRatio }: Screen) {
  const isIOS = platform === 'ios';
  const isAndroid = !isIOS;
  // In whole hundredths, cut and not rounded: 9:16 is 56, 6:13 is 46, 2:3 is 66.
  const ratio = Math.floor((100 * width) / height);

  const isSlimPhone = ratio < 56;
  const isMediumLargeIphone = isIOS && ratio === 46 && width >= 375 && width < 390;
  const isMediumIphone = isIOS && ratio === 56 && width >= 375;
  const isSmallIphone = isIOS && ratio === 56 && width < 375;
  const isVerySmallIphone = isIOS && ratio === 66;
  return {
    isSlimPhone,
    isLargePhone:
      (isIOS && ratio === 46 && width >= 390) || (isAndroid && pixelRatio >= 2 && isSlimPhone),
    isMediumLargeIphone,
    isMediumLargePhone: isMediumLargeIphone,
    isMediumIphone,
    isMediumPhone: isMediumIphone || (isAndroid && pixelRatio >= 2 && !isSlimPhone),
    isSmallIphone,
    isSmallPhone: isSmallIphone || (isAndroid && pixelRatio >= 1.5 && pixelRatio < 2),
    isVerySmallIphone,
    isVerySmallPhone: isVerySmallIphone || (isAndroid && pixelRatio < 1.5),
  };
}

/** These choose atoms. The classes in `platformHelpers`, some of the same names, choose the base font size. */
export const screenSizeClasses = sizeClassesOf(device);
