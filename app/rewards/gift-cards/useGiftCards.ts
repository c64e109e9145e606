import { useDispatch, useSelector } from 'react-redux';
import * as actions from '../store/actions';
import { getLoyaltyStatus, getLoyaltyV2GiftsCards } from '../store/selectors';

/** The gift cards and who may buy them: that takes two requests, and either may fail. */
export function useGiftCards() {
  const dispatch = useDispatch();
  const status = useSelector(getLoyaltyStatus);
  const { giftCards, isFetching, errorMessage } = useSelector(getLoyaltyV2GiftsCards);
  const { eligibleForGiftCard, isEnrolled, isLocked } = status;
  return {
    giftCards,
    isBusy: isFetching || status.isFetching,
    hasFailed: Boolean(errorMessage || status.errorMessage),
    /** What each tile takes. */
    access: {
      eligibleForGiftCard,
      isEnrolled,
      locked: !eligibleForGiftCard || isLocked || !isEnrolled,
    },
    retry() {
      dispatch(actions.getGiftCards(true));
      if (status.errorMessage) dispatch(actions.getLoyaltyStatus());
    },
  };
}
