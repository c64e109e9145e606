import { createSelector } from 'reselect';
import { cleanUrl } from '../../services/request/cleanUrl';
import { getFavorites } from './selectors';

// Apart from the other selectors: `cleanUrl` brings the list of all public suffixes with it.

const getFavoritesByPage = createSelector(
  getFavorites,
  (favorites) =>
    new Map(
      Object.values(favorites).flatMap((favorite) =>
        favorite.entity.url ? [[cleanUrl(favorite.entity.url), favorite] as const] : [],
      ),
    ),
);

/** The favourite of a page, whatever its scheme, subdomain and query; of several, the last. */
export function getFavoriteByUrl(url: string) {
  const page = cleanUrl(url);
  return (state: StoreState) => getFavoritesByPage(state).get(page);
}
