import { parse } from 'tldts';
import { FORCE_LOCAL, LOCAL_HOST } from './addresses';

/** The store directory gives image addresses without a scheme. */
export function addProtocolIfNotPresent<Url extends string | null | undefined>(address: Url) {
  if (!address || address.startsWith('http')) return address;
  return FORCE_LOCAL ? `http://${LOCAL_HOST}:3000${address}` : `https:${address}`;
}

/** Two addresses with the same key are the same page of the same shop. */
export function cleanUrl(address: string): string {
  try {
    const { hostname, pathname } = new URL(address);
    return (parse(hostname, { allowPrivateDomains: true }).domain ?? hostname) + pathname;
  } catch {
    return address;
  }
}
