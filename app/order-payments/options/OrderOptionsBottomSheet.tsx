import { useDispatch, useSelector } from 'react-redux';
import type { ScreenProps } from '../../base/navigation/table';
import { t } from '../../i18n/translator';
import { doPaymentRescheduleCheck } from '../../orders/store/actions';
import { orderUtils } from '../../orders/store/orderUtils';
import { getCompletionDate } from '../../orders/store/selectors';
import { listCards } from '../../payment-methods/store/actions';
import { getOrderRedesignV1Enabled } from '../../services/flags/store/selectors';
import { OptionsSheet, type OrderOption } from './OptionsSheet';
import { useCurrentOrder } from './useCurrentOrder';

/** Behind the "…" of the older order screen. */
export function OrderOptionsBottomSheet({ navigation }: ScreenProps) {
  const dispatch = useDispatch();
  const { orderId = '', order, nextPayment, ...can } = useCurrentOrder();
  const completionDate = useSelector(getCompletionDate(orderId));
  const isOrderRedesignEnabled = useSelector(getOrderRedesignV1Enabled);

  function getOrderOptionsList() {
    const options: OrderOption[] = [];
    if (order) {
      const details = { order, completionDate, title: orderUtils.title(order) };
      options.push({
        key: 'orders.orderOptionsBottomSheet.orderDetails',
        step: () => navigation.navigate('orderDetail', details),
        event: 'Order - Order Details',
      });
    }
    if (can.canChangeMethod) {
      const title = `${t('orders.return.returnDetails.orderId').toUpperCase()} ${orderId}`;
      options.push({
        key: 'orders.orderOptionsBottomSheet.changePaymentMethod',
        prepare: () => dispatch(listCards()),
        step: () =>
          navigation.navigate('orderChangePreferredCard', { title, orderNumber: orderId }),
        event: 'Order - Change Payment Method',
      });
    }
    if (can.canChangeDate && nextPayment) {
      options.push({
        key: 'orders.orderOptionsBottomSheet.changeNextPaymentDate',
        step: () => dispatch(doPaymentRescheduleCheck(nextPayment, '')),
        event: 'Order - Change Payment Date',
        goBack: true,
      });
    }
    if (can.canReturn && order) {
      options.push({
        key: 'orders.orderOptionsBottomSheet.returningAnOrder',
        step: () => navigation.navigate('returnOrder', { order, isOrderRedesignEnabled }),
        event: 'Order - Returning an order',
      });
    }
    return options;
  }

  return <OptionsSheet options={getOrderOptionsList()} />;
}
