/*
 * Exhibits `TLNotificationCountBadge` with a count of 3, which can be hidden to leave the dot.
 */
import { show } from '../gallery/exhibit';
import { atomNames, number, yesNo } from '../gallery/fields';
import { TLNotificationCountBadge } from './TLNotificationCountBadge';

export const exhibit = show(TLNotificationCountBadge, {
  count: number(3),
  size: number(16),
  hideCount: yesNo(),
  style: atomNames('top_2 left_2'),
});
