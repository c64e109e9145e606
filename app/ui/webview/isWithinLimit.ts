/**
 * Whether an address leads to a site that fits the pattern. Only "https://shop.example" counts: in the rest of an address
 * any name can stand.
 */
export function isWithinLimit(url: string, pattern: string) {
  if (!URL.canParse(url)) return false;
  const { protocol, origin } = new URL(url);
  return /^https?:$/.test(protocol) && new RegExp(pattern).test(origin);
}
