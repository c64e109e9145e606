import { getState } from '../../base/workflows/dispatch';
import { doFetchFavoritesRequest } from '../../services/api/favourites';
import { type FavoriteType, getFavoriteIndexKey, isFavoriteReply } from '../store/records';
import { getFavorites } from '../store/selectors';

/** The service's list. Of hearts that were pressed while it was on its way, the phone knows better. */
export const doFetchLatestFavorites =
  (...context: Parameters<typeof doFetchFavoritesRequest>) =>
  async () => {
    const before = getFavorites(getState());
    const reply = (await doFetchFavoritesRequest(...context)()) as { data?: unknown } | null;
    if (!Array.isArray(reply?.data)) return reply;

    const now = getFavorites(getState());
    const listed = new Map<string, unknown>();
    for (const favorite of reply.data.filter(isFavoriteReply)) {
      const key = getFavoriteIndexKey(favorite.type as FavoriteType, favorite.entity.id);
      if (now[key] || !before[key]) listed.set(key, favorite);
    }
    for (const [key, favorite] of Object.entries(now)) {
      if (!before[key] && !listed.has(key)) listed.set(key, favorite);
    }
    return { ...reply, data: [...listed.values()] };
  };
