/*
 * Shows TLGradientWhite over a text. The undefined choices bring in the component's own defaults,
 * and `noGradient` makes a difference only while `colors` is undefined, since it merely picks
 * their default.
 */
import { show } from '../gallery/exhibit';
import { always, atomNames, oneOf, yesNo } from '../gallery/fields';
import { TLText } from '../text/TLText';
import { atoms } from '../theme/theme';
import { TLGradientWhite } from './TLGradientWhite';

export const exhibit = show(TLGradientWhite, {
  noGradient: yesNo(),
  colors: oneOf({ 'its own': undefined, 'mint to blue': ['#B2FCE4', '#3375C9'] }),
  start: oneOf({ 'near the end': undefined, 'top left': { x: 0, y: 0 } }),
  end: oneOf({ 'bottom left': undefined, 'bottom right': { x: 1, y: 1 } }),
  children: always(<TLText style={[atoms.f5, atoms.pa3]}>It fades out below</TLText>),
  style: atomNames(),
});
