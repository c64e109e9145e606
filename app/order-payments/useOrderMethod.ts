import { useEffect } from 'react';
import { useSelector, useStore } from 'react-redux';
import { closeOrderErrorModal } from '../orders/store/actions';
import {
  getOrderItemById,
  getOrdersErrorMessage,
  getShowFailureModal,
} from '../orders/store/selectors';

/** For a screen with a chooser: what the order is paid with, and what went wrong there. */
export function useOrderMethod(orderId: string) {
  const { dispatch, getState } = useStore<StoreState>();
  const { token = null, method = null } =
    useSelector(getOrderItemById(orderId))?.orderPayment ?? {};
  const isModalWanted = useSelector(getShowFailureModal);
  const errorMessage = useSelector(getOrdersErrorMessage);

  // Left by the back button, the failure would greet the next payment.
  useEffect(
    () => () => {
      if (getShowFailureModal(getState())) dispatch(closeOrderErrorModal());
    },
    [dispatch, getState],
  );

  return { token, method, failure: (isModalWanted && errorMessage) || null };
}
