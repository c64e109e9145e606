/*
 * Takes early payments on orders and changes the payment method of an order. A payment has two
 * steps joined by a trace: init checks the amount and stores what is to be paid under a new
 * traceId, then confirm finds it again, checks card and amount, settles and records it. The
 * recorded payments also serve to answer a repeated confirm. The control routes show what was
 * taken and what is still owed, and set the mishap for a payment or a change.
 */
import { z } from 'zod';
import { bankLinksOf } from '../bank-accounts/bankLinks';
import { openTrace, sourceOf, spendTrace, traceOf } from '../cards/traces';
import { cardOf, paymentMethodOf, takeSource, walletOf } from '../cards/wallets';
import { countries } from '../countries';
import type { Call, Family } from '../Family';
import { findOrder } from '../orders/findOrder';
import { describe, type PaymentMethod, summaryOf } from '../orders/ledger';
import { orderBooks } from '../orders/orderBooks';
import { mishaps, refuseAs, upsetChange, upsetPayment } from '../orders/paymentMishaps';
import { amountOf, checkBrand, type Payable, settle } from '../orders/payments';
import { paymentMishaps, refusalsOfChange, type TakenPayment } from '../orders/paymentsControl';
import { money } from '../orders/replies';
import { readBody } from '../readBody';
import { refuse } from '../refuse';
import { lastCaller, signedIn } from '../signedIn';

const PAYMENT = 'payment';
const CARD_CONFIRM = 'consumers/payment-schedules/card/confirm';

/** By their traces, each with the one call that confirms it. */
const openedPayments = () => new Map<string, Payable & { confirmPath: string }>();
/**
 * Kept in the order of taking. Confirm searches it by traceId to recognise a repeat.
 */
const takenPayments = (): TakenPayment[] => [];

/**
 * Ids may come as numbers or strings. The minimum of one matters: with no ids, the test for a
 * matching order would hold for the first order of the consumer.
 */
const chosen = z.object({ paymentScheduleIds: z.array(z.coerce.string()).min(1) });
const custom = z.object({ amount: z.object({ amount: z.coerce.number(), currency: z.string() }) });

/** Paying an order early, and changing what the rest of it is taken from. */
export const orderPayments: Family = (routes, data) => {
  const ordersOf = (c: Call) => data.get(orderBooks)(signedIn(c));
  const orderOf = (c: Call) => findOrder(data, signedIn(c), c.req.param('id'));
  // Looks the order up for the caller first, so another consumer's order is refused before any
  // trace is read.
  const customConfirmOf = (c: Call) => `consumers/orders/${orderOf(c).id}/custom-payment/confirm`;

  function open(c: Call, payable: Payable, confirmPath: string) {
    // Called only for its checks, so that an impossible amount is refused before a trace exists.
    // The result is dropped because confirm works it out anew.
    amountOf(payable);
    const mishap = upsetPayment(data, confirmPath);
    const { url, traceId } = openTrace(c, data, PAYMENT);
    data.get(openedPayments).set(traceId, { ...payable, confirmPath });
    // With this mishap the payment is still opened and stored, and only the url is held back.
    return c.json(mishap === 'no_address' ? { traceId } : { url, traceId });
  }

  function openForInstalments(c: Call, ids: string[]) {
    // One order must hold all the ids. Ids spread over two orders are answered as not found.
    const order =
      ordersOf(c).find(({ instalments }) =>
        ids.every((id) => instalments.some((instalment) => instalment.id === id)),
      ) ?? refuse('not_found', 404);
    // Filtering the order's own list keeps its sequence and drops repeats: ids b, a, b select a
    // and b once each.
    const instalments = order.instalments.filter(({ id }) => ids.includes(id));
    return open(c, { order, instalments }, CARD_CONFIRM);
  }

  /** However often it is asked, a trace pays once and is answered alike. */
  async function confirm(c: Call, path: string) {
    const { traceId } = await readBody(c, z.object({ traceId: z.string() }));
    const trace = traceOf(c, data, traceId);
    const payment = data.get(openedPayments).get(traceId);
    // Covers a trace without a stored payment as well as one sent to the wrong confirm route,
    // since undefined equals no path.
    if (payment?.confirmPath !== path) return refuse('not_found', 404);
    const { account } = trace;
    const answer = ({ orderId, cents }: TakenPayment) =>
      c.json({ traceId, orderId, amount: money(account, cents) });

    // Must precede the use of the trace below, which the first confirm has already spent. From
    // here to the push there is no await, so two confirms of one trace cannot both find nothing
    // and both pay.
    const earlier = data.get(takenPayments).find((taken) => taken.traceId === traceId);
    if (earlier) return answer(earlier);

    const source = sourceOf(trace, PAYMENT);
    if (trace.provokes.refusal) refuseAs(trace.provokes.refusal);
    checkBrand(account, payment.order, source);
    // Worked out again because other payments may have come in since init: 31 opened against 100
    // is refused once only 30 is owed.
    const cents = amountOf(payment);
    // The trace is spent first, as an argument, and settle then gets what spendTrace returns.
    settle(payment, cents, spendTrace(trace, PAYMENT));
    const taken = {
      traceId,
      at: new Date().toISOString(),
      orderId: payment.order.id,
      cents,
      currency: countries[account.countryCode].currency,
      source: describe(source),
    };
    data.get(takenPayments).push(taken);
    return answer(taken);
  }

  // The method comes as a function so that it is fetched only after the order is found and
  // something is owed on it. A change refused earlier never calls it.
  function changeMethod(c: Call, takeMethod: () => PaymentMethod) {
    const order = orderOf(c);
    upsetChange(data);
    if (!summaryOf(order).owed) refuse('no_outstanding_payments');
    const method = takeMethod();
    // Checked before the assignment, so a refused brand leaves the old method in place.
    checkBrand(signedIn(c), order, method);
    order.paymentMethod = method;
    return c.json({});
  }

  routes.post('/v1/consumers/payment-schedules/:id/card/init', (c) =>
    openForInstalments(c, [c.req.param('id')]),
  );
  routes.post('/v1/consumers/payment-schedules/card/init', async (c) =>
    openForInstalments(c, (await readBody(c, chosen)).paymentScheduleIds),
  );
  routes.post('/v1/consumers/orders/:id/custom-payment/init', async (c) => {
    const order = orderOf(c);
    const { amount, currency } = (await readBody(c, custom)).amount;
    // Accepts whole cents only. 40.1 gives 4010 and divides back to 40.1, but 10.125 rounds to
    // 1013, and 10.13 is not what was sent.
    const cents = Math.round(amount * 100);
    if (cents / 100 !== amount || currency !== countries[signedIn(c).countryCode].currency) {
      refuse('precondition_failed', 412);
    }
    return open(c, { order, cents }, customConfirmOf(c));
  });
  routes.post(`/v1/${CARD_CONFIRM}`, (c) => confirm(c, CARD_CONFIRM));
  routes.post('/v1/consumers/orders/:id/custom-payment/confirm', (c) =>
    confirm(c, customConfirmOf(c)),
  );

  routes.post('/v1/consumers/orders/:id/payment-method/:token', (c) =>
    changeMethod(c, () => {
      const token = c.req.param('token');
      // Linked bank accounts are tried first. A token that is not among them is looked up as a
      // card.
      const bankAccount = bankLinksOf(data, signedIn(c)).linked.find(({ id }) => id === token);
      return bankAccount
        ? { token, method: 'ACH_BANK_ACCOUNT', truncatedNumber: bankAccount.numberMask }
        : paymentMethodOf(cardOf(walletOf(data, signedIn(c)), token));
    }),
  );
  routes.post('/v1/consumers/orders/:id/payment-method', async (c) => {
    const { paymentSourceId } = await readBody(c, z.object({ paymentSourceId: z.string() }));
    const wallet = walletOf(data, signedIn(c));
    return changeMethod(c, () => takeSource(wallet, paymentSourceId) ?? refuse('not_found', 404));
  });

  routes.get('/control/order-payments', (c) => c.json(data.get(takenPayments)));
  routes.get('/control/order-payments/open-orders', (c) => {
    // Works from the last caller, not from a sign-in on this request. Before there is one, the
    // list is empty.
    const { account } = data.get(lastCaller);
    return c.json(
      (account ? data.get(orderBooks)(account) : [])
        .map((order) => ({ id: order.id, owedCents: summaryOf(order).owed }))
        .filter(({ owedCents }) => owedCents > 0),
    );
  });
  routes.post('/control/order-payments/next', async (c) => {
    const { mishap } = await readBody(c, z.object({ mishap: z.enum(paymentMishaps) }));
    // There is one place for payments and another for changes, so a second post replaces the
    // mishap set before.
    data.get(mishaps).payment = mishap;
    return c.json({});
  });
  routes.post('/control/order-payments/next-change', async (c) => {
    const { refusal } = await readBody(c, z.object({ refusal: z.enum(refusalsOfChange) }));
    data.get(mishaps).change = refusal;
    return c.json({});
  });
};
