/*
 * Lists the values with which the bottom toast can be tried out in the gallery.
 */
import { show } from '../gallery/exhibit';
import { atomNames, calls, colour, mayCall, oneOf, text, yesNo } from '../gallery/fields';
import { TLBottomToast } from './TLBottomToast';

/**
 * A `routeToHover` that the current consumer doesn't have makes the toast vanish, whatever the
 * other settings are. `onPress` matters beyond the call itself: with it the panel is wrapped in a
 * touchable.
 */
export const exhibit = show(
  TLBottomToast,
  {
    title: text('New: pay in shops'),
    text: text('Choose a shop near you to begin.'),
    routeToHover: oneOf(['stores', 'orders', 'preApprovals', 'walletTab', 'profileTab', 'loyalty']),
    color: colour(),
    showIcon: yesNo(true),
    showButton: yesNo(true),
    buttonText: text('Show shops'),
    showCloseButton: yesNo(true),
    titleTextStyle: atomNames(),
    closeButtonStyle: atomNames(),
    onPress: mayCall(),
    onButtonPress: calls(),
    onClosePress: calls(),
  },
  { place: 'page' },
);
