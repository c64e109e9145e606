/*
 * Shows a translated badge that stays at least 62 wide, however short the text is.
 */
import { View } from 'react-native';
import { TLText } from '../../ui/text/TLText';
import { rounded } from '../../ui/theme/rounded';
import { atoms } from '../../ui/theme/theme';

/**
 * The outer padding leaves a gap of 4 below the badge.
 */
export const PreorderLabel = () => (
  <View style={{ paddingBottom: 4 }}>
    <View style={[atoms.bg_primary, rounded(8), atoms.ph2, { minWidth: 62, minHeight: 16 }]}>
      <TLText
        style={[atoms.tc, atoms.fw5, { fontSize: 10, lineHeight: 16 }]}
        I18nId="orders.preorderLabel"
      />
    </View>
  </View>
);
