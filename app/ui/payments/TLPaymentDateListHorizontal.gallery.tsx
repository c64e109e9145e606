/*
 * Sets up the gallery page of the four instalments.
 */
import { show } from '../gallery/exhibit';
import { atomNames, oneOf, yesNo } from '../gallery/fields';
import { instalmentDays } from '../gallery/instalmentDays';
import { TLPaymentDateListHorizontal } from './TLPaymentDateListHorizontal';

/**
 * "two" leaves the third and fourth places without a date, so they shimmer; "none" does the same
 * to all four.
 */
export const exhibit = show(TLPaymentDateListHorizontal, {
  paymentDates: oneOf({ four: instalmentDays, two: instalmentDays.slice(0, 2), none: [] }),
  paymentAmounts: oneOf({ none: [], all: ['$12.50', '$12.50', '$12.50', '$12.50'] }),
  loading: yesNo(),
  style: atomNames(),
});
