import dayjs from 'dayjs';
import {
  call,
  put,
  type SagaGenerator,
  select,
  take,
  takeEvery,
  takeLatest,
} from 'typed-redux-saga';
import { fromHere, type Here } from '../../base/navigation/fromHere';
import type { ParamsOf } from '../../base/navigation/routes';
import { guarded } from '../../base/workflows/guarded';
import { untilSignOut } from '../../base/workflows/untilSignOut';
import { t } from '../../i18n/translator';
import * as orders from '../../orders/store/actions';
import { getHasBegunTwice } from '../../orders/store/selectors';
import { eventName } from '../../services/analytics/eventName';
import { ProductAnalytics } from '../../services/analytics/ProductAnalytics';
import { doChangePaymentDate, doCheckCanChangePaymentDate } from '../../services/api/orders';
import { getOrderRedesignV1Enabled } from '../../services/flags/store/selectors';
import { request } from '../../services/requestActions';
import { answerTo } from '../../services/workflows/answerTo';
import { errand } from '../../services/workflows/errand';
import { showToast } from '../../ui/toast/store/actions';

const FINISHED = 'Order - Finished Change Schedule';

const pickerOf = (isRedesign: boolean) =>
  isRedesign ? 'paymentReschedulerNew' : 'paymentRescheduler';

function* doPaymentRescheduleAvailabilityCheck({
  nextPayment,
  orderTitle: title,
}: ReturnType<typeof orders.doPaymentRescheduleCheck>): SagaGenerator<void> {
  const here = yield* call(oncePressed);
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
  const paymentDateOptions = daysIn(data?.newPaymentDateOptions);
  if (paymentDateOptions.length === 0) {
    showRefusal(here, isRedesign, { error: error?.json?.errorCode, title });
    return;
  }
  here.leadOn(pickerOf(isRedesign), {
    paymentDateOptions,
    paymentScheduleId: nextPayment.id,
    title,
  });
}

/** The sheet that asks closes in the same breath. */
const oncePressed = () => Promise.resolve().then(fromHere);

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
  // A second request would move the date again.
  if (yield* select(getHasBegunTwice(paymentScheduleId))) return;
  const isRedesign = yield* select(getOrderRedesignV1Enabled);
  const hasMoved = ({ order }: StoreState) =>
    order.owingPaymentSchedules[paymentScheduleId]?.dueDate?.format('YYYY-MM-DD') ===
    newPaymentDate;
  const orderId = yield* select(getOrderIdOf(paymentScheduleId));
  const { error, here } = yield* errand(
    request(
      doChangePaymentDate,
      [
        orders.PAYMENT_RESCHEDULE_DATE_REQUEST_SUCCESS,
        orders.PAYMENT_RESCHEDULE_DATE_REQUEST_FAILURE,
      ],
      paymentScheduleId,
      newPaymentDate,
    ),
    {
      readAnew: () => [
        orders.listOwingPaymentSchedules(),
        orders.getAmountDueSummary(),
        ...(orderId ? [orders.reloadOrderPaymentSchedules(orderId)] : []),
      ],
      failure: () => t('orders.paymentReschedulingUnavailable.subheader'),
      isMade: hasMoved,
      *onceMade(here) {
        if (!(yield* select(hasMoved))) yield* take(owingRead);
        ProductAnalytics.logEventWithProps(eventName(FINISHED, isRedesign), { success: true });
        here.goBack();
        const message = t('orders.toast.paymentRescheduled');
        yield* put(isRedesign ? showToast(message, 7000, false, 'SUCCESS') : showToast(message));
      },
    },
  );
  if (error) showRefusal(here, isRedesign, { error: error.json?.errorCode });
  yield* put({ type: orders.PAYMENT_RESCHEDULE_FINISHED, paymentScheduleId });
}

const getOrderIdOf =
  (instalmentId: string) =>
  ({ order }: StoreState) =>
    (order.paymentSchedules[instalmentId] ?? order.owingPaymentSchedules[instalmentId])?.orderId;

const owingRead = [
  orders.LIST_OWING_PAYMENT_SCHEDULES_SUCCESS,
  orders.LIST_OWING_PAYMENT_SCHEDULES_FAILURE,
];

function showRefusal(
  here: Here,
  isRedesign: boolean,
  params: ParamsOf<'paymentReschedulingUnavailable'>,
) {
  ProductAnalytics.logEventWithProps(eventName(FINISHED, isRedesign), {
    success: false,
    reason_code: params.error,
  });
  here.leadOn(
    isRedesign ? 'paymentReschedulingUnavailableNew' : 'paymentReschedulingUnavailable',
    params,
  );
}

export const watchPaymentRescheduleAvailabilityCheck = guarded(
  takeLatest,
  orders.PAYMENT_RESCHEDULE_AVAILABILITY_REQUEST,
  untilSignOut(doPaymentRescheduleAvailabilityCheck),
);

export const watchPaymentReschedule = guarded(
  takeEvery,
  orders.PAYMENT_RESCHEDULE_DATE_REQUEST,
  untilSignOut(doPaymentReschedule),
);
