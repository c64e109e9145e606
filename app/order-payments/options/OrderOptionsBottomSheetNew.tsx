import { useDispatch, useSelector } from 'react-redux';
import type { ScreenProps } from '../../base/navigation/table';
import { doPaymentRescheduleCheck } from '../../orders/store/actions';
import { orderUtils } from '../../orders/store/orderUtils';
import type { OrderRecord } from '../../orders/store/records';
import { listCards } from '../../payment-methods/store/actions';
import {
  getGhostCardReasonDetailEnabled,
  getOrderRedesignV1Enabled,
  getReportProblemButtonEnabled,
} from '../../services/flags/store/selectors';
import { notReceivedGoods } from '../store/reportProblemActions';
import { OptionsSheet, type OrderOption } from './OptionsSheet';
import { useCurrentOrder } from './useCurrentOrder';

declare global {
  interface RouteParameters {
    orderOptionsBottomSheetNew: { paid?: boolean };
  }
}

/** Behind the "…" of the redesigned order screen. */
export function OrderOptionsBottomSheetNew({
  paid,
  navigation,
}: ScreenProps<'orderOptionsBottomSheetNew'>) {
  const dispatch = useDispatch();
  const { orderId = '', order, nextPayment, ...can } = useCurrentOrder();
  const isOrderRedesignEnabled = useSelector(getOrderRedesignV1Enabled);
  const canReport = useSelector(getReportProblemButtonEnabled);
  const asksForReason = useSelector(getGhostCardReasonDetailEnabled);
  const title = orderUtils.title(order);

  function startReport(order: OrderRecord) {
    if (asksForReason && orderUtils.isGhostCardOrder(order)) {
      navigation.navigate('selectReason', { order });
      return;
    }
    dispatch(notReceivedGoods());
    navigation.navigate('merchantContact', { order });
  }

  function getOrderOptionsList() {
    const options: OrderOption[] = [];
    if (!paid && can.canChangeMethod) {
      options.push({
        key: 'orders.orderOptionsBottomSheet.changePaymentMethod',
        prepare: () => dispatch(listCards()),
        step: () =>
          navigation.navigate('orderChangePreferredCardNew', { title, orderNumber: orderId }),
        event: 'Order - Change Payment Method - V2',
      });
    }
    if (!paid && can.canChangeDate && nextPayment) {
      options.push({
        key: 'orders.orderOptionsBottomSheet.changeNextPaymentDate',
        step: () => dispatch(doPaymentRescheduleCheck(nextPayment, title)),
        event: 'Order - Change Payment Date - V2',
        goBack: true,
      });
    }
    if (!paid && can.canReturn && order) {
      options.push({
        key: 'orders.orderOptionsBottomSheet.returningAnOrder',
        step: () => navigation.navigate('returnOrder', { order, isOrderRedesignEnabled }),
        event: 'Order - Returning an order - V2',
      });
    }
    if (canReport && order) {
      options.push({
        key: 'orders.orderOptionsBottomSheet.goodsNotReceived',
        step: () => startReport(order),
        event: 'Order - Initiate reporting problem help',
        goBack: true,
      });
    }
    return options;
  }

  return <OptionsSheet isRedesign options={getOrderOptionsList()} />;
}
