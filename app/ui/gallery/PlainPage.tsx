import { View } from 'react-native';
import type { ScreenProps } from '../../base/navigation/table';
import { TLButton } from '../buttons/TLButton';
import { TLText } from '../text/TLText';
import { atoms } from '../theme/theme';

/** Stands for the screen of the app that an exhibit leads to. */
export const PlainPage = ({ navigation }: ScreenProps) => (
  <View style={[atoms.bg_white, atoms.pa4]}>
    <TLText style={[atoms.f3, atoms.b, atoms.mv4]}>{navigation.state.routeName}</TLText>
    <TLButton onPress={navigation.goBack}>Back</TLButton>
  </View>
);
