/*
 * Gives a list screen the saved cards and its loading flags, and tells the store while such a
 * screen is open. The counter is shared by all users of the hook, so the store hears of closing
 * only from the last one.
 */
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { getAchAddBankEnabled } from '../../services/flags/store/selectors';
import { useIsLoading } from '../../services/loading/isLoading';
import { hideApplePayToolTip, updateApplePayAvailability } from '../apple-pay/store/actions';
import { getShowApplePayToolTip } from '../apple-pay/store/selectors';
import { GET_BANK_ACCOUNT_ELIGIBILITY_REQUEST } from '../bank-accounts/store/actions';
import { keepCardList } from '../store/actions';
import { getCards, getHasListFailed, getIsFirstFetching, getIsPosting } from '../store/selectors';

/** Each tab may have one. */
let openLists = 0;

/** The saved cards, loaded afresh as a list opens. */
export function useCardList() {
  const dispatch = useDispatch();
  const cards = useSelector(getCards);
  const isPosting = useSelector(getIsPosting);
  const isFirstFetching = useSelector(getIsFirstFetching);
  const offersBanks = useSelector(getAchAddBankEnabled);
  const awaitsEligibility = useIsLoading(GET_BANK_ACCOUNT_ELIGIBILITY_REQUEST);
  const hasToolTip = useSelector(getShowApplePayToolTip);

  useEffect(() => {
    openLists += 1;
    dispatch(keepCardList(true));
    dispatch(updateApplePayAvailability());
    return () => {
      openLists -= 1;
      // With two lists open, closing one takes the counter from 2 to 1 and sends nothing; the next
      // makes it 0.
      if (!openLists) dispatch(keepCardList(false));
    };
  }, [dispatch]);
  // Kept apart from the opening effect, as the tip may turn up while the list is open.
  useEffect(() => {
    if (hasToolTip) dispatch(hideApplePayToolTip());
  }, [dispatch, hasToolTip]);

  // A first list that failed is no longer awaited: its error shows.
  const hasFailed = useSelector(getHasListFailed);
  const isFetching = (isFirstFetching && !hasFailed) || (offersBanks && awaitsEligibility);
  // Fetching counts as loading only without cards, so known cards stay visible during it; posting
  // always counts.
  return { cards, isFetching, isLoading: isPosting || (isFetching && cards.length === 0) };
}
