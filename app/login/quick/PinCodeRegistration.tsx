import { TouchableOpacity, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { postAuthNext } from '../../base/launch/actions';
import type { ScreenProps } from '../../base/navigation/table';
import { t } from '../../i18n/translator';
import { getRegistrationRedesignV1Enabled } from '../../services/flags/store/selectors';
import { TLPinCodeContainer } from '../../ui/codes/TLPinCodeContainer';
import { TLBlueLink } from '../../ui/text/TLBlueLink';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';
import { setPinCode } from '../store/actions';
import { usePinSetup } from './usePinSetup';

declare global {
  interface RouteParameters {
    pinCodeRegistration: {
      hideCancel?: boolean;
    };
    pinCodeEnable: RouteParameters['pinCodeRegistration'];
  }
}

/** `hideCancel`: only the header leads away. */
export function PinCodeRegistration({ hideCancel = false }: ScreenProps<'pinCodeRegistration'>) {
  const isRedesigned = useSelector(getRegistrationRedesignV1Enabled);
  const dispatch = useDispatch();
  const { pin, setPin, showConfirmation, isMismatch } = usePinSetup((chosen) =>
    dispatch(setPinCode(chosen)),
  );
  const step = isMismatch ? 'mismatch' : showConfirmation ? 'confirmation' : 'first';
  const [heading, subHeading] = (isRedesigned ? newTexts : texts)[step];
  const skip = () => dispatch(postAuthNext());

  return (
    <TLPinCodeContainer
      heading={text(heading)}
      subHeading={text(subHeading)}
      initialPin={pin}
      onPinFilled={setPin}
      isFullScreen
      isUnderHeader
      isRegistrationFlow={isRedesigned}
      backComponent={
        !hideCancel && (isRedesigned ? <Skip onPress={skip} /> : <Cancel onPress={skip} />)
      }
    />
  );
}

const text = (name: string) => t(`login.pinCodeRegistrationContainer.${name}`);

const texts = {
  first: ['heading', 'subHeading'],
  confirmation: ['heading', 'showConfirmationSubHeading'],
  mismatch: ['mismatchHeading', 'mismatchSubHeading'],
} as const;
const newTexts = {
  first: ['headingV1', 'subHeadingV1'],
  confirmation: ['showConfirmationHeadingV1', 'showConfirmationSubHeadingV1'],
  mismatch: ['mismatchHeadingV1', 'subHeadingV1'],
} as const;

interface SkipProps {
  onPress: () => void;
}

const Skip = ({ onPress }: SkipProps) => (
  <View style={atoms.mt3}>
    <TLBlueLink I18nId="login.pinCodeRegistrationContainer.skip" onPress={onPress} />
  </View>
);

const Cancel = ({ onPress }: SkipProps) => (
  <TouchableOpacity accessibilityRole="button" style={atoms.asc} onPress={onPress}>
    <TLText style={[atoms.f5, atoms.b]}>{text('cancel')}</TLText>
  </TouchableOpacity>
);
