import { View } from 'react-native';
import { TLBlueLink } from '../../ui/text/TLBlueLink';
import { atoms } from '../../ui/theme/theme';

export const SkipLink = ({ onPress }: { onPress: () => void }) => (
  <View style={[atoms.aic, atoms.mt3]}>
    <TLBlueLink I18nId="idCheck.idCheckPreview.skip" style={atoms.tc} onPress={onPress} />
  </View>
);
