// The invented sites exist on this machine only: a browser finds every name below "localhost" there.

/** "https://www.shop.example/cart" is served as "http://www.shop.example.localhost:4567/cart". Other addresses stay. */
export const toLocalAddress = (address: string, port: string) =>
  address.replace(/^https:\/\/([\w.-]+\.example)(?=[/?#]|$)/i, `http://$1.localhost:${port}`);

/** The way back, for every such address in a text. */
export const withInventedAddresses = (text: string) =>
  text.replace(/http:\/\/([\w.-]+\.example)\.localhost:\d+/gi, 'https://$1');
