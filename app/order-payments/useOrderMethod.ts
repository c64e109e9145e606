import { useEffect, useState } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { closeOrderErrorModal, setOrderToPay } from '../orders/store/actions';
import { getIsPostingFor, getOrderItemById, getPaymentFailure } from '../orders/store/selectors';
import { listCards } from '../payment-methods/store/actions';
import { getAwaitsCards, getHasListFailed, hasCardList } from '../payment-methods/store/selectors';
import { getIsOffline } from '../services/device/store/selectors';

/** For a screen with a chooser: what the order is paid with, and what went wrong there. */
export function useOrderMethod(orderId: string) {
  const { dispatch, getState } = useStore<StoreState>();
  const { token = null, method = null } =
    useSelector(getOrderItemById(orderId))?.orderPayment ?? {};
  const isPosting = useSelector(getIsPostingFor(orderId));
  const areCardsComing = useAreCardsComing();
  const failure = useSelector(getPaymentFailure(orderId));

  useEffect(() => {
    dispatch(setOrderToPay(orderId));
    return () => {
      // Another one's screen may have opened while this one slides away.
      if (getState().order.orderToPayId === orderId) dispatch(setOrderToPay(null));
    };
  }, [dispatch, getState, orderId]);

  // Left by the back button, the failure would greet the next payment.
  useEffect(
    () => () => {
      if (getPaymentFailure(orderId)(getState())) dispatch(closeOrderErrorModal());
    },
    [dispatch, getState, orderId],
  );

  return { token, method, failure, isBusy: isPosting || areCardsComing };
}

/** A chooser needs the saved cards once. A list that was lost is asked for once more, and again after a time offline. */
function useAreCardsComing() {
  const dispatch = useDispatch();
  const isComing = useSelector(getAwaitsCards);
  const hasList = useSelector(hasCardList);
  const hasFailed = useSelector(getHasListFailed);
  const isOffline = useSelector(getIsOffline);
  const [isAskedAgain, setIsAskedAgain] = useState(false);
  const isDue = !hasList && hasFailed && !isOffline && !isAskedAgain;
  const isAwaited = isComing || isDue;
  // By then the chooser stands without them, and a card may be typed there.
  const [isShownWithout, setIsShownWithout] = useState(false);
  if (hasFailed && !isAwaited && !isShownWithout) setIsShownWithout(true);

  useEffect(() => {
    if (isOffline) setIsAskedAgain(false);
    if (!isDue) return;
    setIsAskedAgain(true);
    dispatch(listCards());
  }, [dispatch, isOffline, isDue]);

  return isAwaited && !isShownWithout;
}
