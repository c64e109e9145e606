import { memo } from 'react';
import { TouchableOpacity } from 'react-native';
import { useSelector } from 'react-redux';
import { useNavigation } from '../../../../base/navigation/useNavigation';
import { ProductAnalytics } from '../../../../services/analytics/ProductAnalytics';
import {
  getGhostCardFinalizedOrderDelayHours,
  getPaymentsRedesignV1Enabled,
} from '../../../../services/flags/store/selectors';
import { formatMoney } from '../../../../ui/format/money';
import { TLText } from '../../../../ui/text/TLText';
import { atoms } from '../../../../ui/theme/theme';
import { openOrder } from '../../../openOrder';
import { navigateToOrderPayment, navigateToOrderPaymentV1 } from '../../../store/actions';
import { orderUtils } from '../../../store/orderUtils';
import type { PaymentScheduleRecord } from '../../../store/records';
import { getOrderItemById } from '../../../store/selectors';
import { OrderSummaryRow } from './OrderSummaryRow';
import { PayNowPill } from './PayNowPill';
import { RowAmount } from './RowAmount';
import { RowLink } from './RowLink';

interface Props {
  instalment: PaymentScheduleRecord;
  /** Offers to pay it at once. */
  canPay: boolean;
}

/** An instalment that is owed. A press opens its order. */
export const PaymentsDueRow = memo(function PaymentsDueRow({ instalment, canPay }: Props) {
  const order = useSelector(getOrderItemById(instalment.orderId));
  const pendingDelayHours = useSelector(getGhostCardFinalizedOrderDelayHours);
  const isPaymentsRedesign = useSelector(getPaymentsRedesignV1Enabled);
  const navigation = useNavigation();
  if (!order) return null;

  const { summary, isVimroEligible = false } = instalment;
  const isPending = orderUtils.isGhostCardPendingOrder(order, pendingDelayHours);

  function open() {
    if (!order) return;
    ProductAnalytics.logEventWithProps('Orders - Order Row Selected - V2', {
      store: order.merchantInfo?.name,
      vimroEligible: isVimroEligible,
    });
    openOrder(order.id);
  }

  function pay() {
    const toPayment = isPaymentsRedesign ? navigateToOrderPaymentV1 : navigateToOrderPayment;
    const title = orderUtils.title(order);
    navigation.dispatch(
      toPayment({ title, order, paymentSchedule: instalment, backRoute: 'orders' }),
    );
  }

  return (
    <RowLink hasButton={isPending || canPay} onPress={open}>
      <OrderSummaryRow order={order} activePaymentSchedule={instalment} dateType="FULL">
        {isPending ? (
          <RowAmount order={order} money={summary.owed} isPending />
        ) : canPay ? (
          <TouchableOpacity accessibilityRole="button" accessibilityLabel="pay now" onPress={pay}>
            <PayNowPill moneyObj={summary.owed} />
          </TouchableOpacity>
        ) : (
          <TLText style={atoms.f6}>{formatMoney(summary.owed)}</TLText>
        )}
      </OrderSummaryRow>
    </RowLink>
  );
});
