/*
 * Lists the triangle's settings for the gallery, with no starting values given for colour or size.
 */
import { show } from '../gallery/exhibit';
import { atomNames, colour, number, yesNo } from '../gallery/fields';
import { TooltipTriangle } from './TooltipTriangle';

export const exhibit = show(TooltipTriangle, {
  color: colour(),
  height: number(),
  width: number(),
  pointUp: yesNo(),
  style: atomNames(),
});
