export const OPEN_DEEP_LINK = 'deepLinking/OPEN_DEEP_LINK';
export const DEEP_LINK_HANDLED = 'deepLinking/DEEP_LINK_HANDLED';
export const OPEN_DEEP_LINK_NOTIFICATION = 'deepLinking/OPEN_DEEP_LINK_NOTIFICATION';

export const openLink = (deepLink: string) => ({ type: OPEN_DEEP_LINK, deepLink }) as const;

/** For whoever wants to know what a link said. Nothing changes on it. */
export const deepLinkHandled = (params: Readonly<Record<string, string>>, state?: unknown) =>
  ({ type: DEEP_LINK_HANDLED, params, state }) as const;

/** What a push message that opens a link becomes. */
export interface OpenDeepLinkNotification {
  type: typeof OPEN_DEEP_LINK_NOTIFICATION;
  payload?: { url?: unknown };
}
