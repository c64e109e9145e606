import { useSelector } from 'react-redux';
import { eventName } from '../../services/analytics/eventName';
import { ProductAnalytics } from '../../services/analytics/ProductAnalytics';
import {
  getLogOrphanedRefundEvents,
  getOrderRedesignV1Enabled,
} from '../../services/flags/store/selectors';

/** Gives the function that sends the event, if the flag asks for events. */
export function useRefundEvent(name: string) {
  const isLogged = useSelector(getLogOrphanedRefundEvents);
  const isRedesign = useSelector(getOrderRedesignV1Enabled);
  return () => {
    if (!isLogged) return;
    ProductAnalytics.logEventWithProps(eventName(name, isRedesign), { category: 'Instore' });
  };
}
