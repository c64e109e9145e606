/*
 * Names what can happen to a pre-approval and to its summary, from the first request to expiry,
 * cancelling or redemption, and builds the actions for it. The creators only return plain objects:
 * the requests, countdowns and changes of state are the work of whoever hears them. `as const`
 * keeps each type a literal, so that a reducer can tell the actions apart and knows the fields of
 * each.
 */
import type { ApiError } from '../../services/request/ApiError';
import type {
  PaymentMethodType,
  PreApproval,
  PreApprovalChannelType,
  PreApprovalSummary,
  RedemptionMessage,
} from './records';

// Without a prefix: the loading slice knows a start by the first word of its type.
export const INITIATE_GET_PRE_APPROVAL_SUMMARY_FLOW = 'INITIATE_GET_PRE_APPROVAL_SUMMARY_FLOW';
/**
 * One end for the flow, without a result: whoever waits for it has to read from the store what
 * came of it.
 */
export const GET_PRE_APPROVAL_SUMMARY_FLOW_COMPLETED = 'GET_PRE_APPROVAL_SUMMARY_FLOW_COMPLETED';
export const INITIATE_CREATE_PRE_APPROVAL_SUMMARY_FLOW =
  'INITIATE_CREATE_PRE_APPROVAL_SUMMARY_FLOW';
export const CREATE_PRE_APPROVAL_SUMMARY_FLOW_COMPLETED =
  'CREATE_PRE_APPROVAL_SUMMARY_FLOW_COMPLETED';

/**
 * Action types share one space across the whole store; the prefix keeps these apart from equal
 * names elsewhere.
 */
export const SET_CHANNEL_TYPE = 'preApprovals/SET_CHANNEL_TYPE';
export const GET_CURRENT_PRE_APPROVAL_REQUEST = 'preApprovals/GET_CURRENT_PRE_APPROVAL_REQUEST';
export const GET_CURRENT_PRE_APPROVAL_SUCCESS = 'preApprovals/GET_CURRENT_PRE_APPROVAL_SUCCESS';
export const GET_CURRENT_PRE_APPROVAL_FAILURE = 'preApprovals/GET_CURRENT_PRE_APPROVAL_FAILURE';
export const CREATE_PRE_APPROVAL_SUMMARY_SUCCESS =
  'preApprovals/CREATE_PRE_APPROVAL_SUMMARY_SUCCESS';
export const CREATE_PRE_APPROVAL_SUMMARY_FAILURE =
  'preApprovals/CREATE_PRE_APPROVAL_SUMMARY_FAILURE';
/**
 * The flow encloses the single request below it and has its own end. Between its start and the
 * pre-approval there can be a further step, such as asking for the card's security code.
 */
export const CREATE_PRE_APPROVAL_FLOW_REQUEST = 'preApprovals/CREATE_PRE_APPROVAL_FLOW_REQUEST';
export const CREATE_PRE_APPROVAL_FLOW_SUCCESS = 'preApprovals/CREATE_PRE_APPROVAL_FLOW_SUCCESS';
export const CREATE_PRE_APPROVAL_FLOW_FAILURE = 'preApprovals/CREATE_PRE_APPROVAL_FLOW_FAILURE';
export const CREATE_PRE_APPROVAL_FLOW_CANCELLED = 'preApprovals/CREATE_PRE_APPROVAL_FLOW_CANCELLED';
/**
 * Brings the pre-approval itself, as `data`; the success of the flow carries nothing.
 */
export const CREATE_PRE_APPROVAL_SUCCESS = 'preApprovals/CREATE_PRE_APPROVAL_SUCCESS';
export const CREATE_PRE_APPROVAL_FAILURE = 'preApprovals/CREATE_PRE_APPROVAL_FAILURE';
export const CANCEL_PRE_APPROVAL_REQUEST = 'preApprovals/CANCEL_PRE_APPROVAL_REQUEST';
export const CANCEL_PRE_APPROVAL_SUCCESS = 'preApprovals/CANCEL_PRE_APPROVAL_SUCCESS';
export const CANCEL_PRE_APPROVAL_FAILURE = 'preApprovals/CANCEL_PRE_APPROVAL_FAILURE';
/** There was nothing to cancel. Only the loading slice hears it. */
export const CANCEL_PRE_APPROVAL_CANCELLED = 'preApprovals/CANCEL_PRE_APPROVAL_CANCELLED';
export const PRE_APPROVAL_GIVEN_UP = 'preApprovals/PRE_APPROVAL_GIVEN_UP';
export const PRE_APPROVAL_REMEMBERED = 'preApprovals/PRE_APPROVAL_REMEMBERED';
export const COUNTDOWN_PRE_APPROVAL_EXPIRY = 'preApprovals/COUNTDOWN_PRE_APPROVAL_EXPIRY';
export const PRE_APPROVAL_EXPIRED = 'preApprovals/PRE_APPROVAL_EXPIRED';
export const COUNTDOWN_PRE_APPROVAL_SUMMARY_EXPIRY =
  'preApprovals/COUNTDOWN_PRE_APPROVAL_SUMMARY_EXPIRY';
export const PRE_APPROVAL_SUMMARY_EXPIRED = 'preApprovals/PRE_APPROVAL_SUMMARY_EXPIRED';
export const PRE_APPROVAL_REDEEMED = 'preApprovals/PRE_APPROVAL_REDEEMED';
/**
 * How the redemption turned out, apart from `PRE_APPROVAL_REDEEMED`, which carries the message
 * about it.
 */
export const PRE_APPROVAL_REDEMPTION_SUCCESSFUL = 'preApprovals/PRE_APPROVAL_REDEMPTION_SUCCESSFUL';
export const PRE_APPROVAL_REDEMPTION_FAILED = 'preApprovals/PRE_APPROVAL_REDEMPTION_FAILED';
export const CLEAR_PRE_APPROVAL = 'preApprovals/CLEAR_PRE_APPROVAL';

/** Makes sure that it is known how much may be spent in shops. */
export const initiateGetPreApprovalSummaryFlow = (channelType: PreApprovalChannelType) =>
  ({ type: INITIATE_GET_PRE_APPROVAL_SUMMARY_FLOW, channelType }) as const;
export const getPreApprovalSummaryFlowCompleted = () =>
  ({ type: GET_PRE_APPROVAL_SUMMARY_FLOW_COMPLETED }) as const;

/**
 * Takes no channel, unlike the flow that gets the summary.
 */
export const initiateCreatePreApprovalSummaryFlow = () =>
  ({ type: INITIATE_CREATE_PRE_APPROVAL_SUMMARY_FLOW }) as const;
export const createPreApprovalSummaryFlowCompleted = () =>
  ({ type: CREATE_PRE_APPROVAL_SUMMARY_FLOW_COMPLETED }) as const;

/**
 * Creates nothing by itself. It is enough when the pre-approval already has what the other channel
 * shows, such as a barcode.
 */
export const setChannelType = (channelType: PreApprovalChannelType) =>
  ({ type: SET_CHANNEL_TYPE, channelType }) as const;

/** Asks the service; the selector of this name reads what is known. */
export const getCurrentPreApproval = () => ({ type: GET_CURRENT_PRE_APPROVAL_REQUEST }) as const;

/**
 * Starts the whole flow, not just the one request that its name suggests: its type is the one of
 * the flow.
 */
export const createPreApproval = (
  paymentMethod: PaymentMethodType,
  channelType: PreApprovalChannelType,
) => ({ type: CREATE_PRE_APPROVAL_FLOW_REQUEST, paymentMethod, channelType }) as const;
/** The flow ran to its end, also when the service then refused. */
export const createPreApprovalFlowSuccess = () =>
  ({ type: CREATE_PRE_APPROVAL_FLOW_SUCCESS }) as const;
/**
 * The error is unknown because anything can be thrown on the way, and it may be left out.
 */
export const createPreApprovalFlowFailure = (error?: unknown) =>
  ({ type: CREATE_PRE_APPROVAL_FLOW_FAILURE, error }) as const;
/**
 * The service's own refusal, so the error is required and has a known form. The flow can still end
 * in success after it.
 */
export const createPreApprovalFailure = (error: ApiError) =>
  ({ type: CREATE_PRE_APPROVAL_FAILURE, error }) as const;

/** It pays no more, whenever the service hears of it. */
export const preApprovalGivenUp = () => ({ type: PRE_APPROVAL_GIVEN_UP }) as const;
/** Given up before the app was last closed, or its consumer signed out. */
export const preApprovalRemembered = (preApprovalId: PreApproval['id']) =>
  ({ type: PRE_APPROVAL_REMEMBERED, preApprovalId }) as const;
/**
 * Names no pre-approval, so whoever hears it has to know which one is meant.
 */
export const cancelPreApproval = () => ({ type: CANCEL_PRE_APPROVAL_REQUEST }) as const;

/**
 * Takes along the pre-approval to count for. The expiry that follows names none, so a countdown
 * must not outlast its pre-approval, or it would end the next one.
 */
export const countdownPreApprovalExpiry = (preApproval: PreApproval) =>
  ({ type: COUNTDOWN_PRE_APPROVAL_EXPIRY, preApproval }) as const;
export const preApprovalExpired = () => ({ type: PRE_APPROVAL_EXPIRED }) as const;
/**
 * The same pair for the summary, counted apart from the pre-approval: either can run out while the
 * other still holds.
 */
export const countdownPreApprovalSummaryExpiry = (preApprovalSummary: PreApprovalSummary) =>
  ({ type: COUNTDOWN_PRE_APPROVAL_SUMMARY_EXPIRY, preApprovalSummary }) as const;
export const preApprovalSummaryExpired = () => ({ type: PRE_APPROVAL_SUMMARY_EXPIRED }) as const;

/**
 * Passes the message on as it came, without judging whether the payment succeeded.
 */
export const preApprovalRedeemed = (message: RedemptionMessage) =>
  ({ type: PRE_APPROVAL_REDEEMED, message }) as const;
export const clearPreApproval = () => ({ type: CLEAR_PRE_APPROVAL }) as const;
