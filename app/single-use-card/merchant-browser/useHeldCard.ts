import { type RefObject, useEffect, useRef } from 'react';
import { useDispatch } from 'react-redux';
import type { ScreenProps } from '../../base/navigation/table';
import { preApprovalSummaryExpired } from '../../instore/store/actions';
import { preloadOrders } from '../../orders/store/actions';
import type { AutofillHandle } from '../autofill/AutofillWebView';
import { cancelCheckout } from '../model/cancelCheckout';
import { ghostCardMappers } from '../model/ghostCardMappers';
import type { CheckoutTokens } from '../model/records';
import { readAddress } from '../readAddress';
import { mayFillAt } from './mayFillAt';
import { showDebugNotice } from './showDebugNotice';
import { useLatest } from './useLatest';

export type HeldCard = ReturnType<typeof useHeldCard>;

/** Where the card of this visit may go, and how it ends. Its functions may be called long after the drawing. */
export function useHeldCard(
  view: RefObject<AutofillHandle | null>,
  visit: ScreenProps<'ghostCardBrowser'>,
) {
  const { navigation } = visit;
  const latest = useLatest(visit);
  /** As the view itself reports it. */
  const origin = useRef('');
  const isLoading = useRef(true);
  const askedAt = useRef(new Set<string>());
  const isCancelling = useRef(false);

  // The card may have paid by the time it goes: orders and what may be spent in shops are then asked anew.
  const dispatch = useDispatch();
  const hasCard = Boolean(visit.virtualCard);
  useEffect(() => {
    if (!hasCard) return;
    return () => {
      dispatch(preApprovalSummaryExpired());
      dispatch(preloadOrders());
    };
  }, [dispatch, hasCard]);

  const isHeld = (tokens?: CheckoutTokens) =>
    navigation.isOpen() &&
    Boolean(latest.current.virtualCard) &&
    latest.current.tokens?.token === tokens?.token;

  function fill() {
    const { virtualCard, merchant } = latest.current;
    if (!virtualCard || isCancelling.current) return;
    if (!mayFillAt(origin.current, merchant.url, askedAt.current)) return;
    const payload = ghostCardMappers.mapCreditCardToPellixPayload(virtualCard);
    view.current?.triggerFormFill(payload, origin.current);
    showDebugNotice('Form fill triggered');
  }

  /** A newer card stays. */
  function drop(tokens: CheckoutTokens) {
    if (!isHeld(tokens)) return;
    latest.current = { ...latest.current, virtualCard: null, tokens: undefined };
    navigation.setParams({ virtualCard: null, tokens: undefined });
  }

  /** Cancels the card of these tokens if it is still held. True when the consumer is to be told that it is gone. */
  async function cancelHeldCard(tokens?: CheckoutTokens) {
    if (!isHeld(tokens) || isCancelling.current) return false;
    if (!tokens) return true;
    isCancelling.current = true;
    const isCancelled = await cancelCheckout(tokens, navigation.isOpen);
    isCancelling.current = false;
    if (isCancelled) drop(tokens);
    return isCancelled && navigation.isOpen();
  }

  return {
    fill,
    drop,
    cancelHeldCard,
    followAddress({ url, loading }: { url: string; loading: boolean }) {
      isLoading.current = loading;
      origin.current = readAddress(url)?.origin ?? '';
    },
    /** None during a load: the consumer still sees the page before, and a press means that one. */
    shownOrigin: () => (isLoading.current ? '' : origin.current),
    /** The consumer has asked for the card on a page of this origin. */
    allow: (asked: string) => void askedAt.current.add(asked),
  };
}
