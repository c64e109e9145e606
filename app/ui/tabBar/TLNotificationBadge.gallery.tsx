/*
 * Exhibits `TLNotificationBadge` with a count of 3, its size left open at first.
 */
import { show } from '../gallery/exhibit';
import { atomNames, number } from '../gallery/fields';
import { TLNotificationBadge } from './TLNotificationBadge';

export const exhibit = show(TLNotificationBadge, {
  count: number(3),
  size: number(),
  style: atomNames('top_2 left_2'),
});
