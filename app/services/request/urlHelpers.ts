import { FORCE_LOCAL, LOCAL_HOST } from './addresses';

/** The store directory gives image addresses without a scheme. */
export function addProtocolIfNotPresent<Url extends string | null | undefined>(address: Url) {
  if (!address || address.startsWith('http')) return address;
  return FORCE_LOCAL ? `http://${LOCAL_HOST}:3000${address}` : `https:${address}`;
}
