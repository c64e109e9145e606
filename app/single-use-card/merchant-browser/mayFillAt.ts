import { cleanUrl } from '../../services/request/cleanUrl';
import { readAddress } from '../readAddress';

/** "shop.example" for "https://www.shop.example" */
export const domainOf = (origin: string) => cleanUrl(`${origin}/`).replace(/\/$/, '');

/** The card goes only to a secure page: one of the merchant's own, or one on which the consumer asked for it. */
export function mayFillAt(origin: string, merchantUrl: string, askedAt: ReadonlySet<string>) {
  if (!origin.startsWith('https://')) return false;
  const home = readAddress(merchantUrl)?.origin;
  return askedAt.has(origin) || (home !== undefined && domainOf(home) === domainOf(origin));
}
