import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { getOrderRedesignV1Enabled } from '../../services/flags/store/selectors';
import { CLEAR_ORDER_ERROR_STATE } from '../store/actions';
import { OrderManagementContainer } from './OrderManagementContainer';
import { OrdersManagementV2 } from './redesign/OrdersManagementV2';

/** The orders tab, in one of its two layouts. */
export function OrdersTabRoot() {
  const dispatch = useDispatch();
  const isRedesign = useSelector(getOrderRedesignV1Enabled);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a failure in one layout is none of the other's
  useEffect(() => {
    dispatch({ type: CLEAR_ORDER_ERROR_STATE });
  }, [dispatch, isRedesign]);

  return isRedesign ? <OrdersManagementV2 /> : <OrderManagementContainer />;
}
