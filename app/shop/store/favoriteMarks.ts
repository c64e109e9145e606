import {
  type FavoriteRecord,
  type FavoritesMap,
  fetchFavoritesStateFromResponse,
  getFavoriteIndexKey,
} from '../../favourites/store/records';
import type { Keyed, StoreRecord } from './records';

// A record whose mark stays as it is stays the same object: its tile need not be drawn again.

interface Markable {
  id: string;
  favorite?: FavoriteRecord | null;
}
type Stores = Keyed<StoreRecord>;

const marked = <Item extends Markable>(item: Item, favorite?: FavoriteRecord | null): Item =>
  (item.favorite ?? undefined) === (favorite ?? undefined) ? item : { ...item, favorite };

/** Nothing changes for an id that the map lacks. */
export function markInDict<Item extends Markable>(
  items: Keyed<Item>,
  id: string | number,
  favorite: FavoriteRecord | null,
): Keyed<Item> {
  const item = items[id];
  return item ? { ...items, [id]: marked(item, favorite) } : items;
}

/** Gives each record the favourite of this type that names it. The others keep what they carry. */
export function markAllInDict<Item extends Markable>(
  items: Keyed<Item>,
  favorites: readonly FavoriteRecord[],
  type: FavoriteRecord['type'],
): Keyed<Item> {
  const changed = favorites.flatMap((favorite) => {
    const item = favorite.type === type ? items[favorite.entity.id] : undefined;
    return item && item.favorite !== favorite ? [[item.id, marked(item, favorite)] as const] : [];
  });
  return changed.length ? { ...items, ...Object.fromEntries(changed) } : items;
}

/** Each record as the map has it: the others of this type lose their favourites. */
export function markExactly<Item extends Markable>(
  items: Keyed<Item>,
  favorites: FavoritesMap,
  type: FavoriteRecord['type'],
): Keyed<Item> {
  const changed = Object.values(items).flatMap((item) => {
    const next = marked(item, favorites[getFavoriteIndexKey(type, item.id)]);
    return next === item ? [] : [[item.id, next] as const];
  });
  return changed.length ? { ...items, ...Object.fromEntries(changed) } : items;
}

const markInArray = (
  stores: readonly StoreRecord[],
  id: string | number,
  favorite: FavoriteRecord | null,
) =>
  stores.some((store) => store.id === String(id))
    ? stores.map((store) => (store.id === String(id) ? marked(store, favorite) : store))
    : stores;

const inEachCategory = (categories: Keyed<Stores>, change: (stores: Stores) => Stores) =>
  Object.fromEntries(Object.entries(categories).map(([id, stores]) => [id, change(stores)]));

/** The favourites service's reply as a map. */
export const transformResponseToFavorites = (entries: unknown): FavoritesMap =>
  fetchFavoritesStateFromResponse(Array.isArray(entries) ? entries : []);

/** Stores only gain favourites here; in a list they lose them, too. */
export const addFavoritesToStoresInDict = (favorites: FavoritesMap | undefined, stores: Stores) =>
  markAllInDict(stores, Object.values(favorites ?? {}), 'SHOP');

export const addFavoritesToStoresInArray = (
  favorites: FavoritesMap | undefined,
  stores: readonly StoreRecord[],
) => stores.map((store) => marked(store, favorites?.[getFavoriteIndexKey('SHOP', store.id)]));

export const setFavoritesInCategories = (favorites: FavoritesMap, categories: Keyed<Stores>) =>
  inEachCategory(categories, (stores) => markExactly(stores, favorites, 'SHOP'));

export const addFavoriteToStoreInDict = (favorite: FavoriteRecord, stores: Stores) =>
  markInDict(stores, favorite.entity.id, favorite);
export const removeFavoriteFromStoreInDict = (id: string | number, stores: Stores) =>
  markInDict(stores, id, null);

export const addFavoriteToStoreInArray = (
  favorite: FavoriteRecord,
  stores: readonly StoreRecord[],
) => markInArray(stores, favorite.entity.id, favorite);
export const removeFavoriteFromStoreInArray = (
  id: string | number,
  stores: readonly StoreRecord[],
) => markInArray(stores, id, null);

export const addFavoriteToStoreCategories = (favorite: FavoriteRecord, categories: Keyed<Stores>) =>
  inEachCategory(categories, (stores) => addFavoriteToStoreInDict(favorite, stores));
export const removeFavoriteFromStoreCategories = (id: string | number, categories: Keyed<Stores>) =>
  inEachCategory(categories, (stores) => removeFavoriteFromStoreInDict(id, stores));
