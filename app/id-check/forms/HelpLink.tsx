/*
 * Draws the help link that the forms share; the caller decides what it opens.
 */
import { View } from 'react-native';
import { TLBlueLink } from '../../ui/text/TLBlueLink';
import { atoms } from '../../ui/theme/theme';

export const HelpLink = ({ onPress }: { onPress: () => void }) => (
  <View style={[atoms.asfs, atoms.mt3]}>
    <TLBlueLink I18nId="idCheck.formFields.help" onPress={onPress} />
  </View>
);
