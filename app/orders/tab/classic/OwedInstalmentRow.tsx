/*
 * Draws one owed instalment inside the frame of its order, with the sum either as plain text or as
 * a button that pays it. The instalment carries only the order's id, so the order itself is looked
 * up in the store and used by both presses. A press on the row opens the order and logs it; a
 * press on the button goes to the payment instead.
 */
import { memo } from 'react';
import { TouchableOpacity, View } from 'react-native';
import { useSelector } from 'react-redux';
import { useNavigation } from '../../../base/navigation/useNavigation';
import { ChevronIcon } from '../../../icons/IconIndex';
import { ProductAnalytics } from '../../../services/analytics/ProductAnalytics';
import { formatMoney } from '../../../ui/format/money';
import { TLText } from '../../../ui/text/TLText';
import { atoms } from '../../../ui/theme/theme';
import { OrderRowFrame } from '../../first-design/OrderRowHeader';
import { PayNowBadge } from '../../first-design/PayNowBadge';
import { openOrder } from '../../openOrder';
import { navigateToOrderPayment } from '../../store/actions';
import { orderUtils } from '../../store/orderUtils';
import type { PaymentScheduleRecord } from '../../store/records';
import { getOrderItemById } from '../../store/selectors';

interface Props {
  /**
   * Its orderId leads to the order, and its summary holds the sum that is shown.
   */
  instalment: PaymentScheduleRecord;
  /** Offers to pay it at once. */
  canPay: boolean;
  /**
   * Place in the list from 0, used just for the button's testID: the second row has
   * payNowOrderIndex1.
   */
  index: number;
}

/** An instalment that is owed. A press opens its order. */
export const OwedInstalmentRow = memo(function OwedInstalmentRow({
  instalment,
  canPay,
  index,
}: Props) {
  // May find nothing. The row is then still drawn, and both presses do nothing.
  const order = useSelector(getOrderItemById(instalment.orderId));
  const navigation = useNavigation();
  const { owed } = instalment.summary;

  function selectOrder() {
    if (!order) return;
    openOrder(order.id);
    ProductAnalytics.logEventWithProps('Orders - Order Row Selected', {
      store: order.merchantInfo?.name,
    });
  }

  // The payment screen gets the whole order and this very instalment. As the button lies inside
  // the row, the innermost touchable takes the press, and selectOrder doesn't run as well.
  function selectPayment() {
    if (!order) return;
    const title = orderUtils.title(order);
    navigation.dispatch(navigateToOrderPayment({ title, order, paymentSchedule: instalment }));
  }

  return (
    // A screen reader reads a row with a button in pieces: in one piece the row would hide the button.
    <TouchableOpacity accessibilityRole="link" accessible={!canPay} onPress={selectOrder}>
      <OrderRowFrame order={order} activePaymentSchedule={instalment} style={atoms.pa2}>
        {canPay ? (
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel="pay now"
            testID={`payNowOrderIndex${index}`}
            style={[atoms.flx_row, atoms.aic]}
            onPress={selectPayment}
          >
            <PayNowBadge moneyObj={owed} />
            <ChevronIcon size={16} style={atoms.ml1} />
          </TouchableOpacity>
        ) : (
          <View style={[atoms.flx_row, atoms.aic]}>
            <TLText style={[atoms.f5, atoms.b]}>{formatMoney(owed)}</TLText>
            <ChevronIcon size={16} style={atoms.ml1} />
          </View>
        )}
      </OrderRowFrame>
    </TouchableOpacity>
  );
});
