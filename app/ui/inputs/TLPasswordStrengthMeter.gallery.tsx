/*
 * Gallery entry for the meter by itself; it starts with a password because an empty one draws
 * nothing.
 */
import { show } from '../gallery/exhibit';
import { number, text, yesNo } from '../gallery/fields';
import { TLPasswordStrengthMeter } from './TLPasswordStrengthMeter';

export const exhibit = show(TLPasswordStrengthMeter, {
  password: text('otter lantern'),
  barWidth: number(),
  registrationRedesignV1Enabled: yesNo(),
});
