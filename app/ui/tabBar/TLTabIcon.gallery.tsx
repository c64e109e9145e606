/*
 * Exhibits `TLTabIcon`, which can be made active by `focused` or by a route typed in.
 */
import { show } from '../gallery/exhibit';
import { always, oneOf, text, yesNo } from '../gallery/fields';
import { tabNames } from '../gallery/tabNames';
import { TLTabIcon } from './TLTabIcon';

export const exhibit = show(TLTabIcon, {
  name: oneOf(tabNames),
  focused: yesNo(),
  activeRoute: text(),
  style: always({ flexGrow: 0, flexBasis: 48 }),
});
