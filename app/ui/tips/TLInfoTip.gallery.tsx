/*
 * Lists the values with which the info tip can be tried out in the gallery. Title, body and button
 * text are filled in, so bubble and button have content from the start.
 */
import { show } from '../gallery/exhibit';
import { atomNames, calls, colour, mayCall, text, yesNo } from '../gallery/fields';
import { TLInfoTip } from './TLInfoTip';

export const exhibit = show(TLInfoTip, {
  title: text('Available to spend'),
  body: text('This is what you can spend today, in shops and online.'),
  showButton: yesNo(true),
  buttonText: text('Got it'),
  buttonOnPress: calls(),
  onPress: mayCall(),
  trianglePointUp: yesNo(),
  triangleColor: colour(),
  containerStyle: atomNames(),
  containerBodyStyle: atomNames(),
  triangleStyle: atomNames(),
});
