import type { ConsumerAddress } from '../../profile/store/addresses';
import type { BillingAddress, Card, CardParams, NewCard } from './records';

export const KEEP_CARD_LIST = 'KEEP_CARD_LIST';
export const LIST_CARDS_REQUEST = 'LIST_CARDS_REQUEST';
export const LIST_CARDS_SUCCESS = 'LIST_CARDS_SUCCESS';
export const LIST_CARDS_FAILURE = 'LIST_CARDS_FAILURE';
export const FETCH_CARDS_CONFIGURATION_REQUEST = 'FETCH_CARDS_CONFIGURATION_REQUEST';
export const FETCH_CARDS_CONFIGURATION_SUCCESS = 'FETCH_CARDS_CONFIGURATION_SUCCESS';
export const FETCH_CARDS_CONFIGURATION_FAILURE = 'FETCH_CARDS_CONFIGURATION_FAILURE';
export const GET_PREFERRED_CARD_REQUEST = 'GET_PREFERRED_CARD_REQUEST';
export const GET_PREFERRED_CARD_SUCCESS = 'GET_PREFERRED_CARD_SUCCESS';
export const GET_PREFERRED_CARD_FAILURE = 'GET_PREFERRED_CARD_FAILURE';
export const UPDATE_PREFERRED_CARD_REQUEST = 'UPDATE_PREFERRED_CARD_REQUEST';
export const UPDATE_PREFERRED_CARD_SUCCESS = 'UPDATE_PREFERRED_CARD_SUCCESS';
export const UPDATE_PREFERRED_CARD_FAILURE = 'UPDATE_PREFERRED_CARD_FAILURE';
export const DELETE_CARD_REQUEST = 'DELETE_CARD_REQUEST';
export const DELETE_CARD_SUCCESS = 'DELETE_CARD_SUCCESS';
export const DELETE_CARD_FAILURE = 'DELETE_CARD_FAILURE';

export const PAYMENT_ADD_CARD_REQUESTED = 'PAYMENT_ADD_CARD_REQUESTED';
export const START_CARD_ADD_SUCCESS = 'START_CARD_ADD_SUCCESS';
export const START_CARD_ADD_FAILURE = 'START_CARD_ADD_FAILURE';
export const TOKENIZE_CARD_REQUEST = 'TOKENIZE_CARD_REQUEST';
export const TOKENIZE_CARD_REQUEST_SUCCESS = 'TOKENIZE_CARD_REQUEST_SUCCESS';
export const TOKENIZE_CARD_REQUEST_FAILURE = 'TOKENIZE_CARD_REQUEST_FAILURE';
/** With `tokeniseCardResult` when the card is only tokenised, with `data` when it is saved too. */
export const TOKENIZE_CARD_SUCCESS = 'TOKENIZE_CARD_SUCCESS';
/** With `resultCode` or `failure`; `reported` when that failure has put up its own text already. */
export const TOKENIZE_CARD_FAILURE = 'TOKENIZE_CARD_FAILURE';
export const COMPLETE_CARD_ADD_REQUEST = 'COMPLETE_CARD_ADD_REQUEST';
export const COMPLETE_CARD_ADD_SUCCESS = 'COMPLETE_CARD_ADD_SUCCESS';
export const COMPLETE_CARD_ADD_FAILURE = 'COMPLETE_CARD_ADD_FAILURE';
export const ADD_CARD_SUCCESS = 'ADD_CARD_SUCCESS';
export const PROFILE_USER_COMPLETE_3DS = 'PROFILE_USER_COMPLETE_3DS';
export const REGISTRATION_USER_COMPLETE_3DS = 'REGISTRATION_USER_COMPLETE_3DS';
export const CLOSE_FAILURE_MODAL = 'CLOSE_FAILURE_MODAL';
export const CARD_FAILURE_TOLD = 'CARD_FAILURE_TOLD';

export const NEW_CARD_DETAILS_CHANGED = 'NEW_CARD_DETAILS_CHANGED';
export const RESET_NEW_CARD = 'RESET_NEW_CARD';
export const UPDATE_BILLING_ADDRESS = 'UPDATE_BILLING_ADDRESS';
export const CARD_CLIENT_SIDE_VALIDATION_REQUEST = 'CARD_CLIENT_SIDE_VALIDATION_REQUEST';
export const CARD_CLIENT_SIDE_VALIDATION_SUCCESS = 'CARD_CLIENT_SIDE_VALIDATION_SUCCESS';
export const CARD_CLIENT_SIDE_VALIDATION_FAILURE = 'CARD_CLIENT_SIDE_VALIDATION_FAILURE';
export const RESET_CLIENT_SIDE_VALIDATION = 'RESET_CLIENT_SIDE_VALIDATION';

export const EXISTING_CARD_SELECTED = 'EXISTING_CARD_SELECTED';
export const EXISTING_CARD_SECURITY_CODE_CHANGED = 'EXISTING_CARD_SECURITY_CODE_CHANGED';
export const USE_EXISTING_PAYMENT_METHOD = 'USE_EXISTING_PAYMENT_METHOD';
export const USE_NEW_PAYMENT_METHOD = 'USE_NEW_PAYMENT_METHOD';

export const CARD_SCAN_REQUEST = 'CARD_SCAN_REQUEST';
export const CARD_SCAN_SUCCESS = 'CARD_SCAN_SUCCESS';
export const CARD_SCAN_FAILURE = 'CARD_SCAN_FAILURE';
export const CVV_REQUEST = 'CVV_REQUEST';
export const CVV_SUBMITTED = 'CVV_SUBMITTED';
export const CVV_CANCELLED = 'CVV_CANCELLED';

/** Loads the consumer's saved cards. */
export const listCards = () => ({ type: LIST_CARDS_REQUEST }) as const;
/** The same for a screen that shows them: while it is open, a list that was lost comes by itself. */
export const keepCardList = (isOpen: boolean) => ({ type: KEEP_CARD_LIST, isOpen }) as const;
export const fetchCardsConfiguration = () => ({ type: FETCH_CARDS_CONFIGURATION_REQUEST }) as const;
/** Asks the service for it. The selector of this name reads the answer. */
export const getPreferredCard = () => ({ type: GET_PREFERRED_CARD_REQUEST }) as const;
export const updatePreferredCard = (cardToken: string, shouldGoBack?: boolean) =>
  ({ type: UPDATE_PREFERRED_CARD_REQUEST, cardToken, shouldGoBack }) as const;
export const deleteCard = (cardToken: string) =>
  ({ type: DELETE_CARD_REQUEST, cardToken }) as const;

/** Checks, tokenises and saves a new card. `callback` runs once it is saved. */
export const paymentAddCard = (
  cardParams: NewCard,
  originPath: 'PROFILE' | 'REGISTRATION',
  callback?: () => void,
) => ({ type: PAYMENT_ADD_CARD_REQUESTED, cardParams, originPath, callback }) as const;
/** Without an address a new addition is started. `shouldComplete` saves the card. */
export const tokenizeCard = (
  cardParams: CardParams,
  shouldComplete: boolean,
  tokenizationUrl?: string,
  traceId?: string,
) =>
  ({ type: TOKENIZE_CARD_REQUEST, cardParams, shouldComplete, tokenizationUrl, traceId }) as const;
export const cardSaved = (card: Card, traceId: string) =>
  ({ type: TOKENIZE_CARD_SUCCESS, data: { ...card, traceId } }) as const;
export const doCloseFailureModal = () => ({ type: CLOSE_FAILURE_MODAL }) as const;
/** A toast has said it: no screen shows it. */
export const cardFailureTold = () => ({ type: CARD_FAILURE_TOLD }) as const;

export const newCardDetailsChanged = (newCard: NewCard) =>
  ({ type: NEW_CARD_DETAILS_CHANGED, newCard }) as const;
/** The billing address stays. With the last digits of a card that was sent, another one stays too: it was typed since. */
export const resetNewCard = (lastDigits?: string) =>
  ({ type: RESET_NEW_CARD, lastDigits }) as const;
/** Takes an address as it was typed or as the search found it. */
export const updateBillingAddress = (address: ConsumerAddress & Partial<BillingAddress>) =>
  ({ type: UPDATE_BILLING_ADDRESS, address }) as const;

export const cardClientSideValidation = (card: NewCard, onlyOnNumber = false) =>
  ({ type: CARD_CLIENT_SIDE_VALIDATION_REQUEST, card, onlyOnNumber }) as const;
export const cardValidationSuccess = () => ({ type: CARD_CLIENT_SIDE_VALIDATION_SUCCESS }) as const;
export const cardValidationFailure = (errorKey: string | undefined, errorMessage: string) =>
  ({ type: CARD_CLIENT_SIDE_VALIDATION_FAILURE, errorKey, errorMessage }) as const;
export const addCardError = (errorMessage: string, errorKey?: string) =>
  cardValidationFailure(errorKey, errorMessage);
export const resetCardErrors = () => ({ type: RESET_CLIENT_SIDE_VALIDATION }) as const;

export const existingCardSelected = (token: string | null) =>
  ({ type: EXISTING_CARD_SELECTED, token }) as const;
export const existingCardSecurityCodeChanged = (securityCode: string | null) =>
  ({ type: EXISTING_CARD_SECURITY_CODE_CHANGED, securityCode }) as const;
export const useExistingPaymentMethod = () => ({ type: USE_EXISTING_PAYMENT_METHOD }) as const;
export const useNewPaymentMethod = () => ({ type: USE_NEW_PAYMENT_METHOD }) as const;

/** Asks whether the card that was held up is the preferred one. */
export const checkScannedCard = (payload: { number?: string; isCardValid?: boolean }) =>
  ({ type: CARD_SCAN_REQUEST, payload }) as const;
export const cvvRequest = () => ({ type: CVV_REQUEST }) as const;
export const submitCardCvv = (value: string) => ({ type: CVV_SUBMITTED, value }) as const;
export const cancelCardCvv = () => ({ type: CVV_CANCELLED }) as const;
