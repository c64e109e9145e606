import { useEffect } from 'react';
import { useSelector, useStore } from 'react-redux';
import { closeOrderErrorModal } from '../orders/store/actions';
import { getIsPostingFor, getOrderItemById, getPaymentFailure } from '../orders/store/selectors';
import { getAwaitsCards } from '../payment-methods/store/selectors';

/** For a screen with a chooser: what the order is paid with, and what went wrong there. */
export function useOrderMethod(orderId: string) {
  const { dispatch, getState } = useStore<StoreState>();
  const { token = null, method = null } =
    useSelector(getOrderItemById(orderId))?.orderPayment ?? {};
  const isPosting = useSelector(getIsPostingFor(orderId));
  const areCardsComing = useSelector(getAwaitsCards);
  const failure = useSelector(getPaymentFailure(orderId));

  // Left by the back button, the failure would greet the next payment.
  useEffect(
    () => () => {
      if (getPaymentFailure(orderId)(getState())) dispatch(closeOrderErrorModal());
    },
    [dispatch, getState, orderId],
  );

  return { token, method, failure, isBusy: isPosting || areCardsComing };
}
