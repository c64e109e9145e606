import { View } from 'react-native';
import { TLText } from '../../ui/text/TLText';
import { rounded } from '../../ui/theme/rounded';
import { atoms } from '../../ui/theme/theme';

export const PreorderLabel = () => (
  <View style={{ paddingBottom: 4 }}>
    <View style={[atoms.bg_primary, rounded(8), { width: 62, height: 16 }]}>
      <TLText
        style={[atoms.tc, atoms.fw5, { fontSize: 10, lineHeight: 16 }]}
        I18nId="orders.preorderLabel"
      />
    </View>
  </View>
);
