/*
 * Turns the actions around a pre-approval into events for the tracker and product analytics and
 * into metrics. Each observe entry maps an action and the state after it to a list of effects,
 * which then run in order. Creation and refusal have functions of their own because their events
 * depend on the channel and the preferred payment method.
 */
import { call } from 'typed-redux-saga';
import { getHasPassedIdCheckInCurrentSession } from '../../../id-check/store/selectors';
import {
  CANCEL_PRE_APPROVAL_SUCCESS,
  CREATE_PRE_APPROVAL_FAILURE,
  CREATE_PRE_APPROVAL_SUCCESS,
  CREATE_PRE_APPROVAL_SUMMARY_FAILURE,
  CREATE_PRE_APPROVAL_SUMMARY_SUCCESS,
} from '../../../instore/store/actions';
import { getChannelType, getCurrentPreApprovalSummary } from '../../../instore/store/selectors';
import {
  CVV_CANCELLED,
  GET_PREFERRED_CARD_FAILURE,
  TOKENIZE_CARD_REQUEST,
} from '../../../payment-methods/store/actions';
import { getPreferredPaymentMethod } from '../../../payment-methods/store/selectors';
import { errorReporter } from '../../../platform/errorReporter';
import { errorText } from '../../../platform/errorText';
import type { Money } from '../../../ui/format/money';
import { getIsTLCardCacheEnabled } from '../../flags/store/selectors';
import type { ApiError } from '../../request/ApiError';
import { EventTracker } from '../EventTracker';
import { cardEvent, metricEvent, outcomeOf, productEvent } from './funnelEvents';
import { observe } from './observe';

interface Failure {
  error?: Partial<ApiError>;
}

/** From the wish to pay in a shop to the approval. */
export const preApprovalFunnel = [
  observe(CANCEL_PRE_APPROVAL_SUCCESS, ({ preApprovalId }: { preApprovalId?: string }) => [
    call(EventTracker.preApprovalCancelled, { id: preApprovalId }),
  ]),
  observe(CVV_CANCELLED, () => [flowMetric('failure_flow_cancelled')]),
  observe(TOKENIZE_CARD_REQUEST, () => [call(EventTracker.preApprovalStarted)]),
  observe(CREATE_PRE_APPROVAL_SUCCESS, preApprovalCreated),
  observe(CREATE_PRE_APPROVAL_FAILURE, preApprovalFailed),
  observe(
    [CREATE_PRE_APPROVAL_SUMMARY_SUCCESS, CREATE_PRE_APPROVAL_SUMMARY_FAILURE],
    (action: Failure & { type: string }, state) => [
      productEvent('Created Pre-approval-summary', {
        paymentMethod: getPreferredPaymentMethod(state),
        channelType: getChannelType(state),
        cachedCard: getIsTLCardCacheEnabled(state),
        ...(outcomeOf(action.type) === 'Success'
          ? { status: 'Success' }
          : { status: 'Failure', errorCode: failureCode('pre_approval_summary_error', action) }),
      }),
    ],
  ),
  observe(GET_PREFERRED_CARD_FAILURE, () => [flowMetric('failure_no_preferred_card')]),
];

/**
 * This const and failureCode stand below the array that uses them. That works because the handlers
 * call them only when an action arrives, after the module has loaded.
 */
const flowMetric = (metric: string) => metricEvent('metric_create_pre_approval_flow', metric);

/**
 * The code overdue_payments with the kind pre_approval_error gives
 * pre_approval_error_overdue_payments. Without a code the kind is left out and the result is plain
 * error_unknown.
 */
const failureCode = (kind: string, { error }: Failure) =>
  error?.json?.errorCode ? `${kind}_${error.json.errorCode}` : 'error_unknown';

/**
 * Fields inside data may be absent and are then reported as undefined, but data itself is
 * required: taking it apart throws when it is missing.
 */
interface Created {
  data: {
    id?: string;
    amount?: Money;
    repaymentContract?: {
      amountDueToday?: Money;
      amountPerPayment?: Money;
      paymentDates?: readonly string[];
    };
  };
}

/**
 * Has to stay a function declaration, as does preApprovalFailed: the array above names both while
 * the module loads, when a const further down could not be read yet.
 */
function preApprovalCreated({ data }: Created, state: StoreState) {
  const { id, amount, repaymentContract } = data;
  // The contract is spread before the three lines that flatten it, so they win: an amountDueToday
  // of 100 AUD becomes the number 100, and the dates become one JSON string. Its other fields,
  // such as paymentUpFront, pass unchanged. Spreading an absent contract adds nothing.
  const properties = {
    id,
    revenue: amount?.amount,
    currency: amount?.currency,
    ...repaymentContract,
    amountDueToday: repaymentContract?.amountDueToday?.amount,
    amountPerPayment: repaymentContract?.amountPerPayment?.amount,
    paymentDates: JSON.stringify(repaymentContract?.paymentDates),
  };
  const created = getHasPassedIdCheckInCurrentSession(state)
    ? EventTracker.preApprovalCreatedPostIdCheck
    : EventTracker.preApprovalCreated;
  const paymentMethod = getPreferredPaymentMethod(state);
  const outcome = { paymentMethod, status: 'Success', pre_approval_id: id };
  // The success metric belongs to this branch alone, whereas preApprovalFailed sends its failure
  // metric for both channels.
  if (getChannelType(state) !== 'CARD') {
    return [
      call(created, properties),
      productEvent('Barcode Creation', outcome),
      flowMetric('success'),
    ];
  }
  return [
    call(created, properties),
    cardEvent('Created Pre-approval', outcome),
    ...(paymentMethod === 'APPLE_PAY'
      ? [cardEvent('Activated Card for Apple Pay', { pre_approval_id: id })]
      : []),
  ];
}

function preApprovalFailed(failure: Failure, state: StoreState) {
  const errorCode = failureCode('pre_approval_error', failure);
  const paymentMethod = getPreferredPaymentMethod(state);
  const channelType = getChannelType(state);
  // The id is taken from the current summary, since a refusal brings no pre-approval, and it is
  // undefined where there is no summary.
  const outcome = {
    paymentMethod,
    status: 'Failure',
    errorCode,
    pre_approval_id: getCurrentPreApprovalSummary(state)?.id,
  };
  // Only Apple Pay refusals are also captured as exceptions, with the text of the error or,
  // without one, the code. channelType is added to the barcode event but not to the card event.
  return [
    flowMetric(`failure_${errorCode}`),
    ...(paymentMethod === 'APPLE_PAY'
      ? [call(errorReporter.captureException, new Error(errorText(failure.error ?? errorCode)))]
      : []),
    channelType === 'CARD'
      ? cardEvent('Created Pre-approval', outcome)
      : productEvent('Barcode Creation', { ...outcome, channelType }),
  ];
}
