import { useSelector } from 'react-redux';
import { useNavigation } from '../base/navigation/useNavigation';
import { eventName } from '../services/analytics/eventName';
import { ProductAnalytics } from '../services/analytics/ProductAnalytics';
import {
  getOrderRedesignV1Enabled,
  getTolvenarCardEnabled,
} from '../services/flags/store/selectors';
import type { OrderRecord } from './store/records';

/** The way to take a purchase back to the shop. What the in-store card paid goes back with a tap of it. */
export function useReturnInStore(order: OrderRecord) {
  const navigation = useNavigation();
  const isTolvenarCardEnabled = useSelector(getTolvenarCardEnabled);
  const isOrderRedesignEnabled = useSelector(getOrderRedesignV1Enabled);
  return () => {
    if (isTolvenarCardEnabled) {
      const params = { orderId: order.id, isOrderRedesignEnabled };
      navigation.navigate('tolvenarCardReturnOrderModal', params);
    } else {
      navigation.navigate('returnInStore', { order, isOrderRedesignEnabled });
    }
    ProductAnalytics.logEvent(eventName('Order - Returning in-store', isOrderRedesignEnabled));
  };
}
