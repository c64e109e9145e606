import { select, takeEvery } from 'typed-redux-saga';
import { toCents } from '../../base/cents';
import { getRoute } from '../../base/navigation/activeRoute';
import { NavigationService } from '../../base/navigation/NavigationService';
import { BACK, NAVIGATE, type NavigationRoute } from '../../base/navigation/records';
import { guarded } from '../../base/workflows/guarded';
import { SIGN_OUT_FAILURE, SIGN_OUT_SUCCESS } from '../../login/store/actions';
import { ORDER_PAYMENT_SCHEDULES_SUCCESS } from '../../orders/store/actions';
import { getOrderItemById } from '../../orders/store/selectors';
import { amountOf, instalmentIdsOf, type OpenPayment, orderIdOf, type Payment } from './Payment';

/** A payment whose confirm got no answer: the service may have taken it. */
export interface Doubt {
  payment: OpenPayment;
  /** In cents, just before the confirm. */
  owedBefore: number | undefined;
}

const doubts = new Set<Doubt>();

export const keepInDoubt = (doubt: Doubt) => void doubts.add(doubt);
export const endDoubt = (doubt: Doubt) => void doubts.delete(doubt);
export const endDoubtsOf = (orderId: string) => doubtsOf(orderId).forEach(endDoubt);

const doubtsOf = (orderId: string) =>
  [...doubts].filter(({ payment }) => orderIdOf(payment) === orderId);

const centsOf = (payment: Payment) => toCents(amountOf(payment));

/** The earlier tries at this payment. Another instalment is another payment, though it costs the same. */
export function doubtsAbout(payment: Payment) {
  const ids = instalmentIdsOf(payment).join();
  return doubtsOf(orderIdOf(payment)).filter(
    ({ payment: earlier }) =>
      centsOf(earlier) === centsOf(payment) && (!ids || ids === instalmentIdsOf(earlier).join()),
  );
}

/** To the cent: whatever else has lowered the debt is no proof of this payment. */
export const wasTaken = ({ payment, owedBefore }: Doubt, owed: number | undefined) =>
  owed !== undefined && owedBefore === owed + centsOf(payment);

export const getOwedCents = (orderId: string) => (state: StoreState) => {
  const owed = getOrderItemById(orderId)(state)?.orderSummary?.owed.amount;
  return owed === undefined ? undefined : toCents(owed);
};

const orderRoutes = ['order', 'orderMain', 'orderDetail'];

/** Whoever has seen the order owe less, and pays the same amount again, means a second payment. */
function* endDoubtsShownPaid() {
  if (!doubts.size) return;
  const { routeName, params } = getRoute(NavigationService.state()) as NavigationRoute;
  if (!orderRoutes.includes(routeName)) return;
  const orderId = String(params?.orderId);
  const owed = yield* select(getOwedCents(orderId));
  if (owed === undefined) return;
  doubtsOf(orderId)
    .filter(({ payment, owedBefore = 0 }) => owed + centsOf(payment) <= owedBefore)
    .forEach(endDoubt);
}

export function* watchPaymentsInDoubt(): Generator {
  doubts.clear();
  yield* takeEvery([SIGN_OUT_SUCCESS, SIGN_OUT_FAILURE], () => doubts.clear());
  yield* guarded(
    takeEvery,
    [NAVIGATE, BACK, ORDER_PAYMENT_SCHEDULES_SUCCESS],
    endDoubtsShownPaid,
  )();
}
