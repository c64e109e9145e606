import { apiCache, cacheEntry } from './apiCache';
import type { TypedCall } from './createClient';

/** Gives the step that fetches what `useApiCall` with the same arguments will show. It fails when the call fails. */
export const preloadOrvanelHook =
  <Params extends object, Data>(
    call: TypedCall<Params, Data>,
    dependencies?: readonly unknown[],
    params?: Params,
    cacheKey?: string,
  ) =>
  () =>
    apiCache.fetchQuery(cacheEntry(call, dependencies, params, cacheKey));
