import { show } from '../gallery/exhibit';
import { calls, oneOf, text, yesNo } from '../gallery/fields';
import { TLBlueLink } from '../text/TLBlueLink';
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
    backComponent: oneOf({
      nothing: undefined,
      'a link': <TLBlueLink>Use my password</TLBlueLink>,
    }),
    initialPin: text(''),
    onPinFilled: calls(),
  },
  { place: 'page' },
);
