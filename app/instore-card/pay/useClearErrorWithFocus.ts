import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useIsFocused } from '../../base/navigation/useIsFocused';
import { clearError } from '../../base/workflows/clearError';
import { CREATE_PRE_APPROVAL_FLOW_REQUEST } from '../../instore/store/actions';
import { getPreApprovalError } from '../../instore/store/selectors';
import { useIsLoading } from '../../services/loading/isLoading';
import { getShowToast } from '../../ui/toast/store/selectors';
import { getOffer } from './selectors';
import { summaryFlows } from './useOffer';

const flows = [CREATE_PRE_APPROVAL_FLOW_REQUEST, ...summaryFlows];

/**
 * An error stands until the screen comes in front or is covered. Unless it says that nothing may be spent, it ends
 * with its toast, too: the next press may go well.
 */
export function useClearErrorWithFocus() {
  const dispatch = useDispatch();
  const isFocused = useIsFocused();
  const hasOffer = Boolean(useSelector(getOffer));
  const error = useSelector(getPreApprovalError);
  const isLoading = useIsLoading(flows);
  const isTelling = useSelector(getShowToast) || isLoading;
  const isOver = isFocused && !isTelling && error && (hasOffer || !error.isLasting);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a change of focus is what clears it
  useEffect(() => void dispatch(clearError()), [isFocused, dispatch]);
  useEffect(() => {
    if (isOver) dispatch(clearError());
  }, [isOver, dispatch]);
}
