import type { StyleProp, ViewStyle } from 'react-native';
import { TLButton } from '../../ui/buttons/TLButton';

interface Props {
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** For a card that is on the watch only. */
export const SetUpCardOnPhoneButton = (props: Props) => (
  <TLButton
    semiRounded
    fullWidth
    type="transparent-dark"
    I18nId="POS.card.tolvenarCard.paymentAndTerms.setUpCardOnPhoneText"
    {...props}
  />
);
