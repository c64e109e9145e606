/*
 * Gives the app a routing key and an address for a merchant, then takes the phone's payment token
 * there and exchanges it for a source id. The source waits in the account's wallet until
 * `tokenise` takes it out by that id, which can happen once. The same file lets a consumer make
 * Apple Pay the preferred method.
 */
import { randomUUID } from 'node:crypto';
import { z } from 'zod';
import { merchants } from '../apple-pay/merchants';
import { walletOf } from '../cards/wallets';
import type { Family } from '../Family';
import { readBody } from '../readBody';
import { refuse } from '../refuse';
import { signedIn } from '../signedIn';

/**
 * Used for the route and for the address given out with the routing, so the two cannot drift
 * apart.
 */
const EXCHANGE = '/v1/payment-sources';
const merchantIds = Object.values(merchants);
const routingKeyOf = (merchantId: string) => `in-store.${merchantId}`;

/**
 * The ids are coerced, so a number such as 100001 is accepted and compares equal to the account's
 * "100001".
 */
const exchange = z.object({
  user_id: z.coerce.string(),
  transaction_reference: z.object({ id: z.coerce.string() }),
  source: z.object({ token: z.string() }),
  payment_routing_key: z.string(),
});

const paymentToken = z.object({
  card: z.object({ type: z.string(), brand: z.string(), ending: z.string() }),
});

/** Turns what the phone's sheet hands over into a source that pays once. */
export const applePay: Family = (routes, data) => {
  routes.get('/v1/consumers/payment-routing', (c) => {
    signedIn(c);
    // Without the query the id is an empty string and goes through the same check as any other.
    const merchantId = c.req.query('merchantId') ?? '';
    if (!merchantIds.includes(merchantId)) refuse('unknown_merchant', 404);
    return c.json({
      routing: { IN_STORE: routingKeyOf(merchantId) },
      url: new URL(EXCHANGE, c.req.url).href,
    });
  });

  routes.post(EXCHANGE, async (c) => {
    const account = signedIn(c);
    const { user_id, source, payment_routing_key } = await readBody(c, exchange);
    if (user_id !== account.id) refuse('forbidden', 403);
    // The body names no merchant, so the key of any known one will do.
    if (!merchantIds.map(routingKeyOf).includes(payment_routing_key)) refuse('invalid_routing_key');
    // Read before anything is stored, so a token that is refused leaves no source behind.
    const { type, brand, ending } = cardBehind(source.token);
    const sourceId = `source-${randomUUID()}`;
    walletOf(data, account).sources.set(sourceId, {
      token: `apple-pay-${ending}`,
      method: 'APPLE_PAY',
      brand,
      truncatedNumber: ending,
    });
    return c.json({ data: { source_id: sourceId, card_type: type } });
  });

  routes.post('/v1/consumers/applepay/preferred', (c) => {
    walletOf(data, signedIn(c)).preferredMethod = 'APPLE_PAY';
    return c.json({});
  });
};

/**
 * The `try` covers both steps: text that is not JSON and JSON of another shape end in the same
 * refusal, instead of an error from the parser.
 */
function cardBehind(token: string) {
  try {
    return paymentToken.parse(JSON.parse(token)).card;
  } catch {
    return refuse('invalid_token');
  }
}
