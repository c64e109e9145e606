import type * as z from 'zod';
import type { scrapedDetailSchema, tokensSchema } from '../../services/typed/calls/singleUseCard';

/** Texts by the paths of `PellixField`. */
export type AutofillValues = Readonly<Partial<Record<string, string>>>;

export type ScrapedDetail = z.input<typeof scrapedDetailSchema>;

/** As read from the merchant's page; all amounts are cents. */
export type AutofillCart = NonNullable<ScrapedDetail['cart']>;

export type CheckoutTokens = z.input<typeof tokensSchema>;

/** In dollars or pounds. Neither bound itself is allowed. */
export interface MerchantLimit {
  min: number;
  max: number;
  currency: string;
}
