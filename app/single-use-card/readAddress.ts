export interface PageAddress {
  /** With at least "/" for its path. */
  href: string;
  /** "https:" */
  protocol: string;
  hostname: string;
  /** "https://www.shop.example" */
  origin: string;
}

/** Nothing for what is no web address. Any host counts, however odd: a web view loads those, too. */
export function readAddress(url = ''): PageAddress | undefined {
  const parts =
    /^(https?:)\/\/(?:[^/?#\\]*@)?(\[[\w:.]+\]|[^/?#\\@:\s]+)(?::(\d*))?([/?#\\].*)?$/i.exec(url);
  if (!parts) return undefined;
  const [protocol = '', hostname = ''] = parts.slice(1, 3).map((part) => part.toLowerCase());
  const [port, rest = ''] = parts.slice(3);
  const isUsualPort = !port || port === (protocol === 'https:' ? '443' : '80');
  const origin = `${protocol}//${hostname}${isUsualPort ? '' : `:${port}`}`;
  return { href: origin + (rest.startsWith('/') ? rest : `/${rest}`), protocol, hostname, origin };
}
