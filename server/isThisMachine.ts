/** `withSites` also counts the names below "localhost", under which the service shows the shops' sites. */
export function isThisMachine(address: string, { withSites = false } = {}) {
  const hostname = URL.canParse(address) ? new URL(address).hostname : '';
  return (
    ['127.0.0.1', 'localhost'].includes(hostname) || (withSites && hostname.endsWith('.localhost'))
  );
}
