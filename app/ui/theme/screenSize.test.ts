import { expect, test } from 'vitest';
import { sizeClassesOf } from './screenSize';
import { sizeHelpersFor } from './sizeHelpers';
import { atoms } from './theme';

const classesOf = (
  platform: 'ios' | 'android',
  width: number,
  height: number,
  pixelRatio: number,
) => sizeClassesOf({ platform, width, height, pixelRatio });

test.each([
  ['ios', 320, 480, 2, ['isVerySmallIphone', 'isVerySmallPhone']],
  ['ios', 320, 568, 2, ['isSmallIphone', 'isSmallPhone']],
  ['ios', 375, 667, 2, ['isMediumIphone', 'isMediumPhone']],
  ['ios', 414, 736, 3, ['isMediumIphone', 'isMediumPhone']],
  ['ios', 375, 812, 3, ['isMediumLargeIphone', 'isMediumLargePhone', 'isSlimPhone']],
  ['ios', 390, 844, 3, ['isLargePhone', 'isSlimPhone']],
  ['ios', 360, 780, 3, ['isSlimPhone']],
  ['ios', 768, 1024, 2, []],
  ['android', 411, 731, 2.625, ['isMediumPhone']],
  ['android', 411, 823, 2.625, ['isLargePhone', 'isSlimPhone']],
  ['android', 360, 640, 1.5, ['isSmallPhone']],
  ['android', 411, 823, 1.3, ['isSlimPhone', 'isVerySmallPhone']],
] as const)('%s %d × %d at %d', (platform, width, height, pixelRatio, expected) => {
  const classes = classesOf(platform, width, height, pixelRatio);
  const held = Object.entries(classes).flatMap(([name, holds]) => (holds ? name : []));
  expect(held.sort()).toEqual(expected);
});

test('a medium-large iPhone is medium for some sizes only, a tablet for none', () => {
  const mediumLarge = sizeHelpersFor(classesOf('ios', 375, 812, 3));
  expect(mediumLarge.getButtonHeight()).toBe(50);
  expect(mediumLarge.getFontSize()).toBe(atoms.f5);
  expect(mediumLarge.getPaddingAll()).toEqual([atoms.ph3, atoms.pv3]);
  expect(mediumLarge.getMarginBottom()).toBe(atoms.mb3);

  const tablet = sizeHelpersFor(classesOf('ios', 768, 1024, 2));
  expect(tablet.getButtonHeight()).toBe(64);
  expect(tablet.getLargeAmountFontSize()).toBe(atoms.f0);
  expect(tablet.getLineHeight()).toBe(atoms.lh_f6);
});
