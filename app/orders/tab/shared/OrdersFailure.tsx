import { View } from 'react-native';
import { TLBlueLink } from '../../../ui/text/TLBlueLink';
import { TLErrorText } from '../../../ui/text/TLErrorText';
import { atoms } from '../../../ui/theme/theme';

interface Props {
  message: string;
  onTryAgain: () => void;
}

/** In place of what could not be loaded. */
export const OrdersFailure = ({ message, onTryAgain }: Props) => (
  <View style={[atoms.flx_i, atoms.aic, atoms.jcc, atoms.ph3]}>
    <TLErrorText style={atoms.tc}>{message}</TLErrorText>
    <TLBlueLink I18nId="sharedComponents.tryAgain" testID="tryAgainButton" onPress={onTryAgain} />
  </View>
);
