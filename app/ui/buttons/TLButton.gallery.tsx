import { CalendarIcon } from '../../icons/IconIndex';
import { show } from '../gallery/exhibit';
import { atomNames, mayCall, number, oneOf, text, yesNo } from '../gallery/fields';
import { TLButton } from './TLButton';

export const exhibit = show(TLButton, {
  children: text('Pay $25.00'),
  type: oneOf([
    '',
    'primary-dark',
    'primary-purple',
    'transparent',
    'transparent-dark',
    'secondary',
  ]),
  disabled: yesNo(),
  semiRounded: yesNo(),
  small: yesNo(),
  fullWidth: yesNo(),
  buttonV2: yesNo(),
  loading: yesNo(),
  shimmerOnTop: yesNo(),
  suffix: oneOf({ nothing: undefined, icon: <CalendarIcon style={{ marginLeft: 8 }} /> }),
  I18nId: text(),
  interpolationValues: oneOf({ none: undefined, 'amount $25.00': { amount: '$25.00' } }),
  activeOpacity: number(0.2),
  textStyle: atomNames(),
  style: atomNames(),
  onPress: mayCall(),
});
