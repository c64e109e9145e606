import { useWindowDimensions } from 'react-native';
import { atomSizes } from '../theme/theme';

/** Five French labels take nearly all the width of a phone. */
export const airBeside = ({ length }: string) => (length > 8 ? atomSizes.ph1 : atomSizes.ph2);

/** Beside their icons the labels need not grow without end. */
export const GROWTH = 1.3;
const SMALLEST = 10;
/** A letter's width, in parts of its size. */
const LETTER = 0.63;

/** All labels of the bar have one size: that in which the longest fits. */
export function useTabLabelSize(labels: readonly string[]) {
  const { width, fontScale } = useWindowDimensions();
  const wished = atomSizes.f7 * Math.min(fontScale, GROWTH);
  const fitting = labels.map(
    (label) => (width / labels.length - 2 * airBeside(label)) / (label.length * LETTER),
  );
  return Math.max(SMALLEST, Math.min(wished, ...fitting));
}
