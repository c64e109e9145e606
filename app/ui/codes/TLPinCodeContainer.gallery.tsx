import { show } from '../gallery/exhibit';
import { calls, text, yesNo } from '../gallery/fields';
import { TLPinCodeContainer } from './TLPinCodeContainer';

export const exhibit = show(
  TLPinCodeContainer,
  {
    heading: text('Enter your PIN'),
    subHeading: text('It opens the app on this phone'),
    isError: yesNo(),
    isWrongPin: yesNo(),
    isLoading: yesNo(),
    isFullScreen: yesNo(),
    isWelcomeBack: yesNo(),
    isRegistrationFlow: yesNo(),
    initialPin: text(''),
    onPinFilled: calls(),
  },
  { place: 'page' },
);
