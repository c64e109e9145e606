import { randomInt, randomUUID } from 'node:crypto';
import { z } from 'zod';
import type { Account } from '../Account';
import { openTrace, sourceOf, traceOf } from '../cards/traces';
import type { Data } from '../Data';
import type { Family } from '../Family';
import { isIdentityCleared } from '../identity/identities';
import { AGREEMENT_PATH, agreementPage, agreementUrl } from '../instore/agreement';
import {
  activePreApprovalOf,
  approvalsOf,
  FIFTEEN_MINUTES,
  hasExpired,
  inSeconds,
  offerReply,
  type PreApproval,
  preApprovalReply,
  shopSwitches,
  statusOf,
} from '../instore/approvals';
import { owedWithin } from '../orders/ledger';
import { leftToSpend } from '../orders/leftToSpend';
import { orderBooks } from '../orders/orderBooks';
import { readBody } from '../readBody';
import { refuse } from '../refuse';
import { signedIn } from '../signedIn';

const PURPOSE = 'pre-approval';
/** Lesser arrears keep nobody from buying. */
const DAYS_OVERDUE = 15;

const creation = z.object({ orderChannel: z.enum(['POS', 'POS_CARD']) });

/** The permission to spend in a shop: first how much, then, with a payment source, for one purchase. */
export const preApprovals: Family = (routes, data) => {
  routes.get('/v1/consumers/pre-approvals', (c) => {
    const account = signedIn(c);
    const newest = approvalsOf(data, account).preApprovals.slice(
      0,
      Number(c.req.query('limit') ?? 1),
    );
    return c.json(newest.map((each) => preApprovalReply(account, each)));
  });

  routes.post('/v1/consumers/pre-approval-summary', (c) => {
    const account = signedIn(c);
    const cents = amountAllowed(data, account);
    const cardSetup = openTrace(c, data, PURPOSE);
    const summary = {
      id: randomUUID(),
      cents,
      expiresAt: inSeconds(FIFTEEN_MINUTES),
      paymentUpFront: !data.get(shopSwitches).isFirstPaymentLater,
      traceId: cardSetup.traceId,
    };
    approvalsOf(data, account).summaries.unshift(summary);
    return c.json({
      ...offerReply(account, summary),
      cardSetup,
      purchasePaymentAgreementDocumentUrl: agreementUrl(c, account),
    });
  });

  routes.post('/v1/consumers/pre-approvals/:summaryId', async (c) => {
    const account = signedIn(c);
    const { orderChannel } = await readBody(c, creation);
    const { summaries, preApprovals } = approvalsOf(data, account);
    const summary =
      summaries.find(({ id }) => id === c.req.param('summaryId')) ?? refuse('not_found', 404);
    // Who got no reply tokenises and asks again, so the trace stays open: the summary is what counts once.
    const made = preApprovals.find(
      (each) => each.summaryId === summary.id && each.orderChannel === orderChannel,
    );
    if (made) return c.json(preApprovalReply(account, made));

    if (hasExpired(summary)) refuse('timeout_error');
    const cents = Math.min(summary.cents, amountAllowed(data, account));
    const { asksForCardScan, codeSeconds } = data.get(shopSwitches);
    const trace = traceOf(c, data, summary.traceId);
    if (orderChannel === 'POS_CARD' && asksForCardScan && !trace.scan.isMatched)
      refuse('card_scan_required');
    const preApproval: PreApproval = {
      id: randomUUID(),
      summaryId: summary.id,
      cents,
      paymentUpFront: summary.paymentUpFront,
      expiresAt: inSeconds(codeSeconds),
      orderChannel,
      code:
        orderChannel === 'POS'
          ? Array.from({ length: 16 }, () => randomInt(10)).join('')
          : undefined,
      source: sourceOf(trace, PURPOSE),
    };
    const earlier = activePreApprovalOf(data, account);
    if (earlier) earlier.ending = 'CANCELLED';
    preApprovals.unshift(preApproval);
    return c.json(preApprovalReply(account, preApproval));
  });

  routes.post('/v1/consumers/pre-approvals/:id/cancelled', (c) => {
    const account = signedIn(c);
    const preApproval =
      approvalsOf(data, account).preApprovals.find(({ id }) => id === c.req.param('id')) ??
      refuse('not_found', 404);
    if (statusOf(preApproval) !== 'ACTIVATED') refuse('invalid_pre_approval_status', 412);
    preApproval.ending = 'CANCELLED';
    return c.json(preApprovalReply(account, preApproval));
  });

  routes.get(AGREEMENT_PATH, (c) => c.html(agreementPage));
};

/** In cents. Who may not buy is refused. */
function amountAllowed(data: Data, account: Account) {
  if (!isIdentityCleared(data, account)) refuse('id_check_required', 412);
  if (owedWithin(data.get(orderBooks)(account), -DAYS_OVERDUE) > 0) refuse('overdue_payments');
  return leftToSpend(data, account) || refuse('invalid_amount');
}
