import { useSelector } from 'react-redux';
import type { ParamsOf } from '../../../../base/navigation/routes';
import { useNavigation } from '../../../../base/navigation/useNavigation';
import {
  getReportProblemButtonEnabled,
  getTolvenarCardEnabled,
} from '../../../../services/flags/store/selectors';
import { orderUtils } from '../../../store/orderUtils';
import type { OrderRecord } from '../../../store/records';

/** Opens an order's redesigned screen. The older tab has a `useOpenOrder` of its own. */
export function useOpenOrder() {
  const navigation = useNavigation();
  const isTolvenarCardEnabled = useSelector(getTolvenarCardEnabled);
  const isReportProblemButtonEnabled = useSelector(getReportProblemButtonEnabled);
  return (order: OrderRecord, params: Partial<ParamsOf<'orderMain'>>) =>
    navigation.navigate('orderMain', {
      orderId: order.id,
      title: orderUtils.title(order),
      isTolvenarCardEnabled,
      isReportProblemButtonEnabled,
      ...params,
    });
}
