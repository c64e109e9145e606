/*
 * Exhibits the hint text with a sample line and a choice of styles.
 */
import { show } from '../gallery/exhibit';
import { atomNames, text } from '../gallery/fields';
import { TLSmallHintText } from './TLSmallHintText';

export const exhibit = show(TLSmallHintText, {
  children: text('We send your receipts there'),
  style: atomNames(),
});
