/*
 * Gives its caller a function that dispatches the navigation to an order, with the card flag taken
 * from the latest render.
 */
import { useSelector } from 'react-redux';
import type { ParamsOf } from '../../../base/navigation/routes';
import { useNavigation } from '../../../base/navigation/useNavigation';
import { getTolvenarCardEnabled } from '../../../services/flags/store/selectors';
import { navigateToOrder } from '../../store/actions';
import { orderUtils } from '../../store/orderUtils';
import type { OrderRecord } from '../../store/records';

/** Opens an order's older screen. The redesigned tab has a `useOpenOrder` of its own. */
export function useOpenOrder() {
  const navigation = useNavigation();
  const isTolvenarCardEnabled = useSelector(getTolvenarCardEnabled);
  // The params are spread last, so a title or orderId given by the caller replaces the one taken
  // from the order.
  return (order: OrderRecord, params?: Partial<ParamsOf<'order'>>) =>
    navigation.dispatch(
      navigateToOrder({
        title: orderUtils.title(order),
        orderId: order.id,
        isTolvenarCardEnabled,
        ...params,
      }),
    );
}
