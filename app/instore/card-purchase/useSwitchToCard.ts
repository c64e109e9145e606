import { useDispatch } from 'react-redux';
import { logCardAmplitudeEvent } from '../../services/analytics/events';
import { cancelPreApproval } from '../store/actions';

/** What it means when the consumer closes one of the sheets of a purchase. */
export function useSwitchToCard() {
  const dispatch = useDispatch();
  return () => {
    dispatch(logCardAmplitudeEvent('Switched to In-Store Card', { category: 'Instore' }));
    dispatch(cancelPreApproval());
  };
}
