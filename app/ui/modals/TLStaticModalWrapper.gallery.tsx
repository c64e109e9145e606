/*
 * Sets up the gallery page of the dark page, with white text because the page sets no text colour.
 */
import { show } from '../gallery/exhibit';
import { always } from '../gallery/fields';
import { TLText } from '../text/TLText';
import { atoms } from '../theme/theme';
import { TLStaticModalWrapper } from './TLStaticModalWrapper';

export const exhibit = show(
  TLStaticModalWrapper,
  { children: always(<TLText style={[atoms.f3, atoms.white]}>Hold the phone still</TLText>) },
  { place: 'sheet' },
);
