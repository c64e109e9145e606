/*
 * Shows TLCard around a fixed text, with `pa4` as style because the card sets no padding itself.
 */
import { show } from '../gallery/exhibit';
import { always, atomNames } from '../gallery/fields';
import { TLText } from '../text/TLText';
import { atoms } from '../theme/theme';
import { TLCard } from './TLCard';

export const exhibit = show(TLCard, {
  children: always(<TLText style={atoms.f5}>Pay in four instalments</TLText>),
  style: atomNames('pa4'),
});
