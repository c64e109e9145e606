// Placeholders that lead nowhere: enter the sites of the deployment.

/** One for each brand. */
const webDomains = ['tolvenar.example', 'dunshale.example'];
/** The pages below them whose links the host claims. Short links and files beside them are for others. */
const claimedHosts = webDomains.flatMap((domain) => [`www.${domain}`, `portal.${domain}`]);
/** Pages of a checkout stay in a browser. */
const checkoutHosts = [
  'checkout.tolvenar.example',
  'checkout.dunshale.example',
  'checkout-us.tolvenar.example',
];

export const WEB_SITE = 'https://www.tolvenar.example';

/** The card issuer's page leads here once the PIN is set. */
export const PIN_SUCCESS_URL = `${WEB_SITE}/`;

/** A page of the service's own web site. `isDeepLink` also asks whether the app has a screen for it. */
export function isTolVenarLink(url: string): boolean {
  const host = hostOf(url);
  return webDomains.some((domain) => host === domain || host?.endsWith(`.${domain}`));
}

/** A page that phones open in the app. An Android does so also when the app itself wants to be rid of it. */
export const isClaimed = (url: string) => claimedHosts.includes(hostOf(url) ?? '');

export const mentionsCheckout = (url: string) =>
  checkoutHosts.some((host) => url.toLowerCase().includes(host));

/** Any page on that very host; one on a sub-domain is none. */
export const isPinSuccessPage = (url: string) => hostOf(url) === hostOf(PIN_SUCCESS_URL);

// Nothing but a name and a port may stand before the path: after an "@" the host is another one.
const hostOf = (url: string) =>
  /^https?:\/\/([\w.-]+)(?::\d*)?(?:[/?#\\]|$)/i.exec(url)?.[1]?.toLowerCase();
