import { show } from '../gallery/exhibit';
import { atomNames, calls, text, yesNo } from '../gallery/fields';
import { TLBlueLink } from './TLBlueLink';

export const exhibit = show(TLBlueLink, {
  children: text('Send a new code'),
  I18nId: text(),
  nested: yesNo(),
  elevated: yesNo(),
  disabled: yesNo(),
  style: atomNames(),
  onPress: calls(),
});
