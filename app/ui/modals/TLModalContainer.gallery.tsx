/*
 * Sets up the gallery page of the white page, with a short text as its content.
 */
import { NavigationService } from '../../base/navigation/NavigationService';
import { show } from '../gallery/exhibit';
import { always, yesNo } from '../gallery/fields';
import { TLText } from '../text/TLText';
import { atoms } from '../theme/theme';
import { TLModalContainer } from './TLModalContainer';

/**
 * `scroll` starts as true, like the component's default; switched off, the same content sits in a
 * plain view.
 */
export const exhibit = show(
  TLModalContainer,
  {
    scroll: yesNo(true),
    children: always(<TLText style={atoms.pa4}>Where is my licence number?</TLText>),
    onClose: always(NavigationService.goBack),
  },
  { place: 'sheet' },
);
