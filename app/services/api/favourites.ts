/*
 * Reads, adds and removes favourites through the mobile proxy, with the region fixed so that
 * callers give only the country code and token. The locale is read anew at each call.
 */
import { requestLocale } from '../request/addresses';
import { get, type Id, post, proxyApi, type Row, remove } from './call';

/** The favourites of all regions are kept in one place. */
const favouritesApi =
  <Args extends unknown[], Sent extends ReturnType<typeof get>>(row: Row<Args, Sent>) =>
  (countryCode: string, accessToken?: string) =>
    proxyApi(row)(countryCode, accessToken, 'NORTH_AMERICA');

export const doFetchFavoritesRequest = favouritesApi(() =>
  get(`favorite/v1/favorite?locale=${requestLocale()}`),
);
/**
 * Everything except the type is sent as attributes.
 */
export const doAddFavoriteRequest = favouritesApi(({ type, ...attributes }: { type: string }) =>
  post('favorite/v1/favorite', { type, locale: requestLocale(), attributes }),
);
/**
 * Takes the stored favourite but sends only its id.
 */
export const doRemoveFavoriteRequest = favouritesApi(
  ({ type, entity: { id } }: { type: string; entity: { id: Id } }) =>
    remove('favorite/v1/favorite', { type, locale: requestLocale(), attributes: { id } }),
);
