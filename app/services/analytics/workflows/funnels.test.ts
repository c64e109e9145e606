/*
 * Runs the analytics sagas on lists of actions and checks which events, metrics, traces and
 * captured errors come out. Each test gives tellAnalytics the store slices and flags that differ
 * from the defaults, then compares name and properties in the order of reporting. Errors and
 * traces are read from the shared reports part instead, because tellAnalytics returns events only.
 */
import { beforeEach, expect, test } from 'vitest';
import { tellAnalytics } from '../../../../tests/tellAnalytics';
import { phonePart } from '../../../platform/phonePart';

const { errors, traces } = phonePart('reports');
/**
 * Without this flag the events sent through cardEvent are dropped, so tests of the card channel
 * have to pass it.
 */
const cardEvents = { 'tolvenar-card-au': { logAmplitudeEvent: true } };
const applePay = {
  cards: { preferredPaymentMethod: 'APPLE_PAY' },
  applePay: { applePayAvailability: 'available' },
} as const;
/**
 * The summary and the pre-approval have different ids, so an expected s1 or p1 shows which of the
 * two an event was built from. No channelType is set, and the default is the barcode.
 */
const inBarcode = { preApprovals: { preApprovalSummary: { id: 's1' }, preApproval: { id: 'p1' } } };
const byCard = { preApprovals: { ...inBarcode.preApprovals, channelType: 'CARD' as const } };

// tellAnalytics clears the events itself but neither errors nor traces, which would otherwise add
// up from test to test.
beforeEach(() => {
  errors.set([]);
  traces.set([]);
});

const money = (amount: number) => ({ amount, currency: 'AUD' });
/**
 * The amounts are nested objects here, while contract below expects them flattened to bare numbers
 * and the dates as one JSON string.
 */
const created = {
  type: 'preApprovals/CREATE_PRE_APPROVAL_SUCCESS',
  data: {
    id: 'p2',
    amount: money(400),
    repaymentContract: {
      paymentUpFront: true,
      amountDueToday: money(100),
      amountPerPayment: money(100),
      paymentDates: ['2024-05-01', '2024-05-15'],
    },
  },
};
const contract = {
  id: 'p2',
  revenue: 400,
  currency: 'AUD',
  paymentUpFront: true,
  amountDueToday: 100,
  amountPerPayment: 100,
  paymentDates: '["2024-05-01","2024-05-15"]',
};

test('a pre-approval for the barcode', () => {
  expect(tellAnalytics({ state: { ...inBarcode, ...applePay } }, created)).toEqual([
    ['pre_approval_created', contract],
    ['Barcode Creation', { paymentMethod: 'APPLE_PAY', status: 'Success', pre_approval_id: 'p2' }],
    ['metric_create_pre_approval_flow', { metric: 'success' }],
  ]);
});

test('a pre-approval for the card, right after the identity check', () => {
  const idCheck = { hasPassedIdCheckInCurrentSession: true };
  const start = { state: { ...byCard, ...applePay, idCheck }, flags: cardEvents };
  const category = 'Instore';
  expect(tellAnalytics(start, created)).toEqual([
    ['pre_approval_created_post_id_check', contract],
    [
      'Created Pre-approval',
      { category, paymentMethod: 'APPLE_PAY', status: 'Success', pre_approval_id: 'p2' },
    ],
    ['Activated Card for Apple Pay', { category, pre_approval_id: 'p2' }],
  ]);
  // With the flag off both card events disappear, and the tracker's
  // pre_approval_created_post_id_check is the one that remains.
  expect(tellAnalytics({ ...start, flags: {} }, created)).toHaveLength(1);
});

// A refusal without an error code gives the bare error_unknown, with no pre_approval_error in
// front.
test.each([
  [{ json: { errorCode: 'overdue_payments' } }, 'pre_approval_error_overdue_payments'],
  [undefined, 'error_unknown'],
])('a refused pre-approval: %j', (error, errorCode) => {
  const refused = { type: 'preApprovals/CREATE_PRE_APPROVAL_FAILURE', error };
  // The id is s1, that of the summary: a refused request brings no new pre-approval to name.
  const outcome = { status: 'Failure', errorCode, pre_approval_id: 's1' };
  const metric = ['metric_create_pre_approval_flow', { metric: `failure_${errorCode}` }];
  expect(tellAnalytics({ state: { ...inBarcode, ...applePay } }, refused)).toEqual([
    metric,
    ['Barcode Creation', { ...outcome, paymentMethod: 'APPLE_PAY', channelType: 'BARCODE' }],
  ]);
  // Apple Pay is the preferred method in this first run, and that is what makes the saga capture
  // an exception.
  expect(errors.get()).toHaveLength(1);
  expect(tellAnalytics({ state: byCard, flags: cardEvents }, refused)).toEqual([
    metric,
    ['Created Pre-approval', { ...outcome, category: 'Instore', paymentMethod: 'CREDIT_CARD' }],
  ]);
  // Still one: the second run falls back to CREDIT_CARD, for which no exception is captured. The
  // list was not cleared in between, so a second capture would make it two.
  expect(errors.get()).toHaveLength(1);
});

test.each([
  ['SUCCESS', undefined, { status: 'Success' }],
  [
    'FAILURE',
    { json: { errorCode: 'not_found' } },
    { status: 'Failure', errorCode: 'pre_approval_summary_error_not_found' },
  ],
])('a summary: %s', (outcome, error, properties) => {
  const action = { type: `preApprovals/CREATE_PRE_APPROVAL_SUMMARY_${outcome}`, error };
  expect(tellAnalytics({ flags: { 'enable-card-cache': { enabled: true } } }, action)).toEqual([
    [
      'Created Pre-approval-summary',
      { paymentMethod: 'CREDIT_CARD', channelType: 'BARCODE', cachedCard: true, ...properties },
    ],
  ]);
});

test('the outcome of a purchase by card', () => {
  const flags = { ...cardEvents, 'order-redesign-v1': { enabled: true } };
  const payload = { orderId: '7', merchantName: 'Shoes', orderAmount: money(45) };
  const approval = { category: 'Instore', pre_approval_id: 'p1' };
  const purchase = { ...approval, orderChannel: 'POS_CARD', paymentMethod: 'CREDIT_CARD' };
  // The first approval has no payload and yields nothing. The five expected events come from the
  // other two actions: two from the approval and three from the decline.
  const events = tellAnalytics(
    { state: byCard, flags },
    { type: 'ORDER_APPROVED' },
    { type: 'ORDER_APPROVED', payload },
    { type: 'ORDER_DECLINED', payload: { reason: 'WRONG_PIN' } },
  );
  expect(events).toEqual([
    ['Finished Purchase', { ...purchase, status: 'Success', orderId: '7' }],
    [
      'Viewed Order Approved Popup - V2',
      { ...approval, merchantName: 'Shoes', orderAmount: '$45.00' },
    ],
    ['Finished Purchase', { ...purchase, status: 'Failure' }],
    ['Viewed Order Declined Popup - V2', { ...approval, reason: 'WRONG_PIN' }],
    ['card_purchase_declined', { reason: 'WRONG_PIN' }],
  ]);
});

test('an action that lacks what is read of it spoils nothing', () => {
  const type = 'preApprovals/CREATE_PRE_APPROVAL_SUCCESS';
  // The first action has no data, so taking it apart throws, which accounts for the one captured
  // error. The second has an id but neither amount nor contract and must still be reported, which
  // shows that the watcher outlives the error.
  const events = tellAnalytics({}, { type }, { type, data: { id: 'p3' } });
  expect(events.map(([name]) => name)).toContain('pre_approval_created');
  expect(errors.get()).toHaveLength(1);
});

// The two fields act separately: logAmplitudeEvent decides whether anything is reported, and
// enabled decides which merchant is named.
test.each([
  [{ enabled: true }, []],
  [{ enabled: false, logAmplitudeEvent: true }, ['Stripe', 'Stripe']],
  [{ enabled: true, logAmplitudeEvent: true }, ['World-Pay', 'World-Pay']],
])('Apple Pay tokens with the flag %j', (flag, merchants) => {
  const events = tellAnalytics(
    { flags: { 'apple-pay-world-pay': flag } },
    { type: 'GET_APPLE_PAY_TOKEN_REQUEST' },
    { type: 'GET_APPLE_PAY_TOKEN_FAILURE' },
  );
  // Event names are left open here; the merchant and the number of events are what is compared.
  expect(events).toMatchObject(merchants.map((payment_merchant) => [{}, { payment_merchant }]));
});

const request = { type: 'TOKENIZE_CARD_REQUEST', shouldComplete: true };
/**
 * With shouldComplete false the measurement ends at the reply and does not wait for the card to be
 * saved.
 */
const onlyToken = { ...request, shouldComplete: false };
const replied = (resultCode: number) => ({
  type: 'TOKENIZE_CARD_REQUEST_SUCCESS',
  data: { resultCode },
});
const failed = { type: 'TOKENIZE_CARD_REQUEST_FAILURE' };
const saved = { type: 'COMPLETE_CARD_ADD_SUCCESS' };
const notSaved = { type: 'COMPLETE_CARD_ADD_FAILURE' };

// Code 0 leads to success once the card is saved, or at once when only a token was wanted. Code 21
// fails without any wait for saving, and a failure action without data is counted as unknown.
test.each([
  ['success', 'result_0', [request, replied(0), saved]],
  ['failure_complete_card_0', 'result_0', [request, replied(0), notSaved]],
  ['success', 'result_0', [onlyToken, replied(0)]],
  ['failure_tokenization_21', 'result_21', [request, replied(21)]],
  ['failure_tokenization_unknown', 'result_unknown', [request, failed]],
])('a card for a token: %s after %s', (metric, result, actions) => {
  // The first event comes from preApprovalFunnel, which listens to the same request action.
  expect(tellAnalytics({}, ...actions)).toEqual([
    ['pre_approval_started', {}],
    ['metric_tokenize_card', { metric: result }],
    ['metric_tokenize_card', { metric }],
  ]);
  expect(traces.get()).toMatchObject([{ name: 'tokenize_card', counters: { [result]: 1 } }]);
});

// The event prefers the error code from the response, while the metric's suffix looks at
// resultCode alone. That is why card_expiry goes with the suffix unknown.
test.each([
  [{ resultCode: 21 }, 21, '21'],
  [{ failure: { error: { json: { errorCode: 'card_expiry' } } } }, 'card_expiry', 'unknown'],
])('a refused card: %j', (fields, errorCode, suffix) => {
  expect(tellAnalytics({}, { type: 'TOKENIZE_CARD_FAILURE', ...fields })).toEqual([
    ['Finished Tokenisation', { channelType: 'BARCODE', errorCode, status: 'Failure' }],
    ['metric_create_pre_approval_flow', { metric: `failure_tokenize_error_${suffix}` }],
  ]);
});

test('the wait for a barcode is measured to its end', () => {
  const start = { type: 'preApprovals/CREATE_PRE_APPROVAL_FLOW_REQUEST' };
  tellAnalytics({ state: byCard }, start);
  // In the card channel the saga returns before it starts a trace.
  expect(traces.get()).toEqual([]);
  const cancelled = { type: 'preApprovals/CREATE_PRE_APPROVAL_FLOW_CANCELLED' };
  // Cancelling ends the wait just as success or failure does, and it adds no event of its own
  // here.
  expect(tellAnalytics({ state: inBarcode }, start, cancelled)).toEqual([
    ['Barcode Creation Start', { paymentMethod: 'CREDIT_CARD', pre_approval_id: 's1' }],
  ]);
  expect(traces.get()).toMatchObject([{ name: 'create_pre_approval_flow' }]);
});

// The summary's expiry lies in the past, so its id is not reported, and Apple Pay without a usable
// card gives way to CREDIT_CARD. toEqual ignores properties that are undefined, so the missing
// pre_approval_id needs no mention.
test('neither an expired summary nor an Apple Pay without cards counts', () => {
  const state = {
    preApprovals: { preApprovalSummary: { id: 's1', expiresAt: '2020-01-01T00:00:00Z' } },
    cards: applePay.cards,
    applePay: { applePayAvailability: 'availableNoUsablePaymentMethod' as const },
  };
  expect(
    tellAnalytics({ state }, { type: 'preApprovals/CREATE_PRE_APPROVAL_FLOW_REQUEST' }),
  ).toEqual([['Barcode Creation Start', { paymentMethod: 'CREDIT_CARD' }]]);
});
