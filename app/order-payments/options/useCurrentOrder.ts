import { useSelector } from 'react-redux';
import { getOwingPayment } from '../../orders/store/orderSchedules';
import { orderUtils } from '../../orders/store/orderUtils';
import {
  getCurrentOrderId,
  getListOrderPaymentSchedules,
  getOrderItemById,
} from '../../orders/store/selectors';
import {
  getOptionsChangePaymentDateEnabled,
  getRefundNotifyPauseEnabled,
} from '../../services/flags/store/selectors';

/** The order beneath a sheet, and what can be done about its payments. There is none while its first instalments load. */
export function useCurrentOrder() {
  const orderId = useSelector(getCurrentOrderId) ?? undefined;
  const order = useSelector(getOrderItemById(orderId));
  const paymentSchedules = useSelector(getListOrderPaymentSchedules);
  const nextPayment = orderId ? getOwingPayment({ paymentSchedules }, orderId) : undefined;
  // Of every order that was opened so far.
  const isAllDeferred = orderUtils.checkHasDeferredPaymentSchedules(
    Object.values(paymentSchedules),
  );
  const isDue = Boolean(nextPayment) && !isAllDeferred;
  return {
    orderId,
    order,
    nextPayment,
    canChangeMethod: Boolean(nextPayment || isAllDeferred),
    canChangeDate: useSelector(getOptionsChangePaymentDateEnabled) && isDue,
    canReturn: useSelector(getRefundNotifyPauseEnabled) && isDue,
  };
}
