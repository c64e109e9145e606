/*
 * Exhibits the step bar at step 3 of 4, which fills three quarters.
 */
import { show } from '../gallery/exhibit';
import { colour, number, text } from '../gallery/fields';
import { TLStepBar } from './TLStepBar';

export const exhibit = show(TLStepBar, {
  totalSteps: number(4),
  currentStep: number(3),
  backgroundColor: colour(),
  progressColor: colour(),
  title: text(),
});
