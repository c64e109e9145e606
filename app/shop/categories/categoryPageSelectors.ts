/*
 * Derives from the Redux state what a category page needs: which categories have a page, which of
 * them a slug means, whether stores must be fetched, and the lists to show. `selectorsOfCategory`
 * is a factory: each set of selectors remembers the latest result for one id, so a page should
 * hold on to its set instead of making a new one for each render.
 */
import { createSelector } from 'reselect';
import { RECOMMENDED_CATEGORY_ID } from '../../base/constants/limits';
import { getNavigationV3Enabled } from '../../services/flags/store/selectors';
import {
  getCategoriesStoresJoining,
  getCategoryItems,
  getNavigationItems,
} from '../store/categorySelectors';
import { getProductItems } from '../store/productSelectors';
import { type CategoryRecord, isCategory } from '../store/records';
import { getStoreItems } from '../store/selectors';
import { withPictureOf } from '../withPictureOf';

/** All that has a page, the smallest id first. */
export const getPageCategories = createSelector(
  [getNavigationV3Enabled, getNavigationItems, getCategoryItems],
  (isNavigationV3, navigationItems, items) =>
    isNavigationV3 ? Object.values(navigationItems) : Object.values(items).filter(isCategory),
);

/** A slug is unknown only once the whole list is there; then the first category stands in. */
export function getCategoryBySlug(state: StoreState, categorySlug: string) {
  const categories = getPageCategories(state);
  const named = categories.find(({ slug }) => slug === categorySlug);
  // Undefined before the first fetch means that the answer is still open, not that the slug is
  // wrong.
  return named ?? (state.categories.hasDoneFirstFetch ? categories[0] : undefined);
}

export function shouldFetchStores({ store }: StoreState, category?: CategoryRecord) {
  if (!category || category.id === RECOMMENDED_CATEGORY_ID) return false;
  // The filters and sort of the last fetch are compared with the active ones. A category not
  // fetched yet has no entry, so the first comparison already differs and `last.sort` is not read.
  // The test is `!==`, not a comparison of contents.
  const last = store.hasDoneFirstFetch[category.id];
  return last?.filters !== store.activeFilters || last.sort !== store.activeSort;
}

/** Selectors for one page. A record that has not changed stays the same object. */
export function selectorsOfCategory(id: string) {
  // A `Map` keeps the last value given for a key, hence the reversal: joins A1 and A2 of one store
  // arrive as A2, A1, and A1 stays. `filter` has made a new array, so reversing in place leaves
  // the state alone.
  const getJoins = createSelector(getCategoriesStoresJoining, (joins) => {
    const own = Object.values(joins).filter(({ categoryId }) => categoryId === id);
    // The first join of a store counts.
    return new Map(own.reverse().map((join) => [join.storeId, join]));
  });
  // The fetched ids set the order, and an id without a record is dropped. The empty defaults stand
  // inside the result functions, so even an empty list is remembered and stays the same array.
  return {
    getStores: createSelector(
      [({ store }: StoreState) => store.fetchedIds[id], getStoreItems, getJoins],
      (ids = [], items, joins) =>
        ids
          .flatMap((storeId) => items[storeId] ?? [])
          .map((store) => {
            // A store without a join in this category passes through as the very object from the
            // state.
            const join = joins.get(store.id);
            return join ? withPictureOf(join, store) : store;
          }),
    ),
    getFeaturedStores: createSelector(
      ({ store }: StoreState) => store.featuredCategoryStores[id],
      (stores = {}) => Object.values(stores),
    ),
    getProducts: createSelector(
      [({ products }: StoreState) => products.fetchedIds[id], getProductItems],
      (ids = [], items) => ids.flatMap((productId) => items[productId] ?? []),
    ),
  };
}
