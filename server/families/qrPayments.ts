import { z } from 'zod';
import type { Call, Family } from '../Family';
import { activePreApprovalOf, contractReply, hasExpired } from '../instore/approvals';
import { qrOrders } from '../instore/qrOrders';
import { discountOn, redeemAtTill } from '../instore/redeem';
import { money } from '../orders/replies';
import { readBody } from '../readBody';
import { refuse } from '../refuse';
import { signedIn } from '../signedIn';

const scan = z.object({ qrCode: z.string(), preApprovalId: z.string() });

/** The consumer scans a till's code, and approves its order or withdraws it. */
export const qrPayments: Family = (routes, data) => {
  function orderOf(c: Call) {
    const { id } = signedIn(c);
    const order = data.get(qrOrders).find(({ token }) => token === c.req.param('token'));
    return order?.accountId === id ? order : refuse('not_found', 404);
  }

  routes.post('/v1/consumers/qr/acquire', async (c) => {
    const account = signedIn(c);
    const { qrCode, preApprovalId } = await readBody(c, scan);
    const order =
      data.get(qrOrders).find((each) => each.qrCode === qrCode) ?? refuse('not_found', 404);
    if (order.state !== 'shown') refuse('already_scanned', 409);
    if (hasExpired(order)) refuse('qrcode_expired', 410);
    const preApproval = activePreApprovalOf(data, account);
    if (preApproval?.id !== preApprovalId) return refuse('conflict', 409);
    if (order.cents > preApproval.cents) refuse('exceed_preapproval');
    order.state = 'scanned';
    order.accountId = account.id;
    return c.json({
      order: {
        token: order.token,
        merchantInfo: { name: order.store },
        orderAmount: money(account, order.cents),
      },
      repaymentContract: contractReply(
        account,
        order.cents - discountOn(data, account, order),
        preApproval.paymentUpFront,
      ),
    });
  });

  routes.post('/v1/consumers/qr/authorise/:token', (c) => {
    const account = signedIn(c);
    const order = orderOf(c);
    if (order.state === 'paid') return c.json({});
    if (order.state !== 'scanned') refuse('invalid_code');
    if (hasExpired(order)) refuse('qrcode_expired', 410);
    const preApproval = activePreApprovalOf(data, account) ?? refuse('unable_to_process_order');
    if (order.willBeDeclined || order.cents > preApproval.cents) {
      order.state = 'declined';
      refuse('declined', 402);
    }
    order.state = 'paid';
    redeemAtTill(data, account, preApproval, order);
    return c.json({});
  });

  routes.post('/v1/consumers/qr/cancel/:token', (c) => {
    const order = orderOf(c);
    if (order.state === 'scanned') order.state = 'withdrawn';
    return c.json({});
  });
};
