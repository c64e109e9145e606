import { View } from 'react-native';
import { ProductAnalytics } from '../../services/analytics/ProductAnalytics';
import { TLBlueLink } from '../../ui/text/TLBlueLink';
import { atoms } from '../../ui/theme/theme';

export const ManualEntryLink = ({ onPress }: { onPress?: () => void }) => (
  <View style={[atoms.asfs, atoms.mv3]}>
    <TLBlueLink
      I18nId="address.blueLink.manual"
      onPress={() => {
        onPress?.();
        ProductAnalytics.logEvent('Onboarding - AddressManualEntry - Clicked');
      }}
    />
  </View>
);
