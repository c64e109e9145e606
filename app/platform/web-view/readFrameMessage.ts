import { withInventedAddresses } from '../../../server/pages/localSites';

/** What the pages of the local service tell the frame around them. */
export type FrameMessage = { url: string } & (
  | { type: 'asks' }
  | { type: 'posts'; text: string }
  | {
      type: 'shows';
      /** It moved by its own history, without a load. */
      isSamePage: boolean;
      /** It lies behind the page before in the history, and did not take its place. */
      isNewEntry: boolean;
      /** Names its place in the history, where the browser knows of that. */
      entry?: string;
      canGoBack: boolean;
      canGoForward: boolean;
    }
);

export function readFrameMessage(data: unknown): FrameMessage | undefined {
  const { from, type, url: local, text, entry, ...told } = Object(data) as Record<string, unknown>;
  if (from !== 'webViewPage' || typeof local !== 'string' || !URL.canParse(local)) return undefined;
  const url = withInventedAddresses(local);
  if (type === 'asks') return { type, url };
  if (type === 'posts') return typeof text === 'string' ? { type, url, text } : undefined;
  if (type !== 'shows') return undefined;
  return {
    type,
    url,
    entry: typeof entry === 'string' ? entry : undefined,
    isSamePage: told.isSamePage === true,
    isNewEntry: told.isNewEntry === true,
    canGoBack: told.canGoBack === true,
    canGoForward: told.canGoForward === true,
  };
}
