import { atomSizes, atoms } from '../../ui/theme/theme';

/** Larger texts make it higher. */
export const row = [atoms.flx_row, atoms.aic, { minHeight: 2 * atomSizes.h2 }];

/** Of the room for the mark at the left, in the newer design. */
export const markWidth = 3.7 * atomSizes.h1;

/** The rows of the newer design form one rounded box. */
export const outlined = [
  atoms.b__gray80,
  atoms.ph3,
  { borderLeftWidth: 0.5, borderRightWidth: 0.5 },
];
export const roundTop = { borderTopLeftRadius: 12, borderTopRightRadius: 12 };
export const roundBottom = { borderBottomLeftRadius: 12, borderBottomRightRadius: 12 };
