import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { moveNow } from '../../base/navigation/moveNow';
import { navigateToTolvenarCard } from '../../base/navigation/navigationActions';
import { useIsFocused } from '../../base/navigation/useIsFocused';
import { CREATE_PRE_APPROVAL_FLOW_REQUEST } from '../../instore/store/actions';
import { getPreApprovalError, getPreApprovalIdForEvents } from '../../instore/store/selectors';
import {
  CHANGE_PREFERRED_PAYMENT_METHOD_TO_APPLE_PAY_REQUEST,
  triggerShowApplePayTooltip,
} from '../../payment-methods/apple-pay/store/actions';
import {
  GET_PREFERRED_CARD_REQUEST,
  getPreferredCard,
  LIST_CARDS_REQUEST,
  listCards,
  UPDATE_PREFERRED_CARD_REQUEST,
} from '../../payment-methods/store/actions';
import { getIsCvvEntryRequired } from '../../payment-methods/store/selectors';
import { useIsLoading } from '../../services/loading/isLoading';
import { useToast } from '../../ui/toast/useToast';
import { returnToTolvenarCard, shouldShowInStoreToolTip, showWatchToast } from '../store/actions';
import { getIsTolvenarCardAdded, getShowWatchToast } from '../store/selectors';
import { useClearErrorWithFocus } from './useClearErrorWithFocus';
import { summaryFlows, useOffer } from './useOffer';
import { useViewedPreApproval } from './useViewedPreApproval';

export const WATCH_TOAST_EVENT = 'Displayed - Card Activation Watch Toast';

const loadingSet = [
  LIST_CARDS_REQUEST,
  GET_PREFERRED_CARD_REQUEST,
  UPDATE_PREFERRED_CARD_REQUEST,
  CHANGE_PREFERRED_PAYMENT_METHOD_TO_APPLE_PAY_REQUEST,
  ...summaryFlows,
];

/** What the main screen and the checkout do by themselves. */
export function usePayScreen() {
  const dispatch = useDispatch();
  const isFocused = useIsFocused();
  const isCreating = useIsLoading(CREATE_PRE_APPROVAL_FLOW_REQUEST);
  // A barcode begun in the other tab, which asks for it there.
  const isCodeAwaited = useSelector(getIsCvvEntryRequired);
  const loading = useIsLoading(loadingSet) || (isCreating && !isCodeAwaited);
  const error = useSelector(getPreApprovalError);
  // Where no answer told what may be spent, the next press asks again.
  const canPress = error === null || error.isRefusal === false;
  const isCardAdded = useSelector(getIsTolvenarCardAdded);
  const isWatchToastDue = useSelector(getShowWatchToast);
  const pre_approval_id = useSelector(getPreApprovalIdForEvents);
  const [showsWatchToast, setShowsWatchToast] = useToast({ timeout: 5000 });

  useClearErrorWithFocus();

  useEffect(() => {
    if (isFocused) dispatch(returnToTolvenarCard());
  }, [isFocused, dispatch]);
  useEffect(() => {
    // A sign-out, which empties the store, leads elsewhere.
    if (isFocused && !isCardAdded) moveNow(navigateToTolvenarCard());
  }, [isFocused, isCardAdded]);

  useEffect(() => {
    dispatch(listCards());
    dispatch(getPreferredCard());
    dispatch(triggerShowApplePayTooltip());
    dispatch(shouldShowInStoreToolTip());
  }, [dispatch]);

  const isAnswered = useOffer(loading);
  const log = useViewedPreApproval(isAnswered, pre_approval_id);

  useEffect(() => {
    if (isFocused) setShowsWatchToast(false);
  }, [isFocused, setShowsWatchToast]);
  useEffect(() => {
    if (!isFocused || !isWatchToastDue) return;
    setShowsWatchToast(true);
    log(WATCH_TOAST_EVENT);
    dispatch(showWatchToast(false));
  }, [isFocused, isWatchToastDue, setShowsWatchToast, log, dispatch]);

  return { loading, hasError: error !== null, canPress, showsWatchToast, setShowsWatchToast };
}
