import { t } from '../../i18n/translator';
import { now } from '../../platform/clock';
import type { OrderRecord, PaymentScheduleRecord } from './records';

type MaybeOrder = OrderRecord | null | undefined;

const HOUR = 3_600_000;

const owedOf = (order: MaybeOrder) => order?.orderSummary?.owed.amount;

// An order without a summary is neither.
const filters: Record<string, (order: MaybeOrder) => boolean> = {
  ACTIVE: (order) => (owedOf(order) ?? 0) > 0,
  INACTIVE: (order) => (owedOf(order) ?? 1) <= 0,
};

const isGhostCardOrder = (order: MaybeOrder) => order?.source === 'SINGLE_USE_CARD';

function prefixOf(order: OrderRecord) {
  if (isGhostCardOrder(order)) return 'onlineGhostCard';
  return order.channel === 'ONLINE' ? 'online' : 'instore';
}

export const orderUtils = {
  /** "ONLINE # 100001" */
  title: (order: MaybeOrder): string =>
    order ? `${t(`orders.orderNumberPrefix.${prefixOf(order)}`).toUpperCase()} # ${order.id}` : '',

  /** The test for "ACTIVE" or "INACTIVE"; for any other name it accepts everything. */
  filter: (name?: string) => filters[name ?? ''] ?? (() => true),

  /** True while none has a due date: the first is charged as the order ships. */
  checkHasDeferredPaymentSchedules: (schedules?: readonly PaymentScheduleRecord[] | null) =>
    schedules?.every(({ dueDate }) => dueDate === null),

  isGhostCardOrder,

  /** A purchase with a single-use card has its final amount so many hours later. */
  isGhostCardPendingOrder: (order: MaybeOrder, hours: number): boolean =>
    isGhostCardOrder(order) &&
    hours !== 0 &&
    (order?.orderDate?.valueOf() ?? 0) + hours * HOUR > now(),
};
