/*
 * Turns a new card, a saved card's token or a one-time source id into a payment method on a trace.
 * `tokenise` finds the trace that `openTrace` made, `read` chooses by the fields sent, and its
 * answer is either a number that refuses or an object copied onto the trace, where `sourceOf`
 * later finds it.
 */
import { randomUUID } from 'node:crypto';
import { z } from 'zod';
import type { Data } from '../Data';
import { brandOf } from '../families/cardBrands';
import { hasRightCheckDigit } from './cardNumbers';
import { findTestCard } from './testCards';
import { type Trace, traces } from './traces';
import { lastDayOf, paymentMethodOf, takeSource, type Wallet, walletOf } from './wallets';

const TOKENISED = 0;
const LOST = 2;
const WRONG_DETAILS = 21;

const text = z.string().nullish();
export const tokenisation = z.object({
  traceId: z.string(),
  cardNumber: text,
  cardExpiryMonth: text,
  cardExpiryYear: text,
  cardSecurityCode: text,
  token: text,
  paymentSourceId: text,
});
type Fields = z.infer<typeof tokenisation>;

/** A result code stands for a refusal. */
type Outcome = Pick<Trace, 'source' | 'provokes'> | number;

/** Binds the trace to what was sent, and gives the result code. Whatever it was bound to before is gone. */
export function tokenise(data: Data, fields: Fields): number {
  const trace = data.get(traces).get(fields.traceId);
  if (!trace || trace.isUsed) return LOST;
  const outcome = read(walletOf(data, trace.account), fields);
  // Cleared before the outcome is looked at, so a refused attempt leaves no earlier source to pay
  // with; `scan` stays as it was.
  Object.assign(trace, { source: null, provokes: {}, check: null });
  if (typeof outcome === 'number') return outcome;
  Object.assign(trace, outcome);
  return TOKENISED;
}

function read(wallet: Wallet, fields: Fields): Outcome {
  // A source id wins over a token, and a token over a card number; an empty string counts as not
  // sent.
  if (fields.paymentSourceId) {
    const source = takeSource(wallet, fields.paymentSourceId);
    return source ? { source, provokes: {} } : WRONG_DETAILS;
  }
  if (!fields.token) return readNewCard(fields);
  const card = wallet.cards.find(({ token }) => token === fields.token);
  if (!card || (card.cvvRequired && !fields.cardSecurityCode)) return WRONG_DETAILS;
  return { source: paymentMethodOf(card), provokes: {} };
}

function readNewCard({
  cardNumber,
  cardExpiryMonth,
  cardExpiryYear,
  cardSecurityCode,
}: Fields): Outcome {
  const number = cardNumber ?? '';
  const brand = brandOf(number);
  // A missing field becomes the text "undefined" or "null" and fails the pattern. "08", "29" and
  // "123" give "08/29 123", which fits; a month of "8" does not.
  const isComplete = /^(0[1-9]|1[0-2])\/\d\d \d{3,4}$/.test(
    `${cardExpiryMonth}/${cardExpiryYear} ${cardSecurityCode}`,
  );
  if (!brand || !isComplete || !hasRightCheckDigit(number)) return WRONG_DETAILS;
  // A test number with a `resultCode` is refused with that code; a number that is not found
  // provokes nothing.
  const { resultCode, refusal, check } = findTestCard(number) ?? {};
  return (
    resultCode ?? {
      source: {
        token: `card-${randomUUID()}`,
        method: 'CREDIT_CARD',
        brand,
        truncatedNumber: number.slice(-4),
        expiry: lastDayOf(2000 + Number(cardExpiryYear), Number(cardExpiryMonth)),
      },
      provokes: { refusal, check },
    }
  );
}
