/*
 * Lets the card toast be switched on and off in the gallery.
 */
import { show } from '../gallery/exhibit';
import { always, yesNo } from '../gallery/fields';
import { TLText } from '../text/TLText';
import { atoms } from '../theme/theme';
import { TLCardToast } from './TLCardToast';

/**
 * The text brings its own colour and padding, because the panel supplies only the background.
 */
export const exhibit = show(
  TLCardToast,
  {
    visible: yesNo(true),
    children: always(
      <TLText style={[atoms.white, atoms.pa4]}>The card number is on your clipboard</TLText>,
    ),
  },
  { place: 'page' },
);
