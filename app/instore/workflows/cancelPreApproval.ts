import type { Action } from 'redux';
import { put, select, take, takeEvery } from 'typed-redux-saga';
import { guarded } from '../../base/workflows/guarded';
import { untilSignOut } from '../../base/workflows/untilSignOut';
import { preloadOrders } from '../../orders/store/actions';
import {
  CHANGE_PREFERRED_PAYMENT_METHOD_TO_APPLE_PAY_REQUEST,
  CHANGE_PREFERRED_PAYMENT_METHOD_TO_APPLE_PAY_SUCCESS,
} from '../../payment-methods/apple-pay/store/actions';
import {
  COMPLETE_CARD_ADD_REQUEST,
  COMPLETE_CARD_ADD_SUCCESS,
  cancelCardCvv,
  DELETE_CARD_REQUEST,
  DELETE_CARD_SUCCESS,
  UPDATE_PREFERRED_CARD_REQUEST,
  UPDATE_PREFERRED_CARD_SUCCESS,
} from '../../payment-methods/store/actions';
import {
  getIsCvvEntryRequired,
  getPreferredCard,
  getPreferredPaymentMethod,
} from '../../payment-methods/store/selectors';
import { doCancelPreApprovalRequest } from '../../services/api/inStore';
import { IsLoading } from '../../services/loading/isLoading';
import { request } from '../../services/requestActions';
import { answerTo } from '../../services/workflows/answerTo';
import { meanwhile, readAnew, repeated, untilTold } from '../../services/workflows/readAnew';
import * as preApprovals from '../store/actions';
import type { PreApproval, PreApprovalChannelType } from '../store/records';
import { getChannelType, getCurrentPreApprovalId, getUncancelledId } from '../store/selectors';

/** False when the service didn't say that it is over. */
function* end(preApprovalId: PreApproval['id'], options: { keepsErrors?: boolean } = {}) {
  const args = { preApprovalId, ...options };
  const { isSuccess } = yield* answerTo({
    ...request(
      doCancelPreApprovalRequest,
      [preApprovals.CANCEL_PRE_APPROVAL_SUCCESS, preApprovals.CANCEL_PRE_APPROVAL_FAILURE],
      preApprovalId,
    ),
    successArgs: args,
    failureArgs: args,
  });
  const isOver = (yield* select(getUncancelledId)) !== preApprovalId;
  // It may have paid, and the message of that be lost.
  if (isOver && !isSuccess) yield* put(preloadOrders());
  return isOver;
}

/** In the background, until the service says that it is over: a tap at a terminal would still be paid by it. */
export const endForGood = (id: PreApproval['id']) =>
  meanwhile(function* endUntilTold() {
    function* isOver() {
      if ((yield* select(getUncancelledId)) === id) return yield* end(id, { keepsErrors: true });
      yield* put(preloadOrders()); // a reading has told that it is over, and not how it ended
      return true;
    }
    if (!(yield* isOver())) yield* untilTold(isOver);
  });

/** What the consumer has given up must not pay for them. */
export function* endGivenUp() {
  const id = yield* select(getUncancelledId);
  return id === null || (yield* end(id));
}

/** There is one pre-approval at a time. False when that of another channel could not be cancelled. */
export function* cancelOnChannelChange(channelType: PreApprovalChannelType) {
  const id = yield* select(getCurrentPreApprovalId);
  if (id === undefined || (yield* select(getChannelType)) === channelType) return true;
  const isOver = yield* end(id);
  yield* isOver ? put(preApprovals.setChannelType(channelType)) : endForGood(id);
  return isOver;
}

/** `cardToken`: the card that is chosen or deleted. */
type Cause = Action<string> & { cardToken?: string };

function* handleCancelPreApproval(cause: Cause) {
  const isAskedFor = cause.type === preApprovals.CANCEL_PRE_APPROVAL_REQUEST;
  if (!isAskedFor && (yield* select(getIsCvvEntryRequired))) {
    // The code that is awaited would go out with the token of the card before.
    yield* put(cancelCardCvv());
    return;
  }
  const id = (yield* hasCreationFailed()) ? undefined : yield* select(getCurrentPreApprovalId);
  if (id !== undefined && (isAskedFor || !(yield* select(getPaysAsChosen, cause)))) {
    yield* put(preApprovals.preApprovalGivenUp());
    yield* endForGood(id);
  } else if (isAskedFor) {
    yield* put({ type: preApprovals.CANCEL_PRE_APPROVAL_CANCELLED });
  } else if (id === undefined && (yield* select(getUncancelledId)) === null) {
    // After a restart, or where an approval comes late, the app doesn't know yet what still pays from the former card.
    yield* readAnew([repeated(preApprovals.getCurrentPreApproval())]);
  }
}

/** Whether what was approved takes from the card that pays after this change. */
function getPaysAsChosen(state: StoreState, cause: Cause) {
  const token = state.preApprovals.arrival?.cardToken;
  if (token === undefined) return false;
  if (cause.type === UPDATE_PREFERRED_CARD_REQUEST) return token === cause.cardToken;
  if (cause.type === DELETE_CARD_REQUEST) return token !== cause.cardToken;
  if (cause.type.endsWith('_REQUEST')) return false; // a card that is added, or Apple Pay
  // Made since the press, whose answer came late.
  const isPreferred = token === getPreferredCard(state)?.token;
  return isPreferred && getPreferredPaymentMethod(state) === 'CREDIT_CARD';
}

/** Waits for a creation that is under way. */
function* hasCreationFailed() {
  if (!(yield* select(IsLoading, preApprovals.CREATE_PRE_APPROVAL_FLOW_REQUEST))) return false;
  const { type } = yield* take([
    preApprovals.CREATE_PRE_APPROVAL_FLOW_SUCCESS,
    preApprovals.CREATE_PRE_APPROVAL_FLOW_FAILURE,
  ]);
  return type === preApprovals.CREATE_PRE_APPROVAL_FLOW_FAILURE;
}

export const watchCancelPreApproval = guarded(
  takeEvery,
  [
    preApprovals.CANCEL_PRE_APPROVAL_REQUEST,
    // At the press, as its answer may come late or never; at the answer, for what was approved meanwhile.
    COMPLETE_CARD_ADD_REQUEST,
    COMPLETE_CARD_ADD_SUCCESS,
    DELETE_CARD_REQUEST,
    DELETE_CARD_SUCCESS,
    UPDATE_PREFERRED_CARD_REQUEST,
    UPDATE_PREFERRED_CARD_SUCCESS,
    CHANGE_PREFERRED_PAYMENT_METHOD_TO_APPLE_PAY_REQUEST,
    CHANGE_PREFERRED_PAYMENT_METHOD_TO_APPLE_PAY_SUCCESS,
  ],
  untilSignOut(handleCancelPreApproval),
);
