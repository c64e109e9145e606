import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useIsFocused } from '../../base/navigation/useIsFocused';
import { clearError } from '../../base/workflows/clearError';
import { getShowToast } from '../../ui/toast/store/selectors';
import { getOffer } from './selectors';

/**
 * An error stands until the screen comes in front or is covered. With an amount at hand it ends with its toast, too:
 * the next press may go well.
 */
export function useClearErrorWithFocus() {
  const dispatch = useDispatch();
  const isFocused = useIsFocused();
  const hasOffer = Boolean(useSelector(getOffer));
  const isTelling = useSelector(getShowToast) && isFocused && hasOffer;
  // biome-ignore lint/correctness/useExhaustiveDependencies: a change of focus is what clears it
  useEffect(() => void dispatch(clearError()), [isFocused, dispatch]);
  useEffect(() => {
    if (isTelling) return () => void dispatch(clearError());
  }, [isTelling, dispatch]);
}
