/*
 * Puts a payment button at a fixed distance from the screen's lower end and opens the custom
 * payment sheet on a press. The distance is worked out in one place and also feeds buttonRoom, by
 * which the page below pads its content.
 */
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { useNavigation } from '../../base/navigation/useNavigation';
import { isIOS } from '../../base/platformHelpers';
import { device } from '../../platform/device';
import { getCountryCode } from '../../profile/store/consumerSelectors';
import { ProductAnalytics } from '../../services/analytics/ProductAnalytics';
import { TLButton } from '../../ui/buttons/TLButton';
import { rounded } from '../../ui/theme/rounded';
import { atoms } from '../../ui/theme/theme';
import type { OrderRecord, PaymentScheduleRecord } from '../store/records';

interface Props {
  order: OrderRecord;
  unpaidSchedules: readonly PaymentScheduleRecord[];
}

/** Floats over the lower end of the screen. */
export function CustomPaymentButton({ order, unpaidSchedules }: Props) {
  const countryCode = useSelector(getCountryCode);
  const navigation = useNavigation();

  function pay() {
    // The sheet gets the order and its unpaid instalments as they are at the press, so it need not
    // look them up.
    const params = { order, unpaidPaymentSchedules: unpaidSchedules, countryCode };
    navigation.navigate('customPaymentBottomSheet', params);
    ProductAnalytics.logEvent('Order - Custom Payment');
  }

  return (
    <View style={[holder, { bottom: bottom() }]}>
      <TLButton I18nId="orders.orderContainer.makeAPayment" onPress={pay} />
    </View>
  );
}

/**
 * A function and not a constant, so that the insets are read at each render. With an inset of 24
 * outside iOS this gives 34, and buttonRoom 106; on iOS it is 32 and 104 whatever the inset.
 */
const bottom = () => (isIOS ? 32 : 10 + device.insets.bottom);
/** What the button covers of the page. */
export const buttonRoom = () => bottom() + 72;

const holder = [
  atoms.absolute,
  atoms.left_2,
  atoms.right_2,
  rounded(32),
  { boxShadow: '0 2px 8px rgba(0, 0, 0, 0.2)' },
];
