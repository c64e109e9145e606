import { show } from '../gallery/exhibit';
import { always, atomNames } from '../gallery/fields';
import { TLText } from '../text/TLText';
import { TLCard } from './TLCard';

export const exhibit = show(TLCard, {
  children: always(<TLText>Pay in four instalments</TLText>),
  style: atomNames('pa4'),
});
