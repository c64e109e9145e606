import { show } from '../gallery/exhibit';
import { atomNames, calls, yesNo } from '../gallery/fields';
import { TLNextButton } from './TLNextButton';

export const exhibit = show(TLNextButton, {
  isLoading: yesNo(),
  disabled: yesNo(),
  style: atomNames('asfe'),
  onPress: calls(),
});
