import type { Account } from '../Account';
import type { Call } from '../Family';
import { page } from '../pages/page';

export const AGREEMENT_PATH = '/legal/purchase-payment-agreement';

export const agreementPage = page({
  title: 'Purchase Payment Agreement',
  note: 'United States',
  paragraphs: [
    'This is sample text. It stands where the agreement on a purchase’s four payments stands, and says nothing.',
  ],
  links: [],
});

/** Only purchases in the United States have one. */
export const agreementUrl = (c: Call, { countryCode }: Account) =>
  countryCode === 'US' ? new URL(AGREEMENT_PATH, c.req.url).href : undefined;
