/*
 * Joins two readings of the favourites. A snapshot, taken anew whenever the focus changes, picks
 * and sorts the stores, and the live map then gives each of them its `favorite`.
 */
import { useMemo, useState } from 'react';
import { useSelector } from 'react-redux';
import { useIsFocused } from '../../base/navigation/useIsFocused';
import type { StoreRecord } from '../../shop/store/records';
import { getStoreItems } from '../../shop/store/selectors';
import { populateFavorites, sortByFavoriteCreatedAt } from '../store/favoritesHelpers';
import { type FavoritesMap, getFavoriteIndexKey } from '../store/records';
import { getFavorites } from '../store/selectors';

/** Newest first. While the screen is in front its rows stay, and only their hearts follow the favourites. */
export function useFavoriteStores() {
  const favorites = useSelector(getFavorites);
  const storeItems = useSelector(getStoreItems);
  const isFocused = useIsFocused();
  const [held, hold] = useState({ favorites, isFocused });
  // Set while rendering, so React starts over with the new snapshot before it shows anything. The
  // comparison keeps this from looping.
  if (held.isFocused !== isFocused) hold({ favorites, isFocused });
  const listed = isFocused ? held.favorites : favorites;

  return useMemo(() => {
    const { stores } = populateFavorites(listed, storeItems, {});
    // Marked twice, because a store whose heart was just emptied may have no live entry left to
    // sort by.
    return sortByFavoriteCreatedAt(stores.map(markedBy(listed))).map(markedBy(favorites));
  }, [listed, favorites, storeItems]);
}

const markedBy = (favorites: FavoritesMap) => (store: StoreRecord) => ({
  ...store,
  favorite: favorites[getFavoriteIndexKey('SHOP', store.id)],
});
