/*
 * Shows the refresh button in the gallery, with fields for its text, loading state and style.
 */
import { show } from '../gallery/exhibit';
import { atomNames, calls, text, yesNo } from '../gallery/fields';
import { TLActivityButton } from './TLActivityButton';

export const exhibit = show(TLActivityButton, {
  children: text('Refresh'),
  isLoading: yesNo(),
  style: atomNames(),
  onPress: calls(),
});
