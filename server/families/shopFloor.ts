/*
 * Plays the shop's part in a purchase on the spot, with sales by barcode, QR code or card
 * terminal. A barcode or terminal sale looks for a pre-approval that the consumer already holds,
 * then either redeems it into an order or declines and ends it. A QR sale goes the other way
 * round: it puts an order on a shared list, where it waits to be taken up. Further routes read and
 * change the shop's switches and show what one consumer holds. Callers get a refusal as a normal
 * reply, not as an error.
 */
import { randomUUID } from 'node:crypto';
import { z } from 'zod';
import { accountNamed } from '../accounts';
import type { Family } from '../Family';
import { agreementUrl } from '../instore/agreement';
import {
  activePreApprovalOf,
  approvalsOf,
  FIFTEEN_MINUTES,
  inSeconds,
  type PreApproval,
  preApprovalReply,
  shopSwitches,
  statusOf,
} from '../instore/approvals';
import { qrOrders } from '../instore/qrOrders';
import { redeem, redeemAtTill, tellRedemption } from '../instore/redeem';
import { money, orderReply } from '../orders/replies';
import { storeNames } from '../orders/stores';
import { sendPush } from '../pushOutbox';
import { readBody } from '../readBody';

/**
 * The consumer is the one field that must be given; a bare sale is then 12000 cents, or 120.00, at
 * Otter & Pine. A refusal named here forces a decline whatever the amount.
 */
const sale = z.object({
  consumer: z.string(),
  store: z.enum(storeNames).default('Otter & Pine'),
  cents: z.int().positive().default(12_000),
  refusal: z.string().optional(),
});
const barcodeSale = sale.extend({ code: z.string().optional(), cardBrand: z.string().optional() });
const qrSale = sale.extend({
  outcome: z.enum(['approved', 'expired', 'declined']).default('approved'),
});
const switches = z
  .object({
    asksForCardScan: z.boolean(),
    isFirstPaymentLater: z.boolean(),
    codeSeconds: z.number().positive(),
  })
  .partial();

/** The limits that a terminal names when it declines, in cents. */
const SHOP_MINIMUM = 3500;
const SHOP_MAXIMUM = 150_000;

/** The other side of a purchase in a shop, played by the control panel or a test: tills and terminals. */
export const shopFloor: Family = (routes, data) => {
  routes.get('/control/shop', (c) => c.json({ ...data.get(shopSwitches), stores: storeNames }));
  // The stored switches are changed in place, and fields left out of the body keep their values.
  // The reply shows the whole set.
  routes.post('/control/shop', async (c) =>
    c.json(Object.assign(data.get(shopSwitches), await readBody(c, switches))),
  );

  routes.get('/control/shop/consumer', (c) => {
    const account = accountNamed(data, c.req.query('consumer'));
    return c.json({
      preApprovals: approvalsOf(data, account).preApprovals.map((each) =>
        preApprovalReply(account, each),
      ),
      qrOrders: data.get(qrOrders).filter(({ accountId }) => accountId === account.id),
    });
  });

  routes.post('/control/shop/barcode', async (c) => {
    const { consumer, code, cardBrand, ...basket } = await readBody(c, barcodeSale);
    const account = accountNamed(data, consumer);
    const preApproval = activePreApprovalOf(data, account);
    // Without a code in the request the active one is taken as scanned; a code that is given has
    // to match. This refusal does not end the pre-approval, so the sale can be tried again.
    if (!preApproval?.code || (code && code !== preApproval.code))
      return c.json({ refusal: 'NO_SUCH_CODE' });

    // A forced refusal comes before the comparison of amounts.
    const reason = basket.refusal ?? exceeding(preApproval, basket.cents);
    if (!reason) return c.json({ orderId: redeemAtTill(data, account, preApproval, basket).id });
    // The decline ends the pre-approval. INSUFFICIENT_FUNDS alone keeps its name as the status;
    // AMOUNT_GT_OTB, for one, goes out as DECLINED, with the reason inside the error.
    preApproval.ending = 'CANCELLED';
    tellRedemption(data, account, preApproval, {
      status: reason === 'INSUFFICIENT_FUNDS' ? reason : 'DECLINED',
      order: { merchantName: basket.store, orderAmount: money(account, basket.cents) },
      error: { reason, cardBrand: cardBrand ?? preApproval.source.brand },
    });
    return c.json({ refusal: reason });
  });

  routes.post('/control/shop/qr-code', async (c) => {
    const { consumer, store, cents, outcome } = await readBody(c, qrSale);
    const qrCode = `till:${randomUUID()}`;
    // The newest order goes to the front. The wanted outcome is only prepared here: "expired" sets
    // a lifetime of 0 seconds and "declined" sets a mark, while the caller gets a code in all
    // three cases.
    data.get(qrOrders).unshift({
      qrCode,
      token: randomUUID(),
      store,
      cents,
      state: 'shown',
      expiresAt: inSeconds(outcome === 'expired' ? 0 : FIFTEEN_MINUTES),
      willBeDeclined: outcome === 'declined',
      accountId: accountNamed(data, consumer).id,
    });
    return c.json({ qrCode });
  });

  routes.post('/control/shop/terminal', async (c) => {
    const { consumer, ...basket } = await readBody(c, sale);
    const account = accountNamed(data, consumer);
    // Just the first entry is looked at. If it is not for POS_CARD, the terminal finds nothing,
    // even when a card approval stands further down.
    const [newest] = approvalsOf(data, account).preApprovals;
    const forCard = newest?.orderChannel === 'POS_CARD' ? newest : undefined;
    const status = forCard && statusOf(forCard);
    const preApproval = status === 'ACTIVATED' ? forCard : undefined;
    // An expired approval and a missing one both leave preApproval undefined, so the reason has to
    // tell them apart.
    const missing = status === 'EXPIRED' ? 'OPEN_TO_BUY_EXPIRED' : 'OPEN_TO_BUY_NOT_FOUND';
    // With an active approval of 10000 cents, a sale of 12000 gives AMOUNT_GT_OTB and one of 10000
    // gives no reason. Without an active approval the amount is not compared at all.
    const reason = basket.refusal ?? (preApproval ? exceeding(preApproval, basket.cents) : missing);

    // Past this block an active approval is certain to exist, which redeem needs.
    if (reason || !preApproval) {
      // An approval in another state is left as it is. The payload still names the amount of an
      // expired one, and 0 when there is no card approval.
      if (preApproval) preApproval.ending = 'CANCELLED';
      const payload = {
        reason,
        minimum_order_amount: money(account, SHOP_MINIMUM),
        maximum_order_amount: money(account, SHOP_MAXIMUM),
        maximum_otb_amount: money(account, forCard?.cents ?? 0),
      };
      sendPush(data, account, { type: 'ORDER_DECLINED', payload });
      return c.json({ refusal: reason });
    }

    const order = redeem(data, account, preApproval, basket);
    // The order's reply is spread first, so the fields named after it win where both have them.
    const payload = {
      ...orderReply(account, order),
      orderId: order.id,
      merchantName: basket.store,
      paymentSchedules: order.instalments.map(({ dueDate, cents }) => ({
        dueDate,
        paymentAmount: money(account, cents),
      })),
      purchasePaymentAgreementDocumentUrl: agreementUrl(c, account),
    };
    sendPush(data, account, { type: 'ORDER_APPROVED', payload });
    return c.json({ orderId: order.id });
  });
};

/**
 * An amount equal to the pre-approval passes. SHOP_MINIMUM and SHOP_MAXIMUM take no part: they are
 * named in the terminal's decline and turn no sale away.
 */
const exceeding = (preApproval: PreApproval, cents: number) =>
  cents > preApproval.cents ? 'AMOUNT_GT_OTB' : undefined;
