import { call, put, takeEvery } from 'typed-redux-saga';
import { toCents } from '../../base/cents';
import { PAYMENTS_IN_DOUBT } from '../../base/constants/storageKeys';
import { BACK, NAVIGATE } from '../../base/navigation/records';
import { routeInFront } from '../../base/navigation/screenInFront';
import { getState } from '../../base/workflows/dispatch';
import { guarded } from '../../base/workflows/guarded';
import { ORDER_PAYMENT_SCHEDULES_SUCCESS, preloadOrders } from '../../orders/store/actions';
import { earlierPaymentText } from '../../orders/store/failures';
import { getUnpaidPaymentSchedules } from '../../orders/store/orderSchedules';
import type { OrderRecord } from '../../orders/store/records';
import { getIsPostingFor, getOrderItemById } from '../../orders/store/selectors';
import { now } from '../../platform/clock';
import { getItem } from '../../platform/storage';
import { getConsumerId } from '../../profile/store/consumerSelectors';
import { remember } from '../../services/deviceMemory';
import { showToast } from '../../ui/toast/store/actions';
import { instalmentIdsOf, moneyOf, type OpenPayment, orderIdOf, type Payment } from './Payment';

/**
 * A payment whose confirm has no answer: the service may have taken it. Or the order doesn't show it yet. The phone
 * keeps it, as the consumer may sign out or close the app before it is known.
 */
export interface Doubt {
  consumerId: unknown;
  orderId: string;
  /** Empty for an amount of the consumer's own. */
  instalmentIds: string;
  cents: number;
  /** Tells one means of payment from another, and gives none away. */
  methodMark: number;
  traceId: string;
  /** In cents, just before the confirm. Nothing when the service didn't tell. */
  owedBefore?: number;
  /** When its confirm was last sent. */
  since: number;
  /** It was taken, and the consumer knows it. */
  isThanked?: boolean;
}

/** What an order owes. */
export interface Owed {
  cents: number;
  /** The instalments that are known to be unpaid. */
  unpaidIds: readonly string[];
}

/** By then a confirm has arrived or never will, also when the idle hour ended the session. */
const LONGEST = 2 * 3_600_000;

/** The phone waits 16 seconds for a confirm; the service may be busy with it for longer. */
export const LONGEST_ON_ITS_WAY = 90_000;

let doubts: readonly Doubt[] = [];

function keep(next: readonly Doubt[]) {
  doubts = next;
  remember(PAYMENTS_IN_DOUBT, JSON.stringify(doubts));
}

export const doubtOf = (payment: OpenPayment, owedBefore?: number): Doubt => ({
  consumerId: getConsumerId(getState()),
  orderId: orderIdOf(payment),
  instalmentIds: instalmentIdsOf(payment).join(),
  cents: centsOf(payment),
  methodMark: markOf(payment),
  traceId: payment.initResult.traceId,
  owedBefore,
  since: now(),
});

export function keepInDoubt(doubt: Doubt) {
  if (doubts.includes(doubt)) return;
  keep([...doubts.filter(({ traceId }) => traceId !== doubt.traceId), doubt]);
}

export function endDoubts(ended: readonly Doubt[]) {
  if (ended.length) keep(doubts.filter((doubt) => !ended.includes(doubt)));
}
export const endDoubtsOf = (orderId: string) => endDoubts(doubtsOf(orderId));

/** The payment was taken, but the order could not be read: until it has been, its screens ask for the old debt. */
export function keepAsTaken(payment: Payment) {
  const taken = doubtsAbout(payment);
  keep(doubts.map((doubt) => (taken.includes(doubt) ? { ...doubt, isThanked: true } : doubt)));
}

export const doubtsOf = (orderId: string) =>
  ownDoubts().filter((doubt) => doubt.orderId === orderId);

function ownDoubts() {
  const consumerId = getConsumerId(getState());
  return doubts.filter((doubt) => doubt.consumerId === consumerId && !isOver(doubt));
}

/** Also when the clock was set back meanwhile, or what is kept is broken. */
const isOver = ({ since }: Doubt) => !(Math.abs(now() - since) < LONGEST);

export const isOnItsWay = ({ since }: Doubt) => now() - since < LONGEST_ON_ITS_WAY;

const centsOf = (payment: Payment) => toCents(moneyOf(payment).amount);

const markOf = ({ method }: Payment) =>
  [...method].reduce((mark, character) => (mark * 31 + character.charCodeAt(0)) | 0, 0);

/** The earlier tries at this payment. Another instalment is another payment, though it costs the same. */
export function doubtsAbout(payment: Payment) {
  const ids = instalmentIdsOf(payment).join();
  return doubtsOf(orderIdOf(payment)).filter(({ cents, instalmentIds }) =>
    ids ? ids === instalmentIds : cents === centsOf(payment),
  );
}

export const isSameMethod = ({ methodMark }: Doubt, payment: Payment) =>
  methodMark === markOf(payment);

/** To the cent: whatever else has lowered the debt is no proof of this payment. */
export const wasTaken = (doubt: Doubt, owed: Owed | undefined) =>
  mayBeTaken(doubt, owed) && doubt.owedBefore === owed.cents + doubt.cents;

/** Also when something else has lowered the debt, alone or together with this payment. */
export function mayBeTaken(
  { cents, owedBefore = Number.POSITIVE_INFINITY, instalmentIds }: Doubt,
  owed: Owed | undefined,
): owed is Owed {
  if (!owed || owed.cents + cents > owedBefore) return false;
  // Another instalment of the same amount may have been collected.
  const ids = instalmentIds.split(',');
  return !owed.unpaidIds.some((id) => ids.includes(String(id)));
}

export const getOwed = (orderId: string) => (state: StoreState) =>
  owedOf(getOrderItemById(orderId)(state), state);

function owedOf(order: OrderRecord | undefined, state: StoreState): Owed | undefined {
  const owed = order?.orderSummary?.owed.amount;
  if (!order || owed === undefined) return undefined;
  const unpaid = getUnpaidPaymentSchedules(state.order, order.id) ?? [];
  return { cents: toCents(owed), unpaidIds: unpaid.map(({ id }) => id) };
}

/** They tell what an order owes. */
const orderRoutes = ['order', 'orderMain', 'orderDetail', 'orderInstallmentPayment'];
/** They were opened with an order by a screen that does. */
const paymentRoutes = ['orderPayment', 'orderPaymentMain'];

/**
 * Whoever knows that a payment went through, and pays the same amount again, means a second one. The order's screens
 * tell those who were told that it failed; on a payment's screen they hear of it at their next press.
 */
function* endDoubtsShownPaid() {
  if (!doubts.length) return;
  const { routeName = '', params } = routeInFront() ?? {};
  const isPaying = paymentRoutes.includes(routeName);
  if (!isPaying && !orderRoutes.includes(routeName)) return;
  // A screen that was given the order shows it as it was then.
  const order: OrderRecord | undefined =
    params?.order ?? getOrderItemById(String(params?.orderId))(getState());
  // A payment that is under way ends its doubts itself.
  if (!order || getIsPostingFor(order.id)(getState())) return;

  const shown = doubtsOf(order.id).filter(
    (doubt) => wasTaken(doubt, owedOf(order, getState())) && (doubt.isThanked || !isPaying),
  );
  endDoubts(shown);
  if (shown.every(({ isThanked }) => isThanked)) return;
  const message = earlierPaymentText({
    key: 'earlier_payment_made',
    owed: order.orderSummary?.owed,
  });
  yield* put(showToast(message, undefined, true, 'SUCCESS'));
}

/** Its amounts may be from before the payment. */
function* refreshListInFront() {
  const isInFront = routeInFront()?.routeName === 'ordersManagement';
  const isKnownPaid = (doubt: Doubt) => mayBeTaken(doubt, getOwed(doubt.orderId)(getState()));
  if (isInFront && !ownDoubts().every(isKnownPaid)) yield* put(preloadOrders());
}

async function readKept(): Promise<Doubt[]> {
  try {
    const kept = JSON.parse((await getItem(PAYMENTS_IN_DOUBT)) ?? '[]');
    return kept.filter((doubt?: Doubt) => doubt?.traceId);
  } catch {
    return [];
  }
}

export function* watchPaymentsInDoubt(): Generator {
  doubts = yield* call(readKept);
  endDoubts(doubts.filter(isOver));
  yield* guarded(takeEvery, [NAVIGATE, BACK], refreshListInFront)();
  yield* guarded(
    takeEvery,
    [NAVIGATE, BACK, ORDER_PAYMENT_SCHEDULES_SUCCESS],
    endDoubtsShownPaid,
  )();
}
