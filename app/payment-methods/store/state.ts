import { autoFill } from '../../base/buildSwitches';
import type { CardError } from './errorMaps';
import type {
  Card,
  CardConfiguration,
  NewCard,
  PaymentMethodKind,
  ScanResult,
  ThreeDSChallenge,
  ThreeDSOrigin,
} from './records';

export interface CardsState {
  /** Every card that any reply held, by token. */
  items: Readonly<Record<string, Card>>;
  /** The last list, then the cards added since. */
  fetchedIds: readonly string[];
  configuration: CardConfiguration;
  isFetching: boolean;
  isPosting: boolean;
  /** A change got no answer. It counts as under way until the next list tells. */
  isInDoubt: boolean;
  /** A list has come since the start or the last deletion. */
  hasDoneFirstFetch: boolean;
  /** The last list was lost, and none has come since. */
  hasListFailed: boolean;
  error: (Partial<CardError> & { message: string }) | null;
  newCard: NewCard;
  preferredPaymentMethod: PaymentMethodKind;
  preferredCardToken: string | null;
  /** The cards that were marked preferred before a change that the service has yet to answer. */
  preferredBeforeChange: readonly string[] | null;
  /** The saved card chosen on a payment screen. */
  existingCardToken: string | null;
  existingCardSecurityCode: string | null;
  newCardTabSelected: boolean;
  /** An in-store payment waits for a security code. */
  isCvvEntryRequired: boolean;
  threeDSChallenge: ThreeDSChallenge | null;
  /** Outlives the challenge: its end is told to this flow. */
  threeDSOrigin: ThreeDSOrigin | null;
  showFailureModal: boolean;
  failureMessage: string | null;
  scanResult: ScanResult | null;
}

declare global {
  interface StoreState {
    cards: CardsState;
  }
}

const testCard: NewCard = {
  cardHolderName: 'Robin Tester',
  cardNumber: '4111111111111111',
  cardExpiryMonth: '12',
  cardExpiryYear: '40',
  cardSecurityCode: '123',
};

export const initialState: CardsState = {
  items: {},
  fetchedIds: [],
  configuration: [],
  isFetching: false,
  isPosting: false,
  isInDoubt: false,
  hasDoneFirstFetch: false,
  hasListFailed: false,
  error: null,
  newCard: autoFill ? testCard : {},
  preferredPaymentMethod: 'CREDIT_CARD',
  preferredCardToken: null,
  preferredBeforeChange: null,
  existingCardToken: null,
  existingCardSecurityCode: null,
  newCardTabSelected: false,
  isCvvEntryRequired: false,
  threeDSChallenge: null,
  threeDSOrigin: null,
  showFailureModal: false,
  failureMessage: null,
  scanResult: null,
};
