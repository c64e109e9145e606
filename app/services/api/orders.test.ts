import { expect, test, vi } from 'vitest';
import { callsOf, fetch } from './callsOf';
import * as orders from './orders';

const calls = callsOf(orders);

const europe = { to: 'http://europe/v1/consumers', token: true };
const form = new FormData();
form.append('reason', 'torn');

calls(['token', 'EUROPE', 'seon'], europe, [
  ['doGetOrderRequest', ['1/2'], 'GET /orders/1%2F2'],
  ['doListOrdersRequest', [], 'GET /orders'],
  ['doListOrdersRequest', ['7&8'], 'GET /orders?lastOrderId=7%268'],
  ['doFetchOrderPaymentSchedules', [7], 'GET /orders/7/payment-schedules'],
  ['doFetchOwingPaymentSchedules', [], 'GET /payment-schedules/owing'],
  ['doFetchAmountDueSummary', [], 'GET /amount-due-summary'],
  ['doInitOrderPaymentRequest', [7], 'POST /payment-schedules/7/card/init'],
  [
    'doInitInstallmentPaymentRequest',
    [[7, 8]],
    'POST /payment-schedules/card/init',
    { paymentScheduleIds: [7, 8] },
  ],
  [
    'doFinalizeOrderPaymentRequest',
    ['trace'],
    'POST /payment-schedules/card/confirm',
    { traceId: 'trace' },
    { 'x-seon-device-info': 'seon' },
  ],
  [
    'doInitPartialPaymentRequest',
    [{ amount: 12.5, currency: 'GBP' }, 7],
    'POST /orders/7/custom-payment/init',
    { amount: { amount: 12.5, currency: 'GBP' } },
  ],
  [
    'doConfirmPartialPayment',
    ['trace', 7],
    'POST /orders/7/custom-payment/confirm',
    { traceId: 'trace' },
  ],
  ['doOrderChangePreferredCard', [7, 'a/b'], 'POST /orders/7/payment-method/a%2Fb'],
  [
    'doOrderChangePreferredCardWithApplePay',
    [7, 'source'],
    'POST /orders/7/payment-method',
    { paymentSourceId: 'source' },
  ],
  ['doCheckCanChangePaymentDate', [7], 'GET /payment-schedules/7/change'],
  [
    'doChangePaymentDate',
    [7, '2024-03-05'],
    'POST /payment-schedules/7/change',
    { newPaymentDate: '2024-03-05' },
  ],
  ['doOrderRefundAdviceRequest', [7], 'POST /orders/7/refund-advice'],
  ['doGetOrphanedRefundsRequest', [], 'GET /orphan-refunds'],
  ['doGetOrphanedOrdersRequest', [{ refundId: 7 }], 'GET /orphan-refunds/7/orders'],
  [
    'doFinaliseOrphanedOrdersRequest',
    [{ orderTransactionId: 7, orphanRefundId: 8 }],
    'POST /orphan-refunds',
    { orderTransactionId: 7, orphanRefundId: 8 },
  ],
  [
    'doFinaliseOrderReturn',
    [{ orderReturnedId: 7, orderReturned: true, returnDate: 'd', returnReason: 'r' }],
    'POST /orders/7/notify-return',
    { orderReturned: true, returnDate: 'd', returnReason: 'r' },
  ],
]);

calls(['token', 'EUROPE'], { ...europe, type: 'multipart/form-data' }, [
  [
    'doReportProblemRequest',
    ['1/2', form],
    'POST /orders/1%2F2/report-problem',
    expect.stringMatching(/name="reason"\s+torn\s/),
  ],
]);

test('a report may take its time, nothing else may', async () => {
  vi.useFakeTimers();
  let answer = (_: Response) => {};
  fetch.mockReturnValueOnce(
    new Promise((resolve) => {
      answer = resolve;
    }),
  );
  fetch.mockReturnValueOnce(new Promise(() => {}));
  const report = orders.doReportProblemRequest('token', 'EUROPE')(7, form);
  const order = orders.doGetOrderRequest('token', 'EUROPE')(7);
  const tooLate = expect(order).rejects.toMatchObject({ message: 'timeout' });
  await vi.advanceTimersByTimeAsync(60_000);
  await tooLate;
  answer(Response.json({ received: true }));
  expect(await report).toEqual({ received: true });
});
