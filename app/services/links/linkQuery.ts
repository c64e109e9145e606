/** The query's variables as they stand in the address, still percent-encoded. */
export const getUrlVars = (url: string): Record<string, string> =>
  Object.fromEntries(
    Array.from(url.matchAll(/[?&]+([^=&]+)=([^&]*)/g), ([, name = '', value = '']) => [
      name,
      value,
    ]),
  );

/** What a link tells the app to do, and all its other variables. */
export function getRouteFromLink(url: string) {
  const { route, state, actions, ...params } = getUrlVars(url);
  return { route, state, actions, params };
}

/** The text itself when it can't be decoded. */
export function decode(text: string) {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}
