import dayjs from 'dayjs';
import {
  all,
  put,
  race,
  type SagaGenerator,
  select,
  take,
  takeLatest,
  takeLeading,
} from 'typed-redux-saga';
import { getOpenRoute } from '../../base/navigation/getOpenRoute';
import { leadOn } from '../../base/navigation/leadOn';
import { leave } from '../../base/navigation/leave';
import type { ParamsOf, RouteName } from '../../base/navigation/routes';
import { screenInFront } from '../../base/navigation/screenInFront';
import { guarded } from '../../base/workflows/guarded';
import { untilSignOut } from '../../base/workflows/untilSignOut';
import { t } from '../../i18n/translator';
import * as orders from '../../orders/store/actions';
import { getCurrentOrderId } from '../../orders/store/selectors';
import { eventName } from '../../services/analytics/eventName';
import { ProductAnalytics } from '../../services/analytics/ProductAnalytics';
import { doChangePaymentDate, doCheckCanChangePaymentDate } from '../../services/api/orders';
import { getOrderRedesignV1Enabled } from '../../services/flags/store/selectors';
import { request } from '../../services/requestActions';
import { answerTo } from '../../services/workflows/answerTo';
import { showToast } from '../../ui/toast/store/actions';

const FINISHED = 'Order - Finished Change Schedule';

const pickerOf = (isRedesign: boolean) =>
  isRedesign ? 'paymentReschedulerNew' : 'paymentRescheduler';

function* doPaymentRescheduleAvailabilityCheck({
  nextPayment,
  orderTitle: title,
}: ReturnType<typeof orders.doPaymentRescheduleCheck>): SagaGenerator<void> {
  const { data, error } = yield* answerTo(
    request(
      doCheckCanChangePaymentDate,
      [
        orders.PAYMENT_RESCHEDULE_AVAILABILITY_REQUEST_SUCCESS,
        orders.PAYMENT_RESCHEDULE_AVAILABILITY_REQUEST_FAILURE,
      ],
      nextPayment.id,
    ),
  );
  const isRedesign = yield* select(getOrderRedesignV1Enabled);
  // The sheet that asked has closed itself.
  const order = isRedesign ? 'orderMain' : 'order';
  const paymentDateOptions = daysIn(data?.newPaymentDateOptions);
  if (paymentDateOptions.length === 0) {
    showRefusal(order, isRedesign, { error: error?.json?.errorCode, title });
    return;
  }
  leadOn(order, pickerOf(isRedesign), {
    paymentDateOptions,
    paymentScheduleId: nextPayment.id,
    title,
  });
}

/** Local days, the earliest first. */
const daysIn = (texts: unknown) =>
  (Array.isArray(texts) ? texts : [])
    .map((text) => dayjs(text))
    .filter((day) => day.isValid())
    .sort((one, other) => one.diff(other));

function* doPaymentReschedule({
  paymentScheduleId,
  newPaymentDate,
}: ReturnType<typeof orders.doPaymentRescheduleRequest>): SagaGenerator<void> {
  const isRedesign = yield* select(getOrderRedesignV1Enabled);
  const { isSuccess, error } = yield* answerTo(
    request(
      doChangePaymentDate,
      [
        orders.PAYMENT_RESCHEDULE_DATE_REQUEST_SUCCESS,
        orders.PAYMENT_RESCHEDULE_DATE_REQUEST_FAILURE,
      ],
      paymentScheduleId,
      newPaymentDate,
    ),
  );
  const picker = pickerOf(isRedesign);
  if (!isSuccess) {
    if (screenInFront() !== picker) {
      const refusal = t('orders.paymentReschedulingUnavailable.subheader');
      yield* put(showToast(refusal, undefined, false, 'FAILURE'));
    }
    showRefusal(picker, isRedesign, { error: error?.json?.errorCode });
    return;
  }
  yield* reloadSchedules();
  ProductAnalytics.logEventWithProps(eventName(FINISHED, isRedesign), { success: true });
  // By now it may be open for another order.
  if (getOpenRoute(picker)?.params?.paymentScheduleId === paymentScheduleId) leave(picker);
  yield* put({ type: orders.PAYMENT_RESCHEDULE_FINISHED });
  const message = t('orders.toast.paymentRescheduled');
  yield* put(isRedesign ? showToast(message, 7000, false, 'SUCCESS') : showToast(message));
}

/** Ends when both are there, or one has failed. */
function* reloadSchedules(): SagaGenerator<void> {
  // None when the consumer has left the order meanwhile.
  const orderId = yield* select(getCurrentOrderId);
  yield* all([
    race([
      all([
        take(orders.LIST_OWING_PAYMENT_SCHEDULES_SUCCESS),
        ...(orderId ? [take(orders.ORDER_PAYMENT_SCHEDULES_SUCCESS)] : []),
      ]),
      take([orders.LIST_OWING_PAYMENT_SCHEDULES_FAILURE, orders.ORDER_PAYMENT_SCHEDULES_FAILURE]),
    ]),
    put(orders.listOwingPaymentSchedules()),
    put(orders.getAmountDueSummary()),
    ...(orderId ? [put(orders.reloadOrderPaymentSchedules(orderId))] : []),
  ]);
}

function showRefusal(
  from: RouteName,
  isRedesign: boolean,
  params: ParamsOf<'paymentReschedulingUnavailable'>,
) {
  ProductAnalytics.logEventWithProps(eventName(FINISHED, isRedesign), {
    success: false,
    reason_code: params.error,
  });
  leadOn(
    from,
    isRedesign ? 'paymentReschedulingUnavailableNew' : 'paymentReschedulingUnavailable',
    params,
  );
}

export const watchPaymentRescheduleAvailabilityCheck = guarded(
  takeLatest,
  orders.PAYMENT_RESCHEDULE_AVAILABILITY_REQUEST,
  untilSignOut(doPaymentRescheduleAvailabilityCheck),
);

/** A second request would move the date again. */
export const watchPaymentReschedule = guarded(
  takeLeading,
  orders.PAYMENT_RESCHEDULE_DATE_REQUEST,
  untilSignOut(doPaymentReschedule),
);
