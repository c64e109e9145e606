/*
 * Sets up the gallery page of the floating card, shown as a sheet.
 */
import { show } from '../gallery/exhibit';
import { always, atomNames, yesNo } from '../gallery/fields';
import { TLText } from '../text/TLText';
import { atoms } from '../theme/theme';
import { TLModalWrapper } from './TLModalWrapper';

/**
 * Both switches start as true, like the component's defaults; the sample text has no way back of
 * its own.
 */
export const exhibit = show(
  TLModalWrapper,
  {
    showCloseButton: yesNo(true),
    showBackgroundOverlay: yesNo(true),
    children: always(<TLText style={atoms.pa4}>Your order is on its way.</TLText>),
    style: atomNames(),
  },
  { place: 'sheet' },
);
