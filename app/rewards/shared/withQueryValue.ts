const encode = (value: string) =>
  encodeURIComponent(value).replace(
    /[!'()*]/g,
    (sign) => `%${sign.charCodeAt(0).toString(16).toUpperCase()}`,
  );

/** Behind the query that the address has, and before its fragment. */
export const withQueryValue = (url: string, name: string, value: string) =>
  url.replace(
    /^[^#]*/,
    (page) => `${page}${page.includes('?') ? '&' : '?'}${name}=${encode(value)}`,
  );
