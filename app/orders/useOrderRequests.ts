import { useCallback, useEffect, useState } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { useNavigation } from '../base/navigation/useNavigation';
import { t } from '../i18n/translator';
import { useIsLoading } from '../services/loading/isLoading';
import { showOutcome } from '../ui/toast/store/actions';
import { GET_ORDER_REQUEST, getOrder, getOrderPaymentSchedules } from './store/actions';
import {
  getFailedOrderId,
  getIsOrderAwaited,
  getOrderErrorMessage,
  getOrderItemById,
} from './store/selectors';

/**
 * Asks once for what the order's screen shows. When there is no such order or it can't be loaded, it leaves the screen
 * and says why. Once all is answered it gives what is to be shown in place of whatever is still missing.
 */
export function useOrderRequests(orderId: string) {
  const store = useStore<StoreState>();
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const [askedFor, setAskedFor] = useState<string>();
  const isMissing = !useSelector(getOrderItemById(orderId));
  const hasFailed = useSelector(getFailedOrderId) === orderId;

  const ask = useCallback(() => {
    dispatch(getOrderPaymentSchedules(orderId));
    if (!getOrderItemById(orderId)(store.getState())) dispatch(getOrder(orderId));
    // A failure from before is no answer to this request.
    setAskedFor(orderId);
  }, [store, dispatch, orderId]);
  useEffect(ask, [ask]);

  const isLost = askedFor === orderId && isMissing && hasFailed;
  useEffect(() => {
    if (!isLost) return;
    navigation.navigate('ordersManagement');
    const reason = getOrderErrorMessage(store.getState()) ?? t('errors.default');
    dispatch(showOutcome(reason, 'INFO'));
  }, [isLost, navigation, store, dispatch]);

  const isAwaited = useSelector(getIsOrderAwaited);
  const isAsking = useIsLoading(GET_ORDER_REQUEST);
  const errorMessage = useSelector(getOrderErrorMessage);
  if (askedFor !== orderId || isAwaited || isAsking) return undefined;
  return { message: errorMessage ?? t('errors.default'), onTryAgain: ask };
}
