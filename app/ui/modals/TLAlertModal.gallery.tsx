/*
 * Sets up the gallery page of the alert, shown as a sheet whose close icon goes back.
 */
import { NavigationService } from '../../base/navigation/NavigationService';
import { show } from '../gallery/exhibit';
import { always, atomNames, colour, mayCall, oneOf, text, yesNo } from '../gallery/fields';
import { TLAlertModal } from './TLAlertModal';

/**
 * The choices for `ctaTitle` cover its three cases: undefined gives the default title, the empty
 * text no button, and any other text is shown as it is.
 */
export const exhibit = show(
  TLAlertModal,
  {
    title: text('Done'),
    body: text('Your new card is ready to use.'),
    ctaTitle: oneOf({ 'left out': undefined, 'the empty text': '', 'Use it now': 'Use it now' }),
    isError: yesNo(),
    color: colour(),
    style: atomNames(),
    onClosePress: always(NavigationService.goBack),
    onCtaPress: { ...mayCall(), initial: false },
  },
  { place: 'sheet' },
);
