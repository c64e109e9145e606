import { show } from '../gallery/exhibit';
import { calls, number, text, yesNo } from '../gallery/fields';
import { TLAnimatedHeader } from './TLAnimatedHeader';

export const exhibit = show(TLAnimatedHeader, {
  title: text('Enter verification code'),
  shrinkTitle: yesNo(),
  totalSteps: number(4),
  currentStep: number(2),
  onNavBack: calls(),
});
