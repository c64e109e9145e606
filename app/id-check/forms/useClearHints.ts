import { useDispatch } from 'react-redux';
import { clearError } from '../../base/workflows/clearError';
import { clearCreditHeader } from '../store/actions';

/** Who begins another document has read why the last attempt failed. */
export function useClearHints({ withError }: { withError: boolean }) {
  const dispatch = useDispatch();
  return () => {
    if (withError) dispatch(clearError());
    dispatch(clearCreditHeader());
  };
}
