/*
 * Shows the top panel in the gallery with its timing and cross.
 */
import { show } from '../gallery/exhibit';
import { always, mayCall, number, yesNo } from '../gallery/fields';
import { TLText } from '../text/TLText';
import { atoms } from '../theme/theme';
import { TLSuperToast } from './TLSuperToast';

/**
 * The cross doesn't hide the panel by itself, hence the `show: false` that `onClosePress` gives
 * back.
 */
export const exhibit = show(
  TLSuperToast,
  {
    show: yesNo(true),
    autoClose: yesNo(),
    duration: number(),
    children: always(<TLText style={[atoms.f4, atoms.pa4]}>Your card is in the wallet</TLText>),
    onClosePress: mayCall(() => ({ show: false })),
  },
  { place: 'page' },
);
