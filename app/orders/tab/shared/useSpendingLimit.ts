import { useDispatch, useSelector } from 'react-redux';
import { getCreditLimit as loadLimit } from '../../../profile/store/creditLimitActions';
import {
  getCreditLimit,
  getErrorMessage,
  getIsCreditLimitFetched,
  getIsFetching,
} from '../../../profile/store/creditLimitSelectors';
import { formatMoney } from '../../../ui/format/money';

/** What the consumer may spend: no amount while that is unknown, which after a failure is no zero. */
export function useSpendingLimit() {
  const dispatch = useDispatch();
  const limit = formatMoney(useSelector(getCreditLimit));
  const isKnown = useSelector(getIsCreditLimitFetched);
  const hasFailed = useSelector(getErrorMessage) !== null;
  const isFetching = useSelector(getIsFetching);
  return {
    amount: isKnown ? limit : null,
    isLoading: isFetching || !(isKnown || hasFailed),
    tryAgain: () => dispatch(loadLimit()),
  };
}
