/*
 * Shows TLPromoBottomSheet in the gallery with editable title, text and colour, a switch for the
 * close button and a fixed line as its children.
 */
import { show } from '../gallery/exhibit';
import { always, colour, text, yesNo } from '../gallery/fields';
import { TLText } from '../text/TLText';
import { atoms } from '../theme/theme';
import { TLPromoBottomSheet } from './TLPromoBottomSheet';

export const exhibit = show(
  TLPromoBottomSheet,
  {
    title: text('Pay in shops'),
    text: text('Add your card to the wallet of this phone and hold it to the till.'),
    color: colour('primary'),
    showCloseButton: yesNo(true),
    children: always(<TLText style={[atoms.pa3, atoms.pb5]}>It takes a minute.</TLText>),
  },
  { place: 'sheet' },
);
