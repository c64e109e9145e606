/*
 * Keeps the consumer's saved cards and runs the steps that add one. Start opens a trace, tokenize
 * handles card details sent for it, and complete takes the source from the trace, spends the trace
 * and saves the card as the preferred one. The scan check counts its misses on a trace too, and
 * compares with the card preferred at that moment. Two control routes read wallets without a
 * session, one by e-mail address and one for the last caller.
 */
import { z } from 'zod';
import { accountNamed } from '../accounts';
import { numberEndingIn } from '../cards/cardNumbers';
import { faceOf } from '../cards/testCards';
import { tokenisation, tokenise } from '../cards/tokenise';
import { openTrace, sourceOf, spendTrace, traceOf } from '../cards/traces';
import {
  cardOf,
  plainCard,
  prefer,
  preferredCardOf,
  type SavedCard,
  walletOf,
} from '../cards/wallets';
import type { Call, Family } from '../Family';
import { isOwed } from '../orders/ledger';
import { orderBooks } from '../orders/orderBooks';
import { refuseAs } from '../orders/paymentMishaps';
import { readBody } from '../readBody';
import { refuse } from '../refuse';
import { lastCaller, signedIn } from '../signedIn';

const ADDITION = 'card';
const MOST_MISSES = 3;

const scan = z.object({ traceId: z.string(), physicalCard: z.object({ maskedPan: z.string() }) });

/** The consumer's saved cards, and how one is added. */
export const cards: Family = (routes, data) => {
  const walletFor = (c: Call) => walletOf(data, signedIn(c));

  routes.get('/v1/consumers/cards', (c) => c.json(walletFor(c).cards));

  routes.get('/v1/consumers/cards/preferred', (c) =>
    c.json(preferredCardOf(walletFor(c)) ?? refuse('not_found', 404)),
  );

  routes.post('/v1/consumers/cards/:token/preferred', (c) => {
    const wallet = walletFor(c);
    const card = cardOf(wallet, c.req.param('token'));
    prefer(wallet, card);
    return c.json(card);
  });

  routes.delete('/v1/consumers/cards/:token', (c) => {
    const wallet = walletFor(c);
    const card = cardOf(wallet, c.req.param('token'));
    // A card is held back while an order it pays has at least one instalment owed; orders that are
    // paid off do not count.
    const isNeeded = data
      .get(orderBooks)(signedIn(c))
      .some(
        ({ paymentMethod, instalments }) =>
          paymentMethod.token === card.token && instalments.some(isOwed),
      );
    if (isNeeded) refuse('precondition_failed', 412);
    wallet.cards = wallet.cards.filter((other) => other !== card);
    // Taken after the filter, so this is a card that stays. It gets the mark if the deleted card
    // had it; with an empty wallet there is nothing to mark.
    const [next] = wallet.cards;
    if (card.preferred && next) next.preferred = true;
    return c.json({});
  });

  routes.post('/v1/consumers/cards/start', (c) => {
    const { url, traceId } = openTrace(c, data, ADDITION);
    return c.json({ tokenisationUrl: url, traceId });
  });

  // Asks for no signed-in consumer: the trace id in the body is what ties the details to one. A
  // card that is turned down shows in resultCode.
  routes.post('/v1/tokenize', async (c) => {
    const fields = await readBody(c, tokenisation);
    return c.json({ resultCode: tokenise(data, fields), traceId: fields.traceId });
  });

  routes.post('/v1/consumers/cards/complete', async (c) => {
    const { traceId } = await readBody(c, z.object({ traceId: z.string() }));
    const wallet = walletFor(c);
    const trace = traceOf(c, data, traceId);
    const { token, brand = '', truncatedNumber, expiry = '' } = sourceOf(trace, ADDITION);
    if (trace.provokes.refusal) refuseAs(trace.provokes.refusal);
    if (wallet.cards.some((saved) => saved.token === token)) refuse('duplicate_card');
    // Comes after the refusals above, so a duplicate card does not use the trace up.
    spendTrace(trace, ADDITION);
    // The plain card fills the fields that the trace does not supply; the trace's own values come
    // last and win.
    const card: SavedCard = { ...plainCard, token, brand, truncatedNumber, expiry };
    wallet.cards.push(card);
    // First among the cards; who prefers Apple Pay keeps it.
    for (const each of wallet.cards) each.preferred = each === card;
    return c.json(card);
  });

  routes.post('/v1/consumers/card-scan/check', async (c) => {
    const { traceId, physicalCard } = await readBody(c, scan);
    const { scan: seen } = traceOf(c, data, traceId);
    // Only the last four characters are compared, so a full number and a masked one both fit.
    // After three misses the right number fails too. Without a preferred card the right side is
    // undefined, which equals no string.
    const isMatched =
      seen.misses < MOST_MISSES &&
      physicalCard.maskedPan.slice(-4) === preferredCardOf(walletFor(c))?.truncatedNumber;
    // Once set, this stays set: later misses raise the count and do not take the match back.
    if (isMatched) seen.isMatched = true;
    else seen.misses++;
    return c.json({ isMatched, isRetryable: seen.misses < MOST_MISSES });
  });

  routes.get('/control/cards', (c) => {
    const account = accountNamed(data, c.req.query('email'));
    return c.json(walletOf(data, account).cards);
  });

  routes.get('/control/cards/in-hand', (c) => {
    const { account } = data.get(lastCaller);
    const card = account && preferredCardOf(walletOf(data, account));
    // Having no last caller or no preferred card is a normal answer here, not a refusal.
    if (!card) return c.json(null);
    const { givenNames = '', surname = '' } = account.profile?.name ?? {};
    // The expiry is written year, month, day, so 2032-02-29 is cut into month 02 and year 32.
    return c.json({
      ...faceOf(numberEndingIn(card.truncatedNumber, card.brand)),
      holder: `${givenNames} ${surname}`,
      month: card.expiry.slice(5, 7),
      year: card.expiry.slice(2, 4),
    });
  });
};
