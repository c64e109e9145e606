import { createSelector } from 'reselect';
import { inOrder } from '../../base/responseNormalizers';
import { getIsApplePayPossibleAndUsable } from '../apple-pay/store/selectors';
import type { Card, CardConfiguration, ListedCard, PaymentMethodKind } from './records';

const getItems = ({ cards }: StoreState) => cards.items;
const getCardTypesOfOrder = ({ order }: StoreState) =>
  order.items[order.orderToPayId ?? order.currentOrderId ?? '']?.supportedCardTypes;

/** While an order is open or being paid, only the brands that it takes are supported. */
export const getConfiguration = createSelector(
  [({ cards }: StoreState) => cards.configuration, getCardTypesOfOrder],
  (configuration, cardTypes): CardConfiguration => {
    const names = inOrder(cardTypes);
    if (names.length === 0) return configuration;
    return configuration.map((brand) => ({ ...brand, supported: names.includes(brand.name) }));
  },
);

/** The one that expires last comes first. */
export const getCards = createSelector(
  [({ cards }: StoreState) => cards.fetchedIds, getItems, getConfiguration],
  (tokens, items, configuration): ListedCard[] =>
    tokens
      .flatMap((token) => items[token] ?? [])
      .map((card) => ({
        ...card,
        isValid: configuration.find(({ name }) => name === card.brand)?.supported ?? false,
      }))
      .sort((one, other) => Date.parse(other.expiry) - Date.parse(one.expiry) || 0),
);

/** Unlike `hasCards` true also for an empty list. */
export const hasCardList = ({ cards }: StoreState) => cards.hasDoneFirstFetch;
export const getHasListFailed = ({ cards }: StoreState) => cards.hasListFailed;
export const hasCards = (state: StoreState) => getCards(state).length > 0;

export const getExistingCardToken = ({ cards }: StoreState) => cards.existingCardToken;
export const getExistingCardSecurityCode = ({ cards }: StoreState) =>
  cards.existingCardSecurityCode;
export const getNewCardTabSelected = ({ cards }: StoreState) => cards.newCardTabSelected;

/** The saved card chosen on a payment screen. */
export const getSelectedCard = createSelector([getCards, getExistingCardToken], (cards, chosen) =>
  cards.find(({ token }) => token === chosen),
);
export const getIsSelectedCardAllowed = (state: StoreState) =>
  Boolean(getSelectedCard(state)?.allowed);

/** Only once the service has named it; `getDefaultCard` also looks at the list. The action of this name asks for it. */
export const getPreferredCard = ({ cards }: StoreState): Card | null =>
  cards.items[cards.preferredCardToken ?? ''] ?? null;

/** The card that a payment screen starts with. */
export const getDefaultCard = createSelector(
  [getPreferredCard, getCards],
  (named, cards): Card | undefined => named ?? cards.find(({ preferred }) => preferred) ?? cards[0],
);

export const getNewCard = ({ cards }: StoreState) => cards.newCard;
export const getBillingAddress = ({ cards }: StoreState) => cards.newCard.address;

export function getFormattedAddress(state: StoreState) {
  const address = getBillingAddress(state);
  if (!address) return undefined;
  const { street1, street2, city, postcode, country } = address;
  return [street1, street2, city, address.state, postcode, country].filter(Boolean).join(', ');
}

export const getIsFetching = ({ cards }: StoreState) => cards.isFetching;
/** The first list is on its way. A later one takes away neither the cards nor what is typed beside them. */
export const getAwaitsCards = ({ cards }: StoreState) =>
  cards.isFetching && !cards.hasDoneFirstFetch;
/** Also before the first list, and between a deletion and the next. */
export const getIsFirstFetching = ({ cards }: StoreState) =>
  cards.isFetching || !cards.hasDoneFirstFetch;
export const getIsPosting = ({ cards }: StoreState) => cards.isPosting;
export const getError = ({ cards }: StoreState) => cards.error;
export const getErrorMessage = ({ cards }: StoreState) => cards.error?.message;
export const getShowFailureModal = ({ cards }: StoreState) => cards.showFailureModal;
export const getFailureMessage = ({ cards }: StoreState) => cards.failureMessage;

/** As the service has it; `getPreferredPaymentMethod` also asks what this phone can do. */
export const getIsCreditCardPreferred = ({ cards }: StoreState) =>
  cards.preferredPaymentMethod === 'CREDIT_CARD';

/** Apple Pay only counts while this phone can pay with it. */
export const getPreferredPaymentMethod = (state: StoreState): PaymentMethodKind =>
  state.cards.preferredPaymentMethod === 'APPLE_PAY' && getIsApplePayPossibleAndUsable(state)
    ? 'APPLE_PAY'
    : 'CREDIT_CARD';

export const getIsCvvEntryRequired = ({ cards }: StoreState) => cards.isCvvEntryRequired;
export const getScanResult = ({ cards }: StoreState) => cards.scanResult;

export const get3DSChallengeState = ({ cards }: StoreState) => cards.threeDSChallenge;
export const get3DSOriginPath = ({ cards }: StoreState) => cards.threeDSOrigin;
export const get3DSId = ({ cards }: StoreState) => cards.threeDSChallenge?.threeDSId;
