import { CLEAR_ERROR } from '../../base/workflows/clearError';
import { t } from '../../i18n/translator';
import { CLOSE_ORDER_ERROR_MODAL } from '../../orders/store/actions';
import {
  CREATE_PROFILE_SUCCESS,
  FETCH_CONSUMER_SUCCESS,
} from '../../profile/store/consumerActions';
import { getTolvenarError } from '../../services/errorHelpers';
import { isDisconnected } from '../../services/request/ApiError';
import { CHANGE_PREFERRED_PAYMENT_METHOD_TO_APPLE_PAY_SUCCESS } from '../apple-pay/store/actions';
import * as cards from './actions';
import type { CardsAction } from './CardsAction';
import {
  added,
  addressChanged,
  checkStarted,
  consumerReceived,
  deleted,
  listed,
  preferredChosen,
  preferredReceived,
  preferredRefused,
  profileCreated,
  scanResultOf,
  tokenisationFailed,
  withoutCard,
} from './changes';
import { CardErrorMap, checkFailureText } from './errorMaps';
import { type CardsState, initialState } from './state';
import * as threeDS from './threeDSActions';

const noFailure = { error: null, failureMessage: null, showFailureModal: false };
const checkEnded = { isPosting: false, threeDSChallenge: null };

export function cardsReducer(state = initialState, action: CardsAction): CardsState {
  const change = changeOf(state, action);
  return change ? { ...state, ...change } : state;
}

function changeOf(state: CardsState, action: CardsAction): Partial<CardsState> | undefined {
  switch (action.type) {
    case cards.LIST_CARDS_REQUEST:
      return { isFetching: true, hasListFailed: false, error: null };
    case cards.GET_PREFERRED_CARD_REQUEST:
      return { isFetching: true, error: null };
    case cards.LIST_CARDS_SUCCESS:
      return {
        ...listed(state, action),
        ...doubtEnded(state),
        isFetching: false,
        hasDoneFirstFetch: true,
        hasListFailed: false,
        error: state.hasListFailed ? null : state.error,
      };
    case cards.LIST_CARDS_FAILURE:
      return {
        ...doubtEnded(state),
        isFetching: false,
        hasListFailed: Boolean(action.error),
        error: isDisconnected(action.error)
          ? { message: t('errors.noConnection') }
          : errorOf(action),
      };
    case cards.GET_PREFERRED_CARD_SUCCESS:
      return { ...preferredReceived(state, action), isFetching: false };
    case cards.GET_PREFERRED_CARD_FAILURE:
      return { isFetching: false };
    case cards.FETCH_CARDS_CONFIGURATION_SUCCESS:
      return { isFetching: false, configuration: Array.isArray(action.data) ? action.data : [] };

    case cards.DELETE_CARD_REQUEST:
    case cards.TOKENIZE_CARD_REQUEST:
      return { isPosting: true, error: null };
    case cards.START_CARD_ADD_FAILURE:
    case cards.DELETE_CARD_FAILURE:
      return inDoubt(action) ?? { isPosting: false, error: errorOf(action) };
    case cards.DELETE_CARD_SUCCESS:
      return { ...deleted(state, action), isPosting: false, hasDoneFirstFetch: false, error: null };
    case cards.TOKENIZE_CARD_SUCCESS:
      return { isPosting: false, error: null };
    case cards.TOKENIZE_CARD_FAILURE:
      return { ...tokenisationFailed(action), isPosting: false };
    case cards.COMPLETE_CARD_ADD_REQUEST:
    case threeDS.THREEDS_FINALISE_REQUEST:
      return { isPosting: true };
    case cards.COMPLETE_CARD_ADD_SUCCESS:
      return { ...added(state, action), error: null, isFetching: false, isPosting: false };
    case cards.COMPLETE_CARD_ADD_FAILURE:
      return (
        inDoubt(action) ?? {
          ...failureModal(errorOf(action)?.message),
          isFetching: false,
          isPosting: false,
        }
      );
    case cards.ADD_CARD_SUCCESS:
      return { isPosting: false };

    case cards.UPDATE_PREFERRED_CARD_REQUEST:
      return { ...preferredChosen(state, action), isPosting: true, error: null };
    case cards.UPDATE_PREFERRED_CARD_SUCCESS:
      return {
        isPosting: false,
        preferredCardToken: action.data?.token ?? null,
        preferredBeforeChange: null,
        preferredPaymentMethod: 'CREDIT_CARD',
      };
    case cards.UPDATE_PREFERRED_CARD_FAILURE:
      return (
        inDoubt(action) ?? {
          ...preferredRefused(state),
          isPosting: false,
          error: errorOf(action),
        }
      );
    case CHANGE_PREFERRED_PAYMENT_METHOD_TO_APPLE_PAY_SUCCESS:
      return { preferredPaymentMethod: 'APPLE_PAY' };

    case cards.NEW_CARD_DETAILS_CHANGED:
      return { newCard: { ...state.newCard, ...action.newCard } };
    case cards.RESET_NEW_CARD:
      return { ...noFailure, newCard: withoutCard(state, action.lastDigits) };
    case FETCH_CONSUMER_SUCCESS:
      return consumerReceived(state, action);
    case CREATE_PROFILE_SUCCESS:
      return profileCreated(state, action);
    case cards.UPDATE_BILLING_ADDRESS:
      return addressChanged(state, action);
    case cards.CARD_CLIENT_SIDE_VALIDATION_FAILURE:
      return { error: { key: action.errorKey, message: action.errorMessage ?? '' } };
    case cards.CARD_CLIENT_SIDE_VALIDATION_SUCCESS:
    case cards.RESET_CLIENT_SIDE_VALIDATION:
      return { error: null };
    case CLEAR_ERROR:
    case cards.PAYMENT_ADD_CARD_REQUESTED:
    case cards.CLOSE_FAILURE_MODAL:
    case cards.CARD_FAILURE_TOLD:
    case CLOSE_ORDER_ERROR_MODAL:
      return noFailure;

    case cards.EXISTING_CARD_SELECTED:
      return {
        existingCardToken: action.token ?? null,
        existingCardSecurityCode: null,
        error: null,
      };
    case cards.EXISTING_CARD_SECURITY_CODE_CHANGED:
      return { existingCardSecurityCode: action.securityCode ?? null };
    case cards.USE_EXISTING_PAYMENT_METHOD:
      return { newCardTabSelected: false, error: null };
    case cards.USE_NEW_PAYMENT_METHOD:
      return { newCardTabSelected: true, error: null };

    case threeDS.THREEDS_INIT_REQUEST:
      return { isPosting: true, threeDSOrigin: action.originPath ?? null };
    case threeDS.THREEDS_INIT_REQUEST_SUCCESS:
      return { ...checkStarted(state, action), isPosting: false };
    case threeDS.THREEDS_INIT_REQUEST_FAILURE:
      return { ...checkFailed(action, t('cards.threeDS.initFailed')), threeDSOrigin: null };
    case threeDS.THREEDS_FINALISE_REQUEST_SUCCESS:
      return checkEnded;
    case threeDS.THREEDS_FINALISE_REQUEST_FAILURE:
      return checkFailed(action, checkFailureText(action));
    case threeDS.THREEDS_USER_CANCEL:
      return { ...checkEnded, ...failureModal(t('cards.threeDS.authenticationCancelled')) };

    case cards.CARD_SCAN_REQUEST:
      return { scanResult: null };
    case cards.CARD_SCAN_SUCCESS:
      return { scanResult: scanResultOf(action) };
    case cards.CARD_SCAN_FAILURE:
      return { scanResult: 'other' };
    case cards.CVV_REQUEST:
      return { isCvvEntryRequired: true };
    case cards.CVV_SUBMITTED:
    case cards.CVV_CANCELLED:
      return { isCvvEntryRequired: false };
  }
}

// A failure without `error` was never sent, since its consumer is being signed out: the next one reads no text of it.
const errorOf = (action: CardsAction) =>
  (action.error && getTolvenarError(CardErrorMap, action)) ?? null;

const inDoubt = ({ outcome }: CardsAction) =>
  outcome === 'unknown' ? { isInDoubt: true, preferredBeforeChange: null } : undefined;
const doubtEnded = ({ isInDoubt }: CardsState) =>
  isInDoubt ? { isInDoubt: false, isPosting: false } : {};

const checkFailed = ({ error }: CardsAction, text: string) => ({
  ...checkEnded,
  ...(error && failureModal(text)),
});

const failureModal = (failureMessage?: string) =>
  failureMessage ? { showFailureModal: true, failureMessage } : {};
