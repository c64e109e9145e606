/*
 * Shows the button for paying towards an order, on a strip with a white gradient behind it. A
 * press leads to one of two payment flows, chosen by a feature flag, and both get the order and
 * its unpaid instalments. Whether the button is shown at all is up to `OrderMainContent`.
 */
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { useNavigation } from '../../base/navigation/useNavigation';
import { device } from '../../platform/device';
import { getCountryCode } from '../../profile/store/consumerSelectors';
import { ProductAnalytics } from '../../services/analytics/ProductAnalytics';
import { getPaymentsRedesignV1Enabled } from '../../services/flags/store/selectors';
import { TLButton } from '../../ui/buttons/TLButton';
import { TLGradientWhite } from '../../ui/layout/TLGradientWhite';
import { rounded } from '../../ui/theme/rounded';
import { atomSizes, atoms, palette } from '../../ui/theme/theme';
import { navigateToOrderInstallmentPayment } from '../store/actions';
import { orderUtils } from '../store/orderUtils';
import type { OrderRecord, PaymentScheduleRecord } from '../store/records';

interface Props {
  order: OrderRecord;
  /**
   * Handed to the payment flow as they are; nothing here filters or sorts them.
   */
  unpaidSchedules: readonly PaymentScheduleRecord[];
}

/** Floats over the lower end of the screen. */
export function MakePaymentButton({ order, unpaidSchedules }: Props) {
  const isPaymentsRedesign = useSelector(getPaymentsRedesignV1Enabled);
  const countryCode = useSelector(getCountryCode);
  const navigation = useNavigation();

  // The redesigned flow is opened by dispatching an action to the navigation, the other by the
  // name of its route. They expect the instalments under different keys: `paymentSchedule` and
  // `unpaidPaymentSchedules`. The event is logged after either.
  function pay() {
    if (isPaymentsRedesign) {
      const title = orderUtils.title(order);
      navigation.dispatch(
        navigateToOrderInstallmentPayment({ title, order, paymentSchedule: unpaidSchedules }),
      );
    } else {
      const params = { order, unpaidPaymentSchedules: unpaidSchedules, countryCode };
      navigation.navigate('customPaymentBottomSheet', params);
    }
    // Always true: the event's name for the redesigned order screen.
    ProductAnalytics.logEventWithProps('Order - Custom Payment', { paymentsRedesignEnabled: true });
  }

  // The strip itself lets touches through and the gradient takes none, so only the button can be
  // pressed and the page behind can still be scrolled.
  return (
    <View pointerEvents="box-none" style={strip}>
      <View pointerEvents="none" style={[atoms.absolute_fill, { opacity: 0.8 }]}>
        <TLGradientWhite
          colors={[palette.transparent, palette.white]}
          start={{ x: 0, y: 0 }}
          end={{ x: 0, y: 1 }}
        />
      </View>
      <TLButton
        buttonV2
        I18nId="orders.orderContainer.makeAPayment"
        style={[rounded(16), atoms.mt3, aboveBar]}
        onPress={pay}
      />
    </View>
  );
}

const aboveBar = {
  // A getter, so the inset is read when the style is used, not once when the module loads. An
  // inset of 34 gives 34 + 8 = 42, unless `mb3` is larger.
  get marginBottom() {
    return Math.max(atomSizes.mb3, device.insets.bottom + 8);
  },
};
const strip = [atoms.absolute, atoms.left_0, atoms.right_0, atoms.bottom_0, atoms.ph3];
