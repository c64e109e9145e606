import dayjs from 'dayjs';
import { CLEAR_ERROR } from '../../base/workflows/clearError';
import { t } from '../../i18n/translator';
import { GET_TOLVENAR_CARD_FAILURE } from '../../instore-card/store/actions';
import { ORDER_PAYMENT_FLOW_FAILURE, ORDER_PAYMENT_FLOW_SUCCESS } from '../../orders/store/actions';
import {
  CHANGE_PREFERRED_PAYMENT_METHOD_TO_APPLE_PAY_SUCCESS,
  EXCHANGE_APPLE_PAY_TOKEN_FOR_PAYMENT_TOKEN_FAILURE,
} from '../../payment-methods/apple-pay/store/actions';
import {
  COMPLETE_CARD_ADD_SUCCESS,
  TOKENIZE_CARD_FAILURE,
  UPDATE_PREFERRED_CARD_SUCCESS,
} from '../../payment-methods/store/actions';
import { preApprovalsActionErrorMap as errors } from '../../payment-methods/store/errorMaps';
import { now } from '../../platform/clock';
import type { FailureAction } from '../../services/errorHelpers';
import * as preApprovals from './actions';
import type {
  PreApproval,
  PreApprovalChannelType,
  PreApprovalError,
  PreApprovalSummary,
  RepaymentContract,
} from './records';
import { isPreApprovalActive } from './selectors';

interface PreApprovalsState {
  preApproval: PreApproval | null;
  /** Stays after its expiry until something clears it. */
  preApprovalSummary: PreApprovalSummary | null;
  /** Of the last pre-approval; the confirmation of a purchase still reads it. */
  repaymentContract: RepaymentContract | null;
  channelType: PreApprovalChannelType;
  error: PreApprovalError | null;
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
}
type Change = Partial<PreApprovalsState> | undefined;

const SUMMARY_MINUTES = 15;

const initialState: PreApprovalsState = {
  preApproval: null,
  preApprovalSummary: null,
  repaymentContract: null,
  channelType: 'BARCODE',
  error: null,
};

export function preApprovalsReducer(
  state = initialState,
  action: PreApprovalsAction,
): PreApprovalsState {
  const change = changeOf(state, action) ?? (action.error && failureOf(action));
  return change ? { ...state, ...change } : state;
}

function changeOf(state: PreApprovalsState, action: PreApprovalsAction): Change {
  switch (action.type) {
    case preApprovals.SET_CHANNEL_TYPE:
      return { channelType: action.channelType, error: null };
    case preApprovals.GET_CURRENT_PRE_APPROVAL_SUCCESS:
      return { ...fetched(action.data), error: null };
    case preApprovals.CREATE_PRE_APPROVAL_SUMMARY_SUCCESS:
      return {
        preApprovalSummary: withExpiry(action.data as PreApprovalSummary, state.preApprovalSummary),
        error: null,
      };
    case preApprovals.CREATE_PRE_APPROVAL_SUCCESS:
      return { ...holding(action.data as PreApproval), preApprovalSummary: null, error: null };
    case preApprovals.CANCEL_PRE_APPROVAL_SUCCESS:
      return { preApprovalSummary: null, preApproval: null, error: null };
    case preApprovals.PRE_APPROVAL_EXPIRED:
    case preApprovals.CLEAR_PRE_APPROVAL:
      return { preApproval: null };
    case preApprovals.PRE_APPROVAL_SUMMARY_EXPIRED:
    case CHANGE_PREFERRED_PAYMENT_METHOD_TO_APPLE_PAY_SUCCESS:
    case UPDATE_PREFERRED_CARD_SUCCESS:
    case COMPLETE_CARD_ADD_SUCCESS:
    case ORDER_PAYMENT_FLOW_SUCCESS:
    case ORDER_PAYMENT_FLOW_FAILURE: // may have been taken all the same
      return { preApprovalSummary: null };
    case TOKENIZE_CARD_FAILURE:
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
function failureOf({ type, error }: FailureAction): Change {
  const key = error.json?.errorCode;
  switch (type) {
    case preApprovals.GET_CURRENT_PRE_APPROVAL_FAILURE:
      return { error: errors.GET_CURRENT_PRE_APPROVAL_FAILURE(key) };
    case preApprovals.CREATE_PRE_APPROVAL_SUMMARY_FAILURE:
      return { ...holding(null), error: errors.CREATE_PRE_APPROVAL_SUMMARY_FAILURE(key) };
    case preApprovals.CREATE_PRE_APPROVAL_FAILURE:
      return { error: errors.PRE_APPROVAL_FLOW_FAILURE(key) };
    case preApprovals.CANCEL_PRE_APPROVAL_FAILURE:
      return {
        preApprovalSummary: null,
        preApproval: null,
        error: errors.CANCEL_PRE_APPROVAL_FAILURE(key),
      };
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

const holding = (preApproval: PreApproval | null) => ({
  preApproval: preApproval ?? null,
  repaymentContract: preApproval?.repaymentContract ?? null,
});

function fetched(reply: unknown): Change {
  const [newest]: (PreApproval | undefined)[] = Array.isArray(reply) ? reply : [];
  if (!newest || !isPreApprovalActive(newest)) return holding(null);
  return { ...holding(newest), channelType: newest.barCode ? 'BARCODE' : 'CARD' };
}

function withExpiry(summary: PreApprovalSummary | undefined, stored: PreApprovalSummary | null) {
  // One that is just made and past its end tells that the phone's clock runs ahead.
  if (!summary || dayjs(summary.expiresAt ?? null).isAfter(now())) return summary ?? null;
  if (stored && stored.id === summary.id) return { ...summary, expiresAt: stored.expiresAt };
  const end = dayjs(now()).add(SUMMARY_MINUTES, 'minute');
  return { ...summary, expiresAt: end.toISOString().replace(/\.\d+Z$/, 'Z') };
}
