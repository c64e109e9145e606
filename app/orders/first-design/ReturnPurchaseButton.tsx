/*
 * Draws a button that opens the return modal with the order's id, and reports that the button was
 * viewed. Whether the order can be returned isn't checked here: whoever draws the button decides
 * that.
 */
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { useNavigation } from '../../base/navigation/useNavigation';
import { eventName } from '../../services/analytics/eventName';
import { useCardAmplitudeEvent } from '../../services/analytics/useCardAmplitudeEvent';
import { getOrderRedesignV1Enabled } from '../../services/flags/store/selectors';
import { TLButton } from '../../ui/buttons/TLButton';
import { atoms } from '../../ui/theme/theme';

/** For what was bought in a shop with the in-store card. */
export function ReturnPurchaseButton({ orderId }: { orderId: string }) {
  const navigation = useNavigation();
  // Only goes into the name of the reported event; the button looks the same either way.
  const isRedesign = useSelector(getOrderRedesignV1Enabled);
  // A new record each time: every drawing counts.
  useCardAmplitudeEvent({
    name: eventName('Viewed Return Purchase Button', isRedesign),
    properties: { category: 'Instore' },
  });
  // The modal receives just the id, so it has to find the order itself.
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
