import { isIOS } from '../../base/platformHelpers';
import { scanAndConvertFields, stateFromResponse } from '../../base/responseNormalizers';
import {
  type ConsumerAddress,
  mapToBillingAddress,
  showBillingAddress,
} from '../../profile/store/addresses';
import { defaultError } from '../../services/errorHelpers';
import type { CardsAction } from './CardsAction';
import { validateBillingAddress } from './cardValidators';
import { handleTokenizeCardError } from './errorMaps';
import type { Card, NewCard, ScanResult } from './records';
import { type CardsState, initialState } from './state';

// The changes of the cards slice that take more than a line.

type Change = Partial<CardsState>;

/** What every card has is there, if only as the empty text. */
const complete = (card: Card): Card => ({
  ...card,
  brand: card.brand ?? '',
  truncatedNumber: card.truncatedNumber ?? '',
  expiry: card.expiry ?? '',
});

export function listed({ items, preferredCardToken }: CardsState, { data }: CardsAction): Change {
  const sent: Card[] = Array.isArray(data) ? data.filter((card) => card?.token) : [];
  const cards = sent.map((card) => complete({ ...items[card.token], ...card }));
  const fetchedIds = cards.map(({ token }) => token);
  return {
    ...stateFromResponse<Card>(cards, items, 'token'),
    fetchedIds,
    preferredCardToken:
      cards.find(({ preferred }) => preferred)?.token ??
      fetchedIds.find((token) => token === preferredCardToken) ??
      null,
  };
}

export function preferredReceived({ items }: CardsState, { data }: CardsAction): Change {
  const card = scanAndConvertFields<Card>(data);
  if (!card.token) return {};
  return { items: { ...items, [card.token]: complete(card) }, preferredCardToken: card.token };
}

export function added(state: CardsState, { data }: CardsAction): Change {
  const newCard = withoutCard(state, data?.truncatedNumber);
  if (!data?.token) return { newCard };
  return {
    newCard,
    items: { ...markedPreferred(state, []), [data.token]: complete(data) },
    fetchedIds: [...new Set([...state.fetchedIds, data.token])],
    preferredCardToken: data.token,
  };
}

/** It is gone at once: the list after a deletion may be lost. */
export function deleted(
  { items, fetchedIds, preferredCardToken }: CardsState,
  { cardToken = '' }: CardsAction,
): Change {
  const { [cardToken]: _, ...left } = items;
  return {
    items: left,
    fetchedIds: fetchedIds.filter((token) => token !== cardToken),
    preferredCardToken: preferredCardToken === cardToken ? null : preferredCardToken,
  };
}

export const preferredChosen = (state: CardsState, { cardToken = '' }: CardsAction): Change => ({
  items: markedPreferred(state, [cardToken]),
  preferredBeforeChange:
    state.preferredBeforeChange ??
    Object.values(state.items).flatMap(({ token, preferred }) => (preferred ? [token] : [])),
});

export const preferredRefused = (state: CardsState): Change =>
  state.preferredBeforeChange
    ? { items: markedPreferred(state, state.preferredBeforeChange), preferredBeforeChange: null }
    : {};

const markedPreferred = ({ items }: CardsState, tokens: readonly string[]) =>
  Object.fromEntries(
    Object.entries(items).map(([token, card]) => [
      token,
      { ...card, preferred: tokens.includes(token) },
    ]),
  );

/** Empty but for the address, unless the consumer types another card by now, such as one for an order. */
export function withoutCard({ newCard }: CardsState, lastDigits = ''): NewCard {
  const { address, cardNumber } = newCard;
  if (cardNumber && !cardNumber.endsWith(lastDigits)) return newCard;
  return address === undefined ? initialState.newCard : { ...initialState.newCard, address };
}

export function tokenisationFailed({ reported, failure, resultCode }: CardsAction): Change {
  if (reported) return {};
  const reply = failure?.error?.json ?? failure?.json;
  return { error: handleTokenizeCardError(reply?.errorCode ?? resultCode ?? defaultError) };
}

export function consumerReceived({ newCard }: CardsState, { data }: CardsAction): Change {
  const address = billedTo(data?.profile?.address, data?.countryCode);
  const prefersApplePay = isIOS && data?.preferredPaymentMethod === 'APPLE_PAY';
  return {
    newCard: { ...newCard, address },
    preferredPaymentMethod: prefersApplePay ? 'APPLE_PAY' : 'CREDIT_CARD',
  };
}

/** The first card may be typed before the consumer has been read anew. */
export const profileCreated = ({ newCard }: CardsState, { address }: CardsAction): Change => ({
  newCard: { ...newCard, address: billedTo(address, address?.countryCode) },
});

const billedTo = (home?: ConsumerAddress, countryCode?: string) =>
  home && showBillingAddress(countryCode) ? mapToBillingAddress(home, countryCode) : null;

export function addressChanged(
  { newCard }: CardsState,
  { address: given = {} }: CardsAction,
): Change {
  const address = mapToBillingAddress(given, given.country);
  // A typed one is judged as typed: the stored one has its state in place of a missing city.
  const wasFound = given.line1 !== undefined || given.suburb !== undefined;
  const verdict = validateBillingAddress(wasFound ? address : given);
  return {
    newCard: { ...newCard, address },
    error: verdict.isValid ? null : { message: verdict.description },
  };
}

export const checkStarted = ({ threeDSChallenge }: CardsState, { data }: CardsAction): Change =>
  data?.challengeRequired
    ? { threeDSChallenge: { ...threeDSChallenge, ...data } }
    : { threeDSChallenge: null, threeDSOrigin: null };

export function scanResultOf({ data }: CardsAction): ScanResult {
  if (data?.isMatched === true) return 'match';
  return data?.isRetryable === true ? 'noMatch' : 'limitReached';
}
