/*
 * Exhibits the numbered list with three sample steps.
 */
import { show } from '../gallery/exhibit';
import { always, atomNames } from '../gallery/fields';
import { TLText } from '../text/TLText';
import { atoms } from '../theme/theme';
import { TLOrderedList } from './TLOrderedList';

/**
 * Each step is an element, as the list leaves out plain strings. The text is also the key, so no
 * two steps may be alike.
 */
const steps = [
  'Choose what you like in a shop that takes us.',
  'Show the barcode at the till.',
  'Pay the first of four instalments.',
].map((step) => (
  <TLText key={step} style={atoms.f5}>
    {step}
  </TLText>
));

export const exhibit = show(TLOrderedList, {
  children: always(steps),
  numberStyle: atomNames(),
  style: atomNames(),
});
