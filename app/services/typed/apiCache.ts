import { QueryCache, QueryClient } from '@tanstack/react-query';
import { takeEvery } from 'typed-redux-saga';
import { guarded } from '../../base/workflows/guarded';
import { SIGNED_OUT } from '../../login/store/actions';
import { dataFetchGlobalConfig } from '../request/dataFetchGlobalConfig';
import type { TypedCall } from './createClient';

/** Replies of typed calls, for as long as a consumer is signed in. */
export const apiCache = new QueryClient({
  queryCache: new QueryCache({
    onError: (error: Error & { status?: number }, { queryKey }) =>
      dataFetchGlobalConfig.onError(error, queryKey),
  }),
  defaultOptions: {
    queries: {
      gcTime: Number.POSITIVE_INFINITY,
      retry: false,
      // The library would ask the browser whether there is a connection and whether the app is in front.
      networkMode: 'always',
      refetchOnReconnect: false,
      refetchOnWindowFocus: false,
    },
  },
});

/** The next consumer must not see them. A call that is still under way fills nothing any more. */
export const dataFetchRootSaga = guarded(takeEvery, SIGNED_OUT, () => {
  apiCache.clear();
  return undefined;
});

/** Tells an entry apart and fetches it. The dependencies never reach the call. */
export const cacheEntry = <Params extends object, Data>(
  call: TypedCall<Params, Data>,
  dependencies: readonly unknown[] = [],
  params = {} as Params,
  cacheKey = call.call.url,
) => ({
  queryKey: [JSON.stringify({ __cacheKey: cacheKey, ...params }), ...dependencies],
  queryFn: () => call(params),
});
