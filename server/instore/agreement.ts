/*
 * Holds the sample agreement page and works out its address for an account. The address is
 * absolute, built on that of the request at hand, and undefined for two countries, so callers must
 * cope without it.
 */
import type { Account } from '../Account';
import type { Call } from '../Family';
import { page } from '../pages/page';

export const AGREEMENT_PATH = '/legal/purchase-payment-agreement';

export const agreementPage = page({
  title: 'Purchase Payment Agreement',
  note: 'United States, Canada and Great Britain',
  paragraphs: [
    'This is sample text. It stands where the agreement on a purchase’s four payments stands, and says nothing.',
  ],
});

/** Purchases in Australia and New Zealand go by the terms alone. */
export const agreementUrl = (c: Call, { countryCode }: Account) =>
  countryCode === 'AU' || countryCode === 'NZ'
    ? undefined
    : new URL(AGREEMENT_PATH, c.req.url).href;
