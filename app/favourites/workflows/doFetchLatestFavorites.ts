import { getState } from '../../base/workflows/dispatch';
import { doFetchFavoritesRequest } from '../../services/api/favourites';
import { watchHearts } from '../heartTurns';
import { type FavoriteType, getFavoriteIndexKey, isFavoriteReply } from '../store/records';
import { getFavorites } from '../store/selectors';

/** The service's list, but for the hearts of which the phone knows better. */
export const doFetchLatestFavorites =
  (...context: Parameters<typeof doFetchFavoritesRequest>) =>
  async () => {
    const pressedMeanwhile = watchHearts();
    const reply = (await doFetchFavoritesRequest(...context)()) as { data?: unknown } | null;
    if (!Array.isArray(reply?.data)) return reply;

    const listed = new Map<string, unknown>();
    for (const favorite of reply.data.filter(isFavoriteReply))
      listed.set(getFavoriteIndexKey(favorite.type as FavoriteType, favorite.entity.id), favorite);
    const shown = getFavorites(getState());
    for (const key of pressedMeanwhile()) {
      if (shown[key]) listed.set(key, shown[key]);
      else listed.delete(key);
    }
    return { ...reply, data: [...listed.values()] };
  };
