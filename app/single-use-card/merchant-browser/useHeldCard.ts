import { type RefObject, useEffect, useRef } from 'react';
import { useDispatch } from 'react-redux';
import type { ScreenProps } from '../../base/navigation/table';
import { useLatest } from '../../base/useLatest';
import { preApprovalSummaryExpired } from '../../instore/store/actions';
import { preloadOrders } from '../../orders/store/actions';
import type { AutofillHandle } from '../autofill/AutofillWebView';
import { cancelCheckout } from '../model/cancelCheckout';
import { ghostCardMappers } from '../model/ghostCardMappers';
import type { CheckoutTokens } from '../model/records';
import { readAddress } from '../readAddress';
import { domainOf, mayFillAt } from './mayFillAt';
import { showDebugNotice } from './showDebugNotice';
import { useSpentCard } from './useSpentCard';

export type HeldCard = ReturnType<typeof useHeldCard>;

/** Where the card of this visit may go, and how it ends. Its functions may be called long after the drawing. */
export function useHeldCard(
  view: RefObject<AutofillHandle | null>,
  visit: ScreenProps<'ghostCardBrowser'>,
) {
  const { navigation } = visit;
  const latest = useLatest(visit);
  /** Of the page in sight, as the view itself reports it; none while that isn't known. */
  const origin = useRef('');
  const askedAt = useRef(new Set<string>());
  /** The cancels that have no answer yet, by the checkout's token: nobody knows whether these cards still pay. */
  const cancels = useRef(new Map<string | undefined, ReturnType<typeof cancelCheckout>>());
  /** The checkout whose card stands in a form, or has: from then on it may have paid. */
  const filledToken = useRef<string>(undefined);
  const isSpent = useSpentCard(visit.virtualCard ? visit.tokens?.token : undefined);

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

  const shownOrigin = () => origin.current;
  const isAtMerchant = () =>
    mayFillAt(origin.current, latest.current.merchant.url, askedAt.current);

  function write(isAsked: boolean) {
    const { virtualCard, tokens } = latest.current;
    if (!virtualCard || cancels.current.has(tokens?.token) || !isAtMerchant()) return;
    filledToken.current = tokens?.token;
    const payload = ghostCardMappers.mapCreditCardToPellixPayload(virtualCard);
    view.current?.triggerFormFill(payload, origin.current, isAsked);
    showDebugNotice('Form fill triggered');
  }

  /** Drops a card that has paid. Before it stood in a form it can't have. */
  async function dropIfSpent() {
    const { virtualCard, tokens } = latest.current;
    if (!virtualCard || !tokens || filledToken.current !== tokens.token) return;
    if (await isSpent()) drop(tokens);
  }

  /** A newer card stays. */
  function drop(tokens: CheckoutTokens) {
    if (!isHeld(tokens)) return;
    latest.current = { ...latest.current, virtualCard: null, tokens: undefined };
    navigation.setParams({ virtualCard: null, tokens: undefined });
  }

  /** Until an answer tells that the card is live, it is not filled in. */
  function cancel(tokens: CheckoutTokens, send = () => cancelCheckout(tokens)) {
    const running = cancels.current.get(tokens.token);
    if (running) return running;
    const sent = send().then((outcome) => {
      cancels.current.delete(tokens.token);
      if (outcome === 'live') write(false);
      else drop(tokens);
      return outcome;
    });
    cancels.current.set(tokens.token, sent);
    return sent;
  }

  /** Cancels the card of these tokens if it is still held. True when the consumer is to be told that it is gone. */
  async function cancelHeldCard(tokens?: CheckoutTokens) {
    if (!isHeld(tokens) || cancels.current.has(tokens?.token)) return false;
    if (!tokens) return true;
    const outcome = await cancel(tokens, async () => {
      await dropIfSpent();
      return isHeld(tokens) ? cancelCheckout(tokens) : 'gone';
    });
    return outcome === 'cancelled' && navigation.isOpen();
  }

  return {
    /** As the consumer has asked for: whatever stands in the card's fields. */
    fill: () => write(true),
    /** What a new form lacks. */
    async fillByItself() {
      if (filledToken.current) await dropIfSpent();
      write(false);
    },
    /** What a form lacks that the same page has drawn anew. */
    refill: () => write(false),
    isAtMerchant,
    cancel: (tokens: CheckoutTokens) => cancel(tokens),
    cancelHeldCard,
    followAddress({ url, loading }: { url?: string; loading: boolean }) {
      origin.current = readAddress(url)?.origin ?? '';
      if (!loading) dropIfSpent();
    },
    shownOrigin,
    /** Whose page the consumer sees, if it isn't the merchant's own. */
    strangersDomain() {
      const shown = shownOrigin();
      const home = readAddress(latest.current.merchant.url)?.origin ?? '';
      return shown && domainOf(shown) !== domainOf(home) ? domainOf(shown) : undefined;
    },
    /** The consumer has asked for the card on a page of this origin. Where they asked for an earlier one doesn't count. */
    allow(asked: string) {
      if (!latest.current.virtualCard) askedAt.current.clear();
      askedAt.current.add(asked);
    },
  };
}
