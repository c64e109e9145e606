/*
 * Shows TLStatusBar with dark or light content and a custom colour.
 */
import { show } from '../gallery/exhibit';
import { colour, oneOf } from '../gallery/fields';
import { TLStatusBar } from './TLStatusBar';

export const exhibit = show(TLStatusBar, {
  customColor: colour('primary'),
  barStyle: oneOf(['dark-content', 'light-content']),
});
