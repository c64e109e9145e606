import { type SagaGenerator, select } from 'typed-redux-saga';
import { now } from '../../platform/clock';
import { type ApiError, isRefusal } from '../../services/request/ApiError';
import { readLater } from '../../services/workflows/readAnew';
import { OrderFailPaymentFlowError } from './OrderFailPaymentFlowError';
import { type OpenPayment, orderIdOf, type Payment } from './Payment';
import { confirmOrderPayment, readOwedCents } from './paymentCalls';
import {
  type Doubt,
  doubtOf,
  doubtsAbout,
  doubtsOf,
  endDoubts,
  getOwedCents,
  isOnItsWay,
  isSameMethod,
  keepInDoubt,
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
  // The store's figure may be from before a payment made elsewhere, which would then pass for this one.
  const owed = yield* tryToReadOwed(orderId);
  // An earlier try may have arrived while the consumer was with the bank or Apple Pay.
  if (doubtsAbout(payment).some((doubt) => wasTaken(doubt, owed))) return {};
  return yield* confirm(doubtOf(payment, owed ?? (yield* select(getOwedCents(orderId)))));
}

/** Goes on with an earlier try that got no answer. Gives nothing when the payment is to start afresh. */
export function* resumePayment(payment: Payment): SagaGenerator<Paid | undefined> {
  const orderId = orderIdOf(payment);
  const unanswered = doubtsOf(orderId);
  if (!unanswered.length) return undefined;
  const owed = yield* readOwedCents(orderId);
  const earlier = doubtsAbout(payment);
  if (earlier.some((doubt) => wasTaken(doubt, owed))) return {};
  const taken = unanswered.filter((doubt) => wasTaken(doubt, owed));
  endDoubts(taken);
  if (taken.some(({ isThanked }) => !isThanked)) {
    // The consumer was told that it failed, and may mean this payment in its place.
    yield* reloadOrders(orderId);
    throw new OrderFailPaymentFlowError({ key: 'earlier_payment_made' });
  }
  const same = earlier.find((doubt) => isSameMethod(doubt, payment));
  // The service pays a trace once, however often it is confirmed.
  if (same) return yield* confirm({ ...same, since: now() }, true);
  // Whatever else is paid now would come on top of it.
  if (unanswered.some((doubt) => isOnItsWay(doubt) && !wasTaken(doubt, owed))) {
    throw new OrderFailPaymentFlowError({ key: 'earlier_payment_unanswered' });
  }
  return undefined;
}

function* confirm(doubt: Doubt, isRepeat = false): SagaGenerator<Paid> {
  // Now: a sign-out or the end of the app may come before the answer.
  keepInDoubt(doubt);
  try {
    return { data: yield* confirmOrderPayment(doubt) };
  } catch (error) {
    const wasSent = !(error instanceof OrderFailPaymentFlowError);
    const status = (error as ApiError).error;
    const isRefused = isRefusal(status);
    if (!isRepeat && (!wasSent || isRefused)) {
      endDoubts([doubt]);
      throw error;
    }
    if (!wasSent) throw error;
    if (isRefused && !turnedAway.includes(status)) endDoubts([doubt]);
    else keepInDoubt(doubt); // an order that was opened meanwhile may have ended it
    // A repeat may be refused just because the first has arrived by now.
    const owed = yield* tryToReadOwed(doubt.orderId);
    if (wasTaken(doubt, owed)) return {};
    if (owed === undefined) yield* readLater(readOrdersAnew(doubt.orderId));
    throw error;
  }
}

/** Not signed in, still busy, too many calls: none of these says what became of the first confirm. */
const turnedAway = [401, 409, 429];

function* tryToReadOwed(orderId: string): SagaGenerator<number | undefined> {
  try {
    return yield* readOwedCents(orderId);
  } catch {
    return undefined;
  }
}
