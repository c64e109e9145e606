/*
 * Renders the card of the instalment to be paid, with a pay button lying over its right part. The
 * button is handed to the frame apart from the children, so a press on it starts the payment,
 * while a press elsewhere on the card toggles the history. The order itself is looked up in the
 * store by the schedule's order id.
 */
import { TouchableOpacity, View } from 'react-native';
import { useSelector } from 'react-redux';
import { useNavigation } from '../../base/navigation/useNavigation';
import { atomSizes, atoms, palette } from '../../ui/theme/theme';
import { navigateToOrderPayment } from '../store/actions';
import { orderUtils } from '../store/orderUtils';
import { getOrderItemById } from '../store/selectors';
import { AccentBar } from './AccentBar';
import { CHEVRON_WIDTH, ExpandableRowFrame } from './ExpandableRowFrame';
import { InstalmentLabel } from './InstalmentLabel';
import type { PaymentRow } from './PaymentRow';
import { PayNowBadge } from './PayNowBadge';

/** The instalment due next. */
export function DuePaymentRow({ schedule, isDownPayment, ...row }: PaymentRow) {
  const order = useSelector(getOrderItemById(schedule.orderId));
  const navigation = useNavigation();

  function selectPayment() {
    // The order may not be in the store; the press then does nothing.
    if (!order) return;
    const title = orderUtils.title(order);
    navigation.dispatch(navigateToOrderPayment({ title, order, paymentSchedule: schedule }));
  }

  return (
    <ExpandableRowFrame
      {...row}
      hasHistory={schedule.hasHistory}
      marginRight={atomSizes.mr4}
      button={
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel="pay now"
          onPress={selectPayment}
          style={payButton}
        >
          <PayNowBadge moneyObj={schedule.summary.owed} />
        </TouchableOpacity>
      }
    >
      <AccentBar width={12} color={palette.secondary} />
      <InstalmentLabel
        isOwed
        schedule={schedule}
        isDownPayment={isDownPayment}
        nameStyle={[atoms.f5, atoms.ff_italianPlateNo2_Bold, atoms.offBlack]}
        dateStyle={atoms.offBlack}
      />
      <View style={{ width: PAY_WIDTH }} />
    </ExpandableRowFrame>
  );
}

/**
 * Used twice: as the width of the button and as that of the empty view at the end of the row,
 * which keeps the label from running beneath it. It must stand above payButton, which reads it
 * while the module loads.
 */
const PAY_WIDTH = 108;
const payButton = [
  atoms.absolute,
  atoms.top_0,
  atoms.bottom_0,
  atoms.jcc,
  atoms.aife,
  { right: CHEVRON_WIDTH, width: PAY_WIDTH },
];
