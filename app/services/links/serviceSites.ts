// Placeholders that lead nowhere: enter the sites of the deployment.

/** One for each brand. */
const webDomains = ['tolvenar.example', 'dunshale.example'];
/** Pages of a checkout stay in a browser. */
const checkoutHosts = [
  'checkout.tolvenar.example',
  'checkout.dunshale.example',
  'checkout-us.tolvenar.example',
];

/** A page of the service's own web site. `isDeepLink` also asks whether the app has a screen for it. */
export function isTolVenarLink(url: string): boolean {
  // Nothing but a name and a port may stand before the path: after an "@" the host is another one.
  const host = /^https?:\/\/([\w.-]+)(?::\d*)?(?:[/?#\\]|$)/i.exec(url)?.[1]?.toLowerCase();
  return webDomains.some((domain) => host === domain || host?.endsWith(`.${domain}`));
}

export const mentionsCheckout = (url: string) =>
  checkoutHosts.some((host) => url.toLowerCase().includes(host));
