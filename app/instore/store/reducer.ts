import { CLEAR_ERROR } from '../../base/workflows/clearError';
import { t } from '../../i18n/translator';
import { GET_TOLVENAR_CARD_FAILURE } from '../../instore-card/store/actions';
import { ORDER_PAYMENT_FLOW_FAILURE, ORDER_PAYMENT_FLOW_SUCCESS } from '../../orders/store/actions';
import {
  CHANGE_PREFERRED_PAYMENT_METHOD_TO_APPLE_PAY_REQUEST,
  CHANGE_PREFERRED_PAYMENT_METHOD_TO_APPLE_PAY_SUCCESS,
  EXCHANGE_APPLE_PAY_TOKEN_FOR_PAYMENT_TOKEN_FAILURE,
} from '../../payment-methods/apple-pay/store/actions';
import {
  COMPLETE_CARD_ADD_REQUEST,
  COMPLETE_CARD_ADD_SUCCESS,
  DELETE_CARD_REQUEST,
  DELETE_CARD_SUCCESS,
  TOKENIZE_CARD_FAILURE,
  TOKENIZE_CARD_REQUEST_FAILURE,
  TOKENIZE_CARD_SUCCESS,
  UPDATE_PREFERRED_CARD_REQUEST,
  UPDATE_PREFERRED_CARD_SUCCESS,
} from '../../payment-methods/store/actions';
import { preApprovalsActionErrorMap as errors } from '../../payment-methods/store/errorMaps';
import type { FailureAction } from '../../services/errorHelpers';
import { isDisconnected, isRefusal, TIMEOUT_ERROR_CODE } from '../../services/request/ApiError';
import * as preApprovals from './actions';
import { endOf, hasEnded } from './endOf';
import type {
  Arrival,
  PreApproval,
  PreApprovalChannelType,
  PreApprovalError,
  PreApprovalSummary,
  RedemptionMessage,
  RepaymentContract,
} from './records';
import { getStanding, isPreApprovalActive } from './selectors';

interface PreApprovalsState {
  preApproval: PreApproval | null;
  /** Stays after its expiry until something clears it. */
  preApprovalSummary: PreApprovalSummary | null;
  /** Of the last pre-approval; the confirmation of a purchase still reads it. */
  repaymentContract: RepaymentContract | null;
  channelType: PreApprovalChannelType;
  error: PreApprovalError | null;
  uncancelledId: PreApproval['id'] | null;
  /** One was asked for, and nothing approved since: what the app doesn't know of may pay from the former one. */
  hasNewMethod: boolean;
  arrival: Arrival | null;
}

declare global {
  interface StoreState {
    preApprovals: PreApprovalsState;
  }
}

interface PreApprovalsAction extends FailureAction {
  data?: unknown;
  channelType?: PreApprovalChannelType;
  failure?: Pick<FailureAction, 'error'>;
  resultCode?: string | number;
  reported?: boolean;
  preApprovalId?: PreApproval['id'];
  /** Nobody waits for the answer: the text on the screen is about something else. */
  keepsErrors?: boolean;
  cardToken?: string;
  standing?: string;
  message?: RedemptionMessage;
}
type Change = Partial<PreApprovalsState> | undefined;

const NO_CONNECTION = 'noConnection';

const noConnection = () => ({ key: NO_CONNECTION, message: t('errors.noConnection') });
/** The service says that a pre-approval is not open any more, or never was. */
const isOver = (key?: string) => key === 'not_found' || key === 'invalid_pre_approval_status';

const initialState: PreApprovalsState = {
  preApproval: null,
  preApprovalSummary: null,
  repaymentContract: null,
  channelType: 'BARCODE',
  error: null,
  uncancelledId: null,
  hasNewMethod: false,
  arrival: null,
};

export function preApprovalsReducer(
  state = initialState,
  action: PreApprovalsAction,
): PreApprovalsState {
  const change = changeOf(state, action) ?? (action.error && failureOf(state, action));
  return change ? { ...state, ...change } : state;
}

function changeOf(state: PreApprovalsState, action: PreApprovalsAction): Change {
  switch (action.type) {
    case preApprovals.SET_CHANNEL_TYPE:
      return { channelType: action.channelType, error: null };
    case preApprovals.GET_CURRENT_PRE_APPROVAL_SUCCESS:
      if (action.standing && action.standing !== getStanding({ preApprovals: state })) return;
      return { ...fetched(state, action.data), error: null };
    case preApprovals.CREATE_PRE_APPROVAL_SUMMARY_SUCCESS:
      return {
        preApprovalSummary: withExpiry(action.data as PreApprovalSummary, state.preApprovalSummary),
        error: null,
      };
    case preApprovals.CREATE_PRE_APPROVAL_SUCCESS:
      return {
        ...(action.data
          ? arriving(state, action.data as PreApproval, {
              ...state.preApprovalSummary,
              cardToken: action.cardToken,
            })
          : holding(null)),
        preApprovalSummary: null,
        hasNewMethod: false,
        error: null,
      };
    case preApprovals.PRE_APPROVAL_GIVEN_UP:
      return { preApproval: null, uncancelledId: state.preApproval?.id ?? state.uncancelledId };
    case preApprovals.PRE_APPROVAL_REMEMBERED:
      return { uncancelledId: state.uncancelledId ?? action.preApprovalId ?? null };
    case preApprovals.CANCEL_PRE_APPROVAL_SUCCESS:
      return cancelled(state, action, true, null);
    case preApprovals.PRE_APPROVAL_REDEMPTION_SUCCESSFUL:
      // The confirmation reads it, also when the app has learned of the purchase before.
      return {
        repaymentContract:
          action.message?.preApproval?.repaymentContract ?? state.repaymentContract,
      };
    case preApprovals.PRE_APPROVAL_EXPIRED:
    case preApprovals.CLEAR_PRE_APPROVAL:
      return { preApproval: null };
    // From the press on: its answer may come late, or never.
    case CHANGE_PREFERRED_PAYMENT_METHOD_TO_APPLE_PAY_REQUEST:
    case CHANGE_PREFERRED_PAYMENT_METHOD_TO_APPLE_PAY_SUCCESS:
    case UPDATE_PREFERRED_CARD_REQUEST:
    case UPDATE_PREFERRED_CARD_SUCCESS:
    case COMPLETE_CARD_ADD_REQUEST:
    case COMPLETE_CARD_ADD_SUCCESS:
    case DELETE_CARD_REQUEST:
    case DELETE_CARD_SUCCESS:
      return { preApprovalSummary: null, hasNewMethod: true };
    case TOKENIZE_CARD_SUCCESS:
      // Without a summary it was for an order.
      return state.preApprovalSummary ? { hasNewMethod: false } : undefined;
    case preApprovals.PRE_APPROVAL_SUMMARY_EXPIRED:
    case ORDER_PAYMENT_FLOW_SUCCESS:
    case ORDER_PAYMENT_FLOW_FAILURE: // may have been taken all the same
      return { preApprovalSummary: null };
    case TOKENIZE_CARD_FAILURE:
      // It was to be saved, and its form has told why it is not.
      if (action.reported) return;
      // The request has told it already: the card is not to blame.
      if (action.resultCode === TIMEOUT_ERROR_CODE && state.error?.key === NO_CONNECTION) return;
      return {
        error: errors.TOKENIZE_CARD_FAILURE(
          action.failure?.error?.json?.errorCode ?? action.resultCode,
        ),
      };
    case CLEAR_ERROR:
      return { error: null };
  }
}

/** Only for requests that were sent: one that a sign-out let go says nothing about the next consumer. */
function failureOf(state: PreApprovalsState, action: PreApprovalsAction): Change {
  const { type, error } = action;
  const key = error.json?.errorCode;
  const toldBy = (tell: (key?: string) => PreApprovalError) =>
    isDisconnected(error) ? noConnection() : tell(key);
  switch (type) {
    case preApprovals.GET_CURRENT_PRE_APPROVAL_FAILURE:
      // What is out stays on offer, and its countdown runs on.
      if (isPreApprovalActive(state.preApproval)) return undefined;
      return { error: toldBy(errors.GET_CURRENT_PRE_APPROVAL_FAILURE) };
    case preApprovals.CREATE_PRE_APPROVAL_SUMMARY_FAILURE:
      return {
        ...holding(null),
        error: {
          ...toldBy(summaryFailure),
          isLasting: true,
          isRefusal: isRefusal(error.error),
        },
      };
    case preApprovals.CREATE_PRE_APPROVAL_FAILURE:
      return { error: toldBy(errors.PRE_APPROVAL_FLOW_FAILURE) };
    case preApprovals.CANCEL_PRE_APPROVAL_FAILURE:
      return cancelled(state, action, isOver(key), toldBy(errors.CANCEL_PRE_APPROVAL_FAILURE));
    case TOKENIZE_CARD_REQUEST_FAILURE:
      return isDisconnected(error) ? { error: noConnection() } : undefined;
    case GET_TOLVENAR_CARD_FAILURE:
      if (error.error === 404) return undefined;
      return {
        error: { key, message: t('preApprovals.reducer.errors.GET_TOLVENAR_CARD_FAILURE.default') },
      };
    case EXCHANGE_APPLE_PAY_TOKEN_FOR_PAYMENT_TOKEN_FAILURE:
      return {
        error: errors.EXCHANGE_APPLE_PAY_TOKEN_FOR_PAYMENT_TOKEN_FAILURE(
          error.json?.data?.card_type ?? error.error?.json?.data?.card_type,
        ),
      };
  }
}

/** Nothing was paid, so nothing timed out on the way to the till. */
function summaryFailure(key?: string) {
  const error = errors.CREATE_PRE_APPROVAL_SUMMARY_FAILURE(key);
  const text = 'preApprovals.reducer.errors.CREATE_PRE_APPROVAL_SUMMARY_FAILURE.timeout_error';
  return key === TIMEOUT_ERROR_CODE ? { ...error, message: t(text) } : error;
}

const holding = (preApproval: PreApproval | null) => ({
  preApproval,
  repaymentContract: preApproval?.repaymentContract ?? null,
});

function fetched(state: PreApprovalsState, reply: unknown): Change {
  const [newest]: (PreApproval | undefined)[] = Array.isArray(reply) ? reply : [];
  const isActive = isPreApprovalActive(newest);
  if (newest?.id === state.uncancelledId) {
    return { ...holding(null), uncancelledId: isActive ? state.uncancelledId : null };
  }
  if (!newest || !isActive) return holding(null);
  const isCurrent = newest.id === state.preApproval?.id;
  if (state.hasNewMethod && !isCurrent) return { ...holding(null), uncancelledId: newest.id };
  const change = arriving(state, newest, isCurrent ? {} : { ...state.preApprovalSummary });
  if (change.arrival.expiresAt && hasEnded(change.arrival)) return holding(null);
  if (isCurrent) return change;
  // A summary makes one pre-approval, and this may be that one.
  return { ...change, preApprovalSummary: null, channelType: newest.barCode ? 'BARCODE' : 'CARD' };
}

/** `source`: what it was made of. */
function arriving({ arrival }: PreApprovalsState, sent: PreApproval, source?: Partial<Arrival>) {
  const known = arrival?.id === sent.id ? arrival : undefined;
  const { renderedHtml, purchasePaymentAgreementDocumentUrl, cardToken } = {
    ...known,
    ...source,
  };
  const expiresAt = sent.expiresAt && endOf(sent, known);
  const isCorrected = expiresAt !== sent.expiresAt;
  const preApproval = isCorrected
    ? { ...sent, expiresAt, barCode: sent.barCode && { ...sent.barCode, expiresAt } }
    : sent;
  return {
    ...holding(preApproval),
    arrival: {
      id: sent.id,
      expiresAt,
      renderedHtml,
      purchasePaymentAgreementDocumentUrl,
      cardToken,
    },
  };
}

/** The answer to a cancel. It may come when another pre-approval is out, which it doesn't touch. */
function cancelled(
  { preApproval, uncancelledId }: PreApprovalsState,
  { preApprovalId = preApproval?.id, keepsErrors }: PreApprovalsAction,
  isOver: boolean,
  error: PreApprovalError | null,
): Change {
  const isCurrent = preApprovalId === preApproval?.id;
  const isGivenUp = preApprovalId === uncancelledId;
  // Another cancel of it was answered before this one.
  if (!isCurrent && !isGivenUp) return undefined;
  const isKept = uncancelledId !== null && !isGivenUp;
  return {
    ...(isCurrent && { preApproval: null, preApprovalSummary: null }),
    uncancelledId: isKept ? uncancelledId : isOver ? null : (preApprovalId ?? null),
    ...(!keepsErrors && { error }),
  };
}

function withExpiry(summary: PreApprovalSummary | undefined, stored: PreApprovalSummary | null) {
  if (!summary) return null;
  // Unlike a code, an offer that the service has prolonged lasts on.
  const known = hasEnded(summary) && stored?.id === summary.id ? stored : undefined;
  return { ...summary, expiresAt: endOf(summary, known) };
}
