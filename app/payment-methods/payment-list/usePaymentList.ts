import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useIsFocused } from '../../base/navigation/useIsFocused';
import { useIsLoading } from '../../services/loading/isLoading';
import { CHANGE_PREFERRED_PAYMENT_METHOD_TO_APPLE_PAY_REQUEST } from '../apple-pay/store/actions';
import {
  getIsApplePayPreferredPaymentMethod,
  getIsApplePayStandardPossibleAndUsable,
} from '../apple-pay/store/selectors';
import { getBankAccountEligibility } from '../bank-accounts/store/actions';
import { hasCardList } from '../store/selectors';
import { useCardList } from './useCardList';
import { useSavePreferred } from './useSavePreferred';

export interface PaymentListOptions {
  /** The button that saves the selection and goes back. */
  showDoneButton?: boolean;
  /** A tap saves at once, and the list stays. */
  saveOnSelect?: boolean;
}

/** What both designs of the profile's list do. A selection is a card's token; none stands for Apple Pay. */
export function usePaymentList(saveOnSelect: boolean) {
  const dispatch = useDispatch();
  const { cards, isLoading } = useCardList();
  const hasList = useSelector(hasCardList);
  const save = useSavePreferred(!saveOnSelect);
  const isFocused = useIsFocused();
  const isApplePayUsable = useSelector(getIsApplePayStandardPossibleAndUsable);
  const isApplePayPreferred = useSelector(getIsApplePayPreferredPaymentMethod);
  const isSavingApplePay = useIsLoading(CHANGE_PREFERRED_PAYMENT_METHOD_TO_APPLE_PAY_REQUEST);
  const stored = isApplePayPreferred ? undefined : cards.find((card) => card.preferred)?.token;

  useEffect(() => {
    if (isFocused) dispatch(getBankAccountEligibility());
  }, [dispatch, isFocused]);

  const [selection, setSelection] = useState(stored);
  /** There is nothing to save then, but who came to choose is done. */
  const [hasAddedFirst, setHasAddedFirst] = useState(false);
  const latest = { cards, stored, isSavingApplePay, hasNone: hasList && cards.length === 0 };
  const [known, setKnown] = useState(latest);
  const isOutdated = known.cards !== cards || known.stored !== stored;
  if (
    isOutdated ||
    known.isSavingApplePay !== isSavingApplePay ||
    known.hasNone !== latest.hasNone
  ) {
    setKnown(latest);
    if (known.hasNone && cards.length) setHasAddedFirst(true);
    // Apple Pay stays marked after its answer only if it is the preference now.
    if (isOutdated || (!isSavingApplePay && !selection)) setSelection(stored);
  }

  return {
    cards,
    isLoading,
    isApplePayUsable,
    isApplePayPreferred,
    selection,
    /** Without a list nobody knows whether a card is. */
    isApplePaySelected: !selection && (hasList || isApplePayPreferred),
    select(token?: string) {
      setSelection(token);
      if (saveOnSelect) save(token);
    },
    canConfirm: (selection !== stored || hasAddedFirst) && !isSavingApplePay,
    confirm: () => save(selection),
  };
}
