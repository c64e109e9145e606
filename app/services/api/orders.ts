import { buildKesselCorpUrl } from '../request/addresses';
import { buildConfig } from '../request/buildConfig';
import { parseResponse } from '../request/parseResponse';
import { sendRequest } from '../request/sendRequest';
import {
  type ChangeReply,
  consumerApi,
  get,
  type Id,
  type MaybeRegion,
  path,
  payment,
  post,
  toConsumerApi,
  unseen,
} from './call';

export const doGetOrderRequest = consumerApi((orderId: Id) =>
  get(path`consumers/orders/${orderId}`),
);
/** A page of orders: the first, or the one after `lastOrderId`. */
export const doListOrdersRequest = consumerApi((lastOrderId?: Id) =>
  get(`consumers/orders${lastOrderId ? `?lastOrderId=${encodeURIComponent(lastOrderId)}` : ''}`),
);
export const doFetchOrderPaymentSchedules = consumerApi((orderId: Id) =>
  get(path`consumers/orders/${orderId}/payment-schedules`),
);
export const doFetchOwingPaymentSchedules = consumerApi(() =>
  get('consumers/payment-schedules/owing'),
);
export const doFetchAmountDueSummary = consumerApi(() => get('consumers/amount-due-summary'));

export const doInitOrderPaymentRequest = consumerApi((paymentScheduleId: Id) =>
  unseen(post(path`consumers/payment-schedules/${paymentScheduleId}/card/init`)),
);
export const doInitInstallmentPaymentRequest = consumerApi((paymentScheduleIds: readonly Id[]) =>
  unseen(post('consumers/payment-schedules/card/init', { paymentScheduleIds })),
);
export const doFinalizeOrderPaymentRequest =
  (accessToken: string, region: MaybeRegion, seonDeviceInfo: string) => (traceId: string) => {
    const headers = { 'X-SEON-Device-Info': seonDeviceInfo };
    const call = payment(post('consumers/payment-schedules/card/confirm', { traceId }, headers));
    return toConsumerApi({ ...call, accessToken }, region);
  };
interface Money {
  amount: number | string;
  currency: string;
}
export const doInitPartialPaymentRequest = consumerApi((amount: Money, orderId: Id) =>
  unseen(post(path`consumers/orders/${orderId}/custom-payment/init`, { amount })),
);
export const doConfirmPartialPayment = consumerApi((traceId: string, orderId: Id) =>
  payment(post(path`consumers/orders/${orderId}/custom-payment/confirm`, { traceId })),
);

export const doOrderChangePreferredCard = consumerApi((orderId: Id, cardToken: string) =>
  post(path`consumers/orders/${orderId}/payment-method/${cardToken}`),
);
export const doOrderChangePreferredCardWithApplePay = consumerApi(
  (orderId: Id, paymentSourceId: string) =>
    post(path`consumers/orders/${orderId}/payment-method`, { paymentSourceId }),
);
export const doCheckCanChangePaymentDate = consumerApi((paymentScheduleId: Id) =>
  get(path`consumers/payment-schedules/${paymentScheduleId}/change`),
);
export const doChangePaymentDate = consumerApi((paymentScheduleId: Id, newPaymentDate: string) =>
  post(path`consumers/payment-schedules/${paymentScheduleId}/change`, { newPaymentDate }),
);

export const doOrderRefundAdviceRequest = consumerApi((orderId: Id) =>
  unseen(post(path`consumers/orders/${orderId}/refund-advice`)),
);
export const doGetOrphanedRefundsRequest = consumerApi(() => get('consumers/orphan-refunds'));
export const doGetOrphanedOrdersRequest = consumerApi(({ refundId }: { refundId: Id }) =>
  get(path`consumers/orphan-refunds/${refundId}/orders`),
);
export const doFinaliseOrphanedOrdersRequest = consumerApi(
  ({ orderTransactionId, orphanRefundId }: { orderTransactionId: Id; orphanRefundId: Id }) =>
    post('consumers/orphan-refunds', { orderTransactionId, orphanRefundId }),
);

interface ReturnNotice {
  orderReturnedId: Id;
  orderReturned: boolean;
  returnDate: string;
  returnReason: string;
}
export const doFinaliseOrderReturn = consumerApi(({ orderReturnedId, ...notice }: ReturnNotice) =>
  post(path`consumers/orders/${orderReturnedId}/notify-return`, notice),
);

/** The pictures may take as long as they need. */
export const doReportProblemRequest =
  (accessToken?: string, region?: MaybeRegion) => (orderId: Id, formData: FormData) =>
    sendRequest(
      buildKesselCorpUrl(path`consumers/orders/${orderId}/report-problem`, region),
      buildConfig({ method: 'POST', formData, accessToken }),
    ).then(parseResponse) as Promise<unknown> & ChangeReply;
