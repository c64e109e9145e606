import { show } from '../gallery/exhibit';
import { atomNames, calls, number, text, yesNo } from '../gallery/fields';
import { TLNumericKeypadKey } from './TLNumericKeypadKey';

export const exhibit = show(TLNumericKeypadKey, {
  text: text('7'),
  radius: number(100),
  hidden: yesNo(),
  textStyle: atomNames(),
  containerStyle: atomNames(),
  onPress: calls(),
});
