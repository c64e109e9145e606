import { parse } from 'tldts';

/** Two addresses with the same key are the same page of the same shop. */
export function cleanUrl(address: string): string {
  try {
    const { hostname, pathname } = new URL(address);
    return (parse(hostname, { allowPrivateDomains: true }).domain ?? hostname) + pathname;
  } catch {
    return address;
  }
}
