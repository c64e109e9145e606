/*
 * Shows TLBullet in each theme, enabled or disabled, with a free colour.
 */
import { show } from '../gallery/exhibit';
import { colour, oneOf, yesNo } from '../gallery/fields';
import { TLBullet } from './TLBullet';

export const exhibit = show(TLBullet, {
  theme: oneOf(['', 'light', 'dark']),
  disabled: yesNo(),
  color: colour(),
});
