import { useWindowDimensions } from 'react-native';
import { screenSizeClasses } from '../theme/screenSize';
import { atomSizes } from '../theme/theme';
import { fontSizeOf } from '../theme/typeScale';

const { isSmallPhone, isVerySmallPhone } = screenSizeClasses;
// Five French labels take all the width of a small phone.
export const airBeside = ({ length }: string) =>
  length > 8 && (isSmallPhone || isVerySmallPhone) ? atomSizes.ph1 : atomSizes.ph2;

/** Beside their icons the labels need not grow without end. */
const GROWTH = 1.3;
const SMALLEST = 10;
/** A letter's width, in parts of its size. */
const LETTER = 0.62;

/** All labels of the bar have one size: that in which the longest fits. */
export function useTabLabelSize(labels: readonly string[]) {
  const { width, fontScale } = useWindowDimensions();
  const wished = fontSizeOf('f7') * Math.min(fontScale, GROWTH);
  const fitting = labels.map(
    (label) => (width / labels.length - 2 * airBeside(label)) / (label.length * LETTER),
  );
  return Math.max(SMALLEST, Math.min(wished, ...fitting));
}
