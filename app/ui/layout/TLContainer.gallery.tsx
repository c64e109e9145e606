/*
 * Shows TLContainer around a text; the gray ground makes visible how far the padding reaches
 * beyond the words.
 */
import { show } from '../gallery/exhibit';
import { always, atomNames } from '../gallery/fields';
import { TLText } from '../text/TLText';
import { atoms } from '../theme/theme';
import { TLContainer } from './TLContainer';

export const exhibit = show(TLContainer, {
  children: always(<TLText style={atoms.f5}>The usual room on every side</TLText>),
  style: atomNames('bg_lightGray'),
});
