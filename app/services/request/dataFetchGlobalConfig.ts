import { isDev } from '../../base/buildSwitches';

/** For the cache of fetched data: calls that fail are its screens' business, and while we develop ours too. */
export const dataFetchGlobalConfig = {
  onError(error: { status?: number }, key: unknown) {
    if (!isDev || error.status === 403 || error.status === 404) return;
    console.warn(`Fetching ${String(key)} failed: ${JSON.stringify(error)}`, error);
  },
};
