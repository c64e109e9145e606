import { type SagaGenerator, select } from 'typed-redux-saga';
import { now } from '../../platform/clock';
import { type ApiError, isRefusal } from '../../services/request/ApiError';
import { meanwhile, readUntilTold } from '../../services/workflows/readAnew';
import { OrderFailPaymentFlowError } from './OrderFailPaymentFlowError';
import { moneyOf, type OpenPayment, orderIdOf, type Payment } from './Payment';
import { confirmOrderPayment, readOwed } from './paymentCalls';
import {
  type Doubt,
  doubtOf,
  doubtsAbout,
  doubtsOf,
  endDoubts,
  getOwed,
  isOnItsWay,
  isSameMethod,
  keepInDoubt,
  LONGEST_ON_ITS_WAY,
  mayBeTaken,
  type Owed,
  wasTaken,
} from './paymentsInDoubt';
import { readOrdersAnew, reloadOrders } from './reloadOrders';

/** The money is taken. `data` is the confirm's reply, if one came. */
export interface Paid {
  data?: unknown;
}

/** Confirms a payment for the first time. Throws unless it is known to be taken. */
export function* takePayment(payment: OpenPayment): SagaGenerator<Paid> {
  const orderId = orderIdOf(payment);
  // Without it nobody could tell later whether a confirm has arrived that got no answer. The store's figure may be from
  // before a payment made elsewhere, which would then pass for this one.
  const owed = yield* readOwed(orderId);
  // An earlier try may have arrived while the consumer was with the bank or Apple Pay.
  if (owed && (yield* hasArrived(payment, owed))) return {};
  return yield* confirm(doubtOf(payment, owed?.cents));
}

/** Goes on with an earlier try that got no answer. Gives nothing when the payment is to start afresh. */
export function* resumePayment(payment: Payment): SagaGenerator<Paid | undefined> {
  const orderId = orderIdOf(payment);
  if (!doubtsOf(orderId).length) return undefined;
  const owed = yield* readOwed(orderId);
  if (!owed) throw new OrderFailPaymentFlowError('The order has no sum.');
  if (yield* hasArrived(payment, owed)) return {};
  const same = doubtsAbout(payment).find((doubt) => isSameMethod(doubt, payment));
  // The service pays a trace once, however often it is confirmed.
  if (same) return yield* confirm({ ...same, since: now() }, true);
  // Whatever else is paid now would come on top of it.
  const unanswered = doubtsOf(orderId);
  if (unanswered.some(isOnItsWay)) {
    throw new OrderFailPaymentFlowError({ key: 'earlier_payment_unanswered' });
  }
  const unclear = unanswered.filter((doubt) => mayBeTaken(doubt, owed));
  if (unclear.length) yield* tellFirst('earlier_payment_unclear', unclear, payment, owed);
  return undefined;
}

/** Whether this very payment has, which was told as failed. Another one that has is told first, and this one stops. */
function* hasArrived(payment: Payment, owed: Owed): SagaGenerator<boolean> {
  const arrived = doubtsOf(orderIdOf(payment)).filter(
    (doubt) => doubt.isThanked || wasTaken(doubt, owed),
  );
  if (!arrived.length) return false;
  if (doubtsAbout(payment).some((doubt) => arrived.includes(doubt) && !doubt.isThanked))
    return true;
  return yield* tellFirst('earlier_payment_made', arrived, payment, owed);
}

/** The consumer reads what is owed now; their next press pays. */
function* tellFirst(
  key: string,
  arrived: readonly Doubt[],
  payment: Payment,
  { cents }: Owed,
): SagaGenerator<never> {
  endDoubts(arrived);
  yield* reloadOrders(orderIdOf(payment));
  const owed = { amount: cents / 100, currency: moneyOf(payment).currency };
  throw new OrderFailPaymentFlowError({ key, owed });
}

function* confirm(doubt: Doubt, isRepeat = false): SagaGenerator<Paid> {
  // Now: a sign-out or the end of the app may come before the answer.
  keepInDoubt(doubt);
  try {
    return { data: yield* confirmOrderPayment(doubt) };
  } catch (error) {
    const { error: status, isUnsent } = error as ApiError;
    const wasSent = !isUnsent && !(error instanceof OrderFailPaymentFlowError);
    const isRefused = isRefusal(status);
    if (!isRepeat && (!wasSent || isRefused)) {
      endDoubts([doubt]);
      throw error;
    }
    if (!wasSent) throw error;
    if (isRefused && !turnedAway.includes(status)) endDoubts([doubt]);
    else keepInDoubt(doubt); // an order that was opened meanwhile may have ended it
    // A repeat may be refused just because the first has arrived by now.
    if (wasTaken(doubt, yield* tryToReadOwed(doubt.orderId))) return {};
    yield* meanwhile(() => readUntilKnown(doubt));
    throw error;
  }
}

/** The confirm may arrive later than the phone waits for it. Until then the screens show the old debt. */
function* readUntilKnown(doubt: Doubt) {
  const readings = readOrdersAnew(doubt.orderId);
  yield* readUntilTold(readings);
  const isShown = wasTaken(doubt, yield* select(getOwed(doubt.orderId)));
  if (!isShown) yield* readUntilTold(readings, LONGEST_ON_ITS_WAY);
}

/** Not signed in, still busy, too many calls: none of these says what became of the first confirm. */
const turnedAway = [401, 409, 429];

function* tryToReadOwed(orderId: string): SagaGenerator<Owed | undefined> {
  try {
    return yield* readOwed(orderId);
  } catch {
    return undefined;
  }
}
