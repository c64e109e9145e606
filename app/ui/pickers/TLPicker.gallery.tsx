import { show } from '../gallery/exhibit';
import { always, calls, oneOf, text } from '../gallery/fields';
import { places } from '../gallery/places';
import { TLText } from '../text/TLText';
import { atoms } from '../theme/theme';
import { TLPicker } from './TLPicker';

export const exhibit = show(TLPicker, {
  items: oneOf({ eight: places, one: places.slice(0, 1) }),
  selectedItem: oneOf(Object.fromEntries(places.map((place) => [place.label, place]))),
  onItemSelected: calls(({ label }) => ({ selectedItem: label })),
  renderInput: always(() => <TLText style={atoms.f5}>Choose a state</TLText>),
  title: text('State'),
  onFocus: calls(),
  onBlur: calls(),
});
