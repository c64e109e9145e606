import { useSelector } from 'react-redux';
import { orderUtils } from '../../orders/store/orderUtils';
import { getOrderItemById } from '../../orders/store/selectors';
import {
  getReportProblemButtonEnabled,
  getTolvenarCardEnabled,
} from '../../services/flags/store/selectors';

/** What the order's screen is opened with at the end of a return or a report. */
export function useOrderParams(orderId: string) {
  const order = useSelector(getOrderItemById(orderId));
  return {
    orderId,
    title: orderUtils.title(order),
    orderPaid: order?.orderSummary?.owed.amount === 0,
    isTolvenarCardEnabled: useSelector(getTolvenarCardEnabled),
    isReportProblemButtonEnabled: useSelector(getReportProblemButtonEnabled),
  };
}
