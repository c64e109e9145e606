import { screenSizeClasses } from './screenSize';
import { atoms } from './theme';

type Classes = typeof screenSizeClasses;

/** What to use for a few recurring sizes, by the phone's class. */
export function sizeHelpersFor(classes: Classes) {
  const choose = <Size>(isMedium: boolean, sizes: readonly [Size, Size, Size, Size]) => {
    const [verySmall, small, medium, otherwise] = sizes;
    if (classes.isVerySmallPhone) return verySmall;
    if (classes.isSmallPhone) return small;
    return isMedium ? medium : otherwise;
  };
  const medium = classes.isMediumPhone;
  const mediumOrMediumLarge = medium || classes.isMediumLargeIphone;

  const { f0, f1, f2, f4, f5, f6, f7, lh_f6, lh_f8, ph3, pv1, pv2, pv3, pt1, pt2, pt3 } = atoms;
  const { mb1, mb2, mb3, mt1, mt2, mt3, mv1, mv2, mv3 } = atoms;
  return {
    getLargeAmountFontSize: () => choose(medium, [f2, f1, f0, f0]),
    getHeadingFontSize: () => choose(medium, [f6, f5, f4, f4]),
    getFontSize: () => choose(mediumOrMediumLarge, [f7, f6, f5, f4]),
    getLineHeight: () => choose(medium, [lh_f8, lh_f8, lh_f6, lh_f6]),
    getPaddingAll: () => choose(medium, [[ph3], [ph3, pv1], [ph3, pv2], [ph3, pv3]]),
    getPaddingTop: () => choose(mediumOrMediumLarge, [pt1, pt1, pt2, pt3]),
    getMarginBottom: () => choose(medium, [mb1, mb1, mb2, mb3]),
    getMarginTop: () => choose(medium, [mt1, mt2, mt3, mt3]),
    getMarginVertical: () => choose(mediumOrMediumLarge, [mv1, mv1, mv2, mv3]),
    getButtonHeight: () => choose(mediumOrMediumLarge, [32, 36, 50, 64]),
  };
}

export const sizeHelpers = sizeHelpersFor(screenSizeClasses);
