import { type FailureAction, makeGetActionError } from '../../services/errorHelpers';
import type { Outcome } from '../../services/request/ApiError';
import * as loyalty from './actions';
import { fieldsOf, readGiftCards, readOffers, readStatus } from './replies';
import { idle, initialState, type LoyaltyState, type RequestState } from './state';

interface LoyaltyAction extends FailureAction {
  outcome?: Outcome;
  data?: unknown;
  isHeldOut?: boolean;
  show?: boolean;
  enrollNPUF?: boolean;
}

export function loyaltyReducer(state = initialState, action: LoyaltyAction): LoyaltyState {
  const change = changeOf(state, action);
  return change ? { ...state, ...change } : state;
}

const fetching = { ...idle, isFetching: true };

function changeOf(state: LoyaltyState, action: LoyaltyAction): Partial<LoyaltyState> | undefined {
  const { status, offers, giftCards, NPUFEnrollment: npuf } = state;
  switch (action.type) {
    case loyalty.GET_LOYALTY_STATUS_REQUEST:
    case loyalty.CHANGE_ENROLLMENT_REQUEST:
      return { status: { ...status, ...fetching } };
    case loyalty.GET_LOYALTY_STATUS_SUCCESS: {
      const { membership, ...programme } = readStatus(action.data);
      return {
        ...programme,
        status: { ...status, ...membership, ...idle },
        isHeldOut: false,
      };
    }
    case loyalty.CHANGE_ENROLLMENT_SUCCESS: {
      const isEnrolled = fieldsOf(action.data).isEnrolled === true;
      return { status: { ...status, isEnrolled, isFetching: false } };
    }
    case loyalty.GET_LOYALTY_STATUS_FAILURE:
      return { status: failed(status, action) };
    case loyalty.CHANGE_ENROLLMENT_FAILURE:
      return { status: ended(status, action) };
    case loyalty.SET_LOYALTY_USER_AS_HELD_OUT:
      return { isHeldOut: action.isHeldOut === true };
    case loyalty.GET_OFFERS_REQUEST:
    case loyalty.ACTIVATE_OFFERS_REQUEST:
      return { offers: { ...offers, ...fetching } };
    case loyalty.GET_OFFERS_SUCCESS:
    case loyalty.ACTIVATE_OFFERS_SUCCESS:
      // A claim whose answer got lost: a reading has brought the offers already.
      if (action.type === loyalty.ACTIVATE_OFFERS_SUCCESS && !action.data)
        return { offers: { ...offers, ...idle } };
      return { offers: { ...idle, ...readOffers(action.data), hasDoneFirstFetch: true } };
    case loyalty.GET_OFFERS_FAILURE:
      return { offers: failed(offers, action) };
    case loyalty.ACTIVATE_OFFERS_FAILURE:
      return { offers: ended(offers, action) };
    case loyalty.GET_GIFT_CARDS_REQUEST:
      return { giftCards: { ...giftCards, ...fetching } };
    case loyalty.GET_GIFT_CARDS_SUCCESS:
      return { giftCards: { ...idle, giftCards: readGiftCards(action.data) } };
    case loyalty.GET_GIFT_CARDS_FAILURE:
      return { giftCards: failed(giftCards, action) };
    case loyalty.UPDATE_HUB_TUTORIAL:
      return { showHubTutorial: action.show === true };
    case loyalty.GET_NPUF_ENROLLMENT_REQUEST:
      return { NPUFEnrollment: { ...npuf, isFetching: true } };
    case loyalty.GET_NPUF_ENROLLMENT_SUCCESS:
    case loyalty.CHANGE_NPUF_ENROLLMENT_SUCCESS: {
      const isEnrolled = fieldsOf(action.data).npufEnrollment === true;
      return { NPUFEnrollment: { isEnrolled, isFetching: false, error: false } };
    }
    case loyalty.GET_NPUF_ENROLLMENT_FAILURE:
      return { NPUFEnrollment: { ...npuf, isFetching: false, error: true } };
    // The switch moves at once, and back when the change is refused. Else it is read anew.
    case loyalty.CHANGE_NPUF_ENROLLMENT_REQUEST:
      return {
        NPUFEnrollment: { ...npuf, isFetching: true, isEnrolled: action.enrollNPUF === true },
      };
    case loyalty.CHANGE_NPUF_ENROLLMENT_FAILURE:
      return {
        NPUFEnrollment: action.error
          ? { ...npuf, isFetching: false, isEnrolled: !npuf.isEnrolled }
          : { ...npuf, isFetching: false, error: true },
      };
    default:
      return undefined;
  }
}

const getActionError = makeGetActionError('loyalty.reducer');

const failed = <Record extends RequestState>(record: Record, action: FailureAction): Record =>
  isOfFormerConsumer(record, action)
    ? record
    : { ...record, ...getActionError(action), isFetching: false };

/** Of a change: without an error a reading tells what became of it. */
const ended = <Record extends RequestState>(record: Record, action: LoyaltyAction): Record =>
  action.error ? failed(record, action) : { ...record, isFetching: action.outcome === 'unknown' };

/** A sign-out lets open requests go without an error, into the emptied slice. */
const isOfFormerConsumer = ({ isFetching }: { isFetching: boolean }, { error }: FailureAction) =>
  !error && !isFetching;
