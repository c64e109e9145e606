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
import { isOpen } from '../../base/navigation/isOpen';
import { leave } from '../../base/navigation/leave';
import { NavigationService } from '../../base/navigation/NavigationService';
import type { ParamsOf } from '../../base/navigation/routes';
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
  if (!isOpen(isRedesign ? 'orderMain' : 'order')) return;
  const paymentDateOptions = daysIn(data?.newPaymentDateOptions);
  if (paymentDateOptions.length === 0) {
    showRefusal(isRedesign, { error: error?.json?.errorCode, title });
    return;
  }
  NavigationService.navigate(pickerOf(isRedesign), {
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
  if (!isSuccess) {
    showRefusal(isRedesign, { error: error?.json?.errorCode });
    return;
  }
  yield* reloadSchedules();
  // What is due within 15 or 30 days may have changed, too. Nobody here waits for it.
  yield* put(orders.getAmountDueSummary());
  ProductAnalytics.logEventWithProps(eventName(FINISHED, isRedesign), { success: true });
  const picker = pickerOf(isRedesign);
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

function showRefusal(isRedesign: boolean, params: ParamsOf<'paymentReschedulingUnavailable'>) {
  ProductAnalytics.logEventWithProps(eventName(FINISHED, isRedesign), {
    success: false,
    reason_code: params.error,
  });
  NavigationService.navigate(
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
