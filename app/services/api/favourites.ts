import { DEFAULT_LANGUAGE_BY_COUNTRY_CODE } from '../../shell/constants/regions';
import { requestContext } from '../request/requestContext';
import { get, type Id, post, proxyApi, type Row, remove } from './call';

/** The favourites of all regions are kept in one place. */
const favouritesApi =
  <Args extends unknown[]>(row: Row<Args>) =>
  (countryCode: string, accessToken?: string) =>
    proxyApi(row)(countryCode, accessToken, 'NORTH_AMERICA');

const currentLocale = () =>
  requestContext.getCurrentLocale() ??
  DEFAULT_LANGUAGE_BY_COUNTRY_CODE[requestContext.getCountryCode()];

export const doFetchFavoritesRequest = favouritesApi(() =>
  get(`favorite/v1/favorite?locale=${currentLocale()}`),
);
export const doAddFavoriteRequest = favouritesApi(({ type, ...attributes }: { type: string }) =>
  post('favorite/v1/favorite', { type, locale: currentLocale(), attributes }),
);
export const doRemoveFavoriteRequest = favouritesApi(
  ({ type, entity: { id } }: { type: string; entity: { id: Id } }) =>
    remove('favorite/v1/favorite', { type, locale: currentLocale(), attributes: { id } }),
);
