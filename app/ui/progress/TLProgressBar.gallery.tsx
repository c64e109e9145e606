/*
 * Exhibits the progress bar in the gallery with 30 on a scale from 0 to 60, half of the track.
 */
import { show } from '../gallery/exhibit';
import { atomNames, colour, number } from '../gallery/fields';
import { TLProgressBar } from './TLProgressBar';

export const exhibit = show(TLProgressBar, {
  now: number(30),
  min: number(0),
  max: number(60),
  duration: number(500),
  height: number(),
  barColor: colour(),
  backgroundColor: colour(),
  style: atomNames(),
});
