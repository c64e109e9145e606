import { useSelector } from 'react-redux';
import { getHasOrders } from '../../../store/selectors';
import { ShopNowEmptyState } from './ShopNowEmptyState';

/** Says whether the consumer owes nothing now, or never bought anything. */
export function NoOrders() {
  const hasOrders = useSelector(getHasOrders);
  return (
    <ShopNowEmptyState
      I18nId={`orders.ordersManagement.${hasOrders ? 'noActiveOrders' : 'firstTimeUser'}`}
    />
  );
}
