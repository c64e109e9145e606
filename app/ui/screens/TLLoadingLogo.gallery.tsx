/*
 * Exhibits the animated logo, at first in its loading state.
 */
import { show } from '../gallery/exhibit';
import { atomNames, colour, number, oneOf, yesNo } from '../gallery/fields';
import { TLText } from '../text/TLText';
import { atoms } from '../theme/theme';
import { TLLoadingLogo } from './TLLoadingLogo';

/**
 * Width and height only show an effect without a child, whose own size decides otherwise.
 */
export const exhibit = show(TLLoadingLogo, {
  loading: yesNo(true),
  color: colour(),
  width: number(100),
  height: number(50),
  children: oneOf({ none: undefined, 'a text': <TLText style={atoms.f5}>$125.00</TLText> }),
  style: atomNames(),
});
