import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { useNavigation } from '../../base/navigation/useNavigation';
import { useCardAmplitudeEvent } from '../../services/analytics/useCardAmplitudeEvent';
import { getOrderRedesignV1Enabled } from '../../services/flags/store/selectors';
import { TLButton } from '../../ui/buttons/TLButton';
import { atoms } from '../../ui/theme/theme';

/** For what was bought in a shop with the in-store card. */
export function ReturnPurchaseButton({ orderId }: { orderId: string }) {
  const navigation = useNavigation();
  const design = useSelector(getOrderRedesignV1Enabled) ? ' - V2' : '';
  // A new record each time: every drawing counts.
  useCardAmplitudeEvent({
    name: `Viewed Return Purchase Button${design}`,
    properties: { category: 'Instore' },
  });
  return (
    <View style={[atoms.ph3, atoms.pb3]}>
      <TLButton
        type="secondary"
        accessibilityLabel="Return purchase In-Store"
        I18nId="orders.returnPurchaseButton"
        onPress={() => navigation.navigate('tolvenarCardReturnOrderModal', { orderId })}
      />
    </View>
  );
}
