import { useQuery } from '@tanstack/react-query';
import { apiCache, cacheEntry } from './apiCache';
import type { TypedCall } from './createClient';

/** A typed call's reply for a screen, shared by all screens that ask for the same. `mutate` fetches it again. */
export function useApiCall<Params extends object, Data>(
  call: TypedCall<Params, Data>,
  dependencies?: readonly unknown[],
  params?: Params,
  cacheKey?: string,
) {
  const entry = cacheEntry(call, dependencies, params, cacheKey);
  const { data, error, refetch: mutate } = useQuery(entry, apiCache);
  return { data, error, mutate };
}
