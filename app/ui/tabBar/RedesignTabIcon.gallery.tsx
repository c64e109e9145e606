/*
 * Exhibits `RedesignTabIcon` under a choice of tab names, kept from growing beyond 48 points.
 */
import { show } from '../gallery/exhibit';
import { always, oneOf } from '../gallery/fields';
import { tabNames } from '../gallery/tabNames';
import { RedesignTabIcon } from './RedesignTabIcon';

export const exhibit = show(RedesignTabIcon, {
  name: oneOf(tabNames),
  style: always({ flexGrow: 0, flexBasis: 48 }),
});
