/*
 * Turns a page's address, and its packed markup if there is any, into a product that can be saved.
 * The catalogue is asked first; only when it has no product there is the markup unpacked, its meta
 * elements gathered into a map, and name, picture and price read from that. A fact that is missing
 * or unreadable becomes null instead of an error.
 */
import { createHash } from 'node:crypto';
import { gunzipSync } from 'node:zlib';
import type { CountryCode } from '../../app/base/settings';
import { findShop, productAt, shopAt } from '../shop/catalogue';
import { wording } from '../shop/language';
import { fromCatalogue, type SavedProduct } from './Shelf';

interface Page {
  url: string;
  shopId?: string | number;
  /** Compressed with gzip, in base64. */
  packed?: string;
}

/** The catalogue's product of that address, else what the page says about itself. */
export function productOfPage(country: CountryCode, { url, shopId, packed }: Page): SavedProduct {
  const known = productAt(country, url);
  if (known) return fromCatalogue(known);
  const markup = unpack(packed);
  const facts = factsOf(markup);
  const name = facts.get('og:title') ?? decode(/<title>([^<]*)</i.exec(markup)?.[1] ?? '');
  const picture = facts.get('og:image');
  // A missing price gives NaN, as does one written "1,299.00"; both fail the test below and leave
  // the cents null.
  const price = Number(
    facts.get('product:price:amount') ?? facts.get('og:price:amount') ?? facts.get('price'),
  );
  const currency =
    facts.get('product:price:currency') ??
    facts.get('og:price:currency') ??
    facts.get('priceCurrency');
  // The id comes from the address alone, so the same page gets the same id each time. Rounding
  // matters, as 100 * 19.99 falls just short of 1999. A relative picture address is resolved
  // against the page's own.
  return {
    id: `page-${createHash('sha256').update(url).digest('hex').slice(0, 16)}`,
    shop: findShop(shopId ?? '') ?? shopAt(country, url),
    url,
    name: name ? wording(name) : null,
    picture: picture && URL.canParse(picture, url) ? new URL(picture, url).href : null,
    cents: price > 0 && Number.isFinite(price) ? Math.round(100 * price) : null,
    formerCents: null,
    currency: currency?.match(/^[A-Z]{3}$/)?.[0],
    isInStock: true,
  };
}

/** What can't be unpacked says nothing. */
function unpack(packed = '') {
  try {
    // Output beyond 5,000,000 bytes throws, which bounds the memory that a small packed body can
    // take up.
    return gunzipSync(Buffer.from(packed, 'base64'), { maxOutputLength: 5_000_000 }).toString();
  } catch {
    return '';
  }
}

/** The page's `meta` elements, by their names. */
function factsOf(markup: string) {
  const facts = new Map<string, string>();
  for (const [tag] of markup.matchAll(/<meta\s[^<>]*>/gi)) {
    const name = /\s(?:property|name|itemprop)="([^"]*)"/.exec(tag)?.[1];
    const content = /\scontent="([^"]*)"/.exec(tag)?.[1];
    // When a name occurs twice, the last one stands. Values in single quotes are not matched.
    if (name && content) facts.set(name, decode(content));
  }
  return facts;
}

const signs: Record<string, string> = { amp: '&', lt: '<', gt: '>', quot: '"', '#39': "'" };
/**
 * One pass only, so "&amp;lt;" becomes "&lt;" and not "<".
 */
const decode = (text: string) =>
  text.replace(/&(amp|lt|gt|quot|#39);/g, (_, name) => signs[name] ?? '').trim();
