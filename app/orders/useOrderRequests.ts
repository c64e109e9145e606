import { useEffect, useState } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { useNavigation } from '../base/navigation/useNavigation';
import { getOrder, getOrderPaymentSchedules } from './store/actions';
import { getFailedOrderId, getOrderItemById } from './store/selectors';

/** Asks once for what the order's screen shows, and leaves the screen when there is no such order or it can't be loaded. */
export function useOrderRequests(orderId: string) {
  const store = useStore<StoreState>();
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const [askedFor, setAskedFor] = useState<string>();
  const isMissing = !useSelector(getOrderItemById(orderId));
  const hasFailed = useSelector(getFailedOrderId) === orderId;

  useEffect(() => {
    dispatch(getOrderPaymentSchedules(orderId));
    if (!getOrderItemById(orderId)(store.getState())) dispatch(getOrder(orderId));
    // A failure from before is no answer to this request.
    setAskedFor(orderId);
  }, [store, dispatch, orderId]);

  const isLost = askedFor === orderId && isMissing && hasFailed;
  useEffect(() => {
    if (isLost) navigation.navigate('ordersManagement');
  }, [isLost, navigation]);
}
