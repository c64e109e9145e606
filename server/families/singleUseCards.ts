/*
 * Issues virtual cards for one purchase at a listed merchant, through calls that read limits,
 * analyse a cart, and open, confirm or cancel a checkout. Each handler runs inside answer, which
 * finds the account and turns refusals into replies. Checkouts sit in a list in the shared data
 * and move on by their state: one must be approved, by way of the portal address in the first
 * reply, before confirm makes it live and hands out the card. Once used, it can be neither
 * confirmed nor cancelled. Amounts arrive as text and are compared in cents.
 */
import { randomUUID } from 'node:crypto';
import { z } from 'zod';
import type { Account } from '../Account';
import { countries } from '../countries';
import { HOUR } from '../durations';
import type { Call, Family } from '../Family';
import { dayAfter } from '../orders/days';
import { leftToSpend } from '../orders/leftToSpend';
import { money } from '../orders/replies';
import { readBody } from '../readBody';
import { Refusal, refuse } from '../refuse';
import { formatPrice } from '../shop/language';
import { signedIn } from '../signedIn';
import { checkouts, openCheckout } from '../single-use/checkouts';
import { PORTAL_HOST } from '../single-use/portal';
import { merchantIdIn, merchants } from '../sites/merchants';
import { GIFT_CARD, SHIPPING_CENTS } from '../sites/Site';

const CARDS = '/:country{au|nz|us|ca|gb}/single_use_cards';
const SHOP_DIRECTORY_ID = '9001';
const CARDS_A_DAY = 5;
/**
 * Both ends are shut out by checkAmount: 1000 cents is refused and 1001 passes. A merchant with
 * limits of its own replaces the pair as a whole.
 */
const usualLimits = { leastCents: 1000, mostCents: 150_000 };

const moneySchema = z.object({ amount: z.string(), currency: z.string() });
const checkoutBody = z.object({
  shopDirectoryMerchantId: z.string(),
  shopDirectoryId: z.string(),
  amount: moneySchema,
  items: z.array(z.object({ name: z.string(), price: moneySchema })),
  merchant: z.object({ redirectConfirmUrl: z.url(), redirectCancelUrl: z.url() }),
});
const tokens = z.object({
  token: z.string(),
  ppaConfirmToken: z.string(),
  singleUseCardToken: z.string(),
});

export const singleUseCards: Family = (routes, data) => {
  routes.get(
    `${CARDS}/merchant/config`,
    answer((c, account) => {
      const { limits = usualLimits } = merchantOf(account, c.req.query());
      return c.json({
        minimumAmount: money(account, limits.leastCents),
        maximumAmount: money(account, limits.mostCents),
      });
    }),
  );

  routes.post(
    `${CARDS}/analyze_checkout`,
    answer(async (c, account) => {
      const body = await readBody(c, checkoutBody);
      // Shipping is added because the card must also cover what the shop charges on top of the
      // cart. This call reports restricted items without refusing them, and an amount that cannot
      // be read leaves shipping alone.
      const suggestedCheckoutAmount = money(account, centsOf(body.amount) + SHIPPING_CENTS);
      return c.json({
        suggestedCheckoutDetails: { suggestedCheckoutAmount },
        restrictedItems: restrictedIn(body),
      });
    }),
  );

  routes.post(
    CARDS,
    answer(async (c, account) => {
      const body = await readBody(c, checkoutBody);
      const merchant = merchantOf(account, body);
      // "55.00" gives 5500. Text that is no amount, such as "49.999" with its three decimals,
      // gives 0, which checkAmount then refuses as too low.
      const cents = centsOf(body.amount);
      // The cart is checked before the amount, so a foreign currency is not reported as an amount
      // out of range.
      checkCart(account, body);
      checkAmount(account, cents, merchant.limits ?? usualLimits, leftToSpend(data, account));
      const today = dayAfter(Date.now(), 0);
      // Checkouts count whatever their state, so cancelling one frees no place: with five opened
      // today the next request gets 429. Days are compared, not spans of 24 hours, so the count
      // starts again with a new day.
      const ofToday = data
        .get(checkouts)
        .filter((each) => each.account === account && dayAfter(each.openedAt, 0) === today);
      if (ofToday.length >= CARDS_A_DAY) refuse('too_many_requests', 429);

      // The spread hands over both redirect addresses under the names they have in the body.
      const checkout = openCheckout(data, { account, merchant, cents, ...body.merchant });
      return c.json(
        {
          token: checkout.token,
          singleUseCardToken: checkout.singleUseCardToken,
          confirmMustBeCalledBefore: new Date(checkout.openedAt + 3 * HOUR).toISOString(),
          redirectCheckoutUrl: `https://${PORTAL_HOST}/checkout/${checkout.id}`,
        },
        201,
      );
    }),
  );

  // Finds a checkout by its token among the account's own, then compares the other two tokens.
  // Where those do not match, the caller chooses the answer: confirm passes 404, which looks the
  // same as no checkout at all, and cancel passes 401.
  async function checkoutOf(c: Call, account: Account, statusOfWrongToken: 401 | 404) {
    const given = await readBody(c, tokens);
    const checkout = data
      .get(checkouts)
      .find((each) => each.token === given.token && each.account === account);
    // notFound throws. The return is there so that TypeScript knows checkout to be defined below.
    if (!checkout || checkout.state === 'used') return notFound('Checkout');
    const isRight = (['ppaConfirmToken', 'singleUseCardToken'] as const).every(
      (name) => given[name] === checkout[name],
    );
    if (isRight) return checkout;
    if (statusOfWrongToken === 404) return notFound('Checkout');
    return refuse('Unauthorized', 401, 'Token verification failed.');
  }

  routes.post(
    `${CARDS}/confirm`,
    answer(async (c, account) => {
      const checkout = await checkoutOf(c, account, 404);
      // A live checkout is let through, so a repeated confirm gives the same card. One that is
      // cancelled or not yet approved is not found.
      if (checkout.state !== 'approved' && checkout.state !== 'live') notFound('Checkout');
      checkout.state = 'live';
      // Counted from the opening, not from the confirm: opened at 10:00 and confirmed at 12:00,
      // the card is valid until 10:00 the next day.
      const cardValidUntil = new Date(checkout.openedAt + 24 * HOUR).toISOString();
      return c.json({ paymentDetails: { virtualCard: checkout.card }, cardValidUntil }, 201);
    }),
  );

  routes.post(
    `${CARDS}/cancel`,
    answer(async (c, account) => {
      // Apart from "used", the state is not looked at, so a cancel can be repeated and also works
      // before the card is confirmed.
      (await checkoutOf(c, account, 401)).state = 'cancelled';
      return c.body(null, 204);
    }),
  );
};

/** These calls repeat the status in their errors. Only a refused access token gets the proxy's common reply. */
const answer =
  (handle: (c: Call, account: Account) => Response | Promise<Response>) => async (c: Call) => {
    // Has to stay outside the try, or a refused access token would get the reply built below.
    const account = signedIn(c);
    try {
      if (!c.req.header('TL-COUNTRYCODE')) refuse('Bad Request', 400, 'TL-COUNTRYCODE is missing.');
      // The await matters: without it, a refusal inside an async handler would come after the try
      // is left and slip past the catch.
      return await handle(c, account);
    } catch (error) {
      // Other errors are no answers to the caller's request and go on unchanged.
      if (!(error instanceof Refusal)) throw error;
      const { errorCode, message, status: httpStatusCode } = error;
      return c.json({ errorCode, errorId: randomUUID(), message, httpStatusCode }, httpStatusCode);
    }
  };

const notFound = (what: string) => refuse('Not Found', 404, `${what} not found.`);

function merchantOf(
  { countryCode }: Account,
  ids: { shopDirectoryId?: string; shopDirectoryMerchantId?: string },
) {
  // An absent directory id differs from the constant too, so it gets the same 404 as a wrong one.
  if (ids.shopDirectoryId !== SHOP_DIRECTORY_ID) notFound('Store directory');
  // A merchant's id is worked out for the account's country and made into text, since requests
  // carry ids as strings.
  return (
    merchants.find(
      (each) => `${merchantIdIn(countryCode, each)}` === ids.shopDirectoryMerchantId,
    ) ?? notFound('Merchant')
  );
}

type CheckoutBody = z.output<typeof checkoutBody>;

/**
 * The whole name has to match, in any case: "GIFT CARD" is restricted and "Gift card 50" is not.
 * Names are returned as they were typed.
 */
const restrictedIn = ({ items }: CheckoutBody) =>
  items.map(({ name }) => name).filter((name) => name.toLowerCase() === GIFT_CARD.toLowerCase());

function checkCart({ countryCode }: Account, body: CheckoutBody) {
  if (body.items.length === 0) refuse('empty_cart_contents', 412);
  // The total is tested together with the prices, so a single item in another currency is enough
  // to refuse the cart.
  const prices = [body.amount, ...body.items.map(({ price }) => price)];
  if (prices.some(({ currency }) => currency !== countries[countryCode].currency)) {
    refuse('unsupported_currency', 422);
  }
  const restricted = restrictedIn(body);
  if (restricted.length) refuse('restricted_items', 412, restricted.join(', '));
}

function checkAmount(account: Account, cents: number, limits: typeof usualLimits, balance: number) {
  const price = (amount: number) =>
    formatPrice(amount, { country: account.countryCode, language: 'en' });
  // The fault ends up in the error code and the words in the message, which names both the amount
  // and the limit it broke.
  const refuseAs = (fault: 'low' | 'high', words: string, limit: number) =>
    refuse(`checkout_amount_too_${fault}`, 412, `${price(cents)} ${words} ${price(limit)}.`);
  if (cents <= limits.leastCents) refuseAs('low', 'is not over the limit of', limits.leastCents);
  if (cents >= limits.mostCents) refuseAs('high', 'is not under the limit of', limits.mostCents);
  // An amount equal to the balance passes, unlike one equal to a limit. The error code is the same
  // as for the upper limit, so only the message tells the two apart.
  if (cents > balance) refuseAs('high', 'is more than your balance of', balance);
}

/** What is no amount counts as nothing. */
const centsOf = ({ amount }: z.output<typeof moneySchema>) =>
  /^\d+(\.\d{1,2})?$/.test(amount) ? Math.round(Number(amount) * 100) : 0;
