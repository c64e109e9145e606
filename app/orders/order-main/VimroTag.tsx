import { View } from 'react-native';
import { TLText } from '../../ui/text/TLText';
import { rounded } from '../../ui/theme/rounded';
import { atoms } from '../../ui/theme/theme';

/** Marks what belongs to the rewards programme. */
export const VimroTag = () => (
  <View style={[atoms.bg_primary, atoms.ph2, rounded(8)]}>
    <TLText style={[atoms.f8, atoms.b]} I18nId="loyalty.shortTitle" />
  </View>
);
