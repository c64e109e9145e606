/*
 * Reads the stores' slice. The plain selectors hand out what the slice holds, so their result
 * stays the same object until that field is replaced, while those that cut, filter or draw build a
 * new array at each call. Of these only `getStores` looks beyond the slice, at the navigation
 * flag, to choose its source.
 */
import { getNavigationV3Enabled } from '../../services/flags/store/selectors';
import type { ListRequest } from './listRequests';
import type { StoreRecord } from './records';

export const getStoreItems = ({ store }: StoreState) => store.items;
export const getRecommendedStores = ({ store }: StoreState) => store.recommendedStores;
export const getSelectedStoreTab = ({ store }: StoreState) => store.selectedStoreTab;
export const getActiveFilters = ({ store }: StoreState) => store.activeFilters;
export const getActiveSort = ({ store }: StoreState) => store.activeSort;
export const getTotalSearchResults = ({ store }: StoreState) => store.searchResultsCount;

/** Nothing when the list is there. */
export const getListRequest =
  (list: string) =>
  ({ store }: StoreState): ListRequest | undefined =>
    store.listRequests[list];

/** A category's first stores. Each call makes a new list: compare with `shallowEqual`. */
export const getStores =
  (categoryId: string, limit?: number) =>
  (state: StoreState): (StoreRecord | undefined)[] => {
    // An id without a record leaves `undefined` in its place. The featured stores are keyed by id,
    // so number-like ids come out in rising order, not as sent.
    const { featuredCategoryStores, fetchedIds, items } = state.store;
    return getNavigationV3Enabled(state)
      ? (fetchedIds[categoryId] ?? []).slice(0, limit).map((id) => items[id])
      : Object.values(featuredCategoryStores[categoryId] ?? {}).slice(0, limit);
  };

// Each call draws anew: these are not for `useSelector`.

export const getRandomStores = ({ store }: StoreState) => sample(Object.values(store.items), 10);

/**
 * Filtering comes before the draw, so stores without locations don't use up places. Fewer matches
 * than `count` gives them all.
 */
export const getRandomStoresWithLocations =
  (count: number) =>
  ({ store }: StoreState) =>
    sample(
      Object.values(store.items).filter(({ hasLocations }) => hasLocations),
      count,
    );

/**
 * Each store gets one random lot, so none is drawn twice. The first `map` makes a new array, which
 * lets `sort` work in place without disturbing the caller's.
 */
const sample = (stores: readonly StoreRecord[], count: number) =>
  stores
    .map((store) => ({ store, lot: Math.random() }))
    .sort((a, b) => a.lot - b.lot)
    .slice(0, count)
    .map(({ store }) => store);
