import { shallowEqual } from 'react-redux';
import { createSelector } from 'reselect';
import { RECOMMENDED_CATEGORY_ID } from '../../base/constants/limits';
import { inOrder } from '../../base/responseNormalizers';
import { getCategoriesStoresJoining, getCategoryItems } from '../store/categorySelectors';
import type { CategoryRecord, StoreRecord } from '../store/records';
import { getRecommendedStores, getStoreItems } from '../store/selectors';
import { withPictureOf } from '../withPictureOf';

export interface HomeRow {
  category: CategoryRecord;
  stores: readonly StoreRecord[];
}

/** The featured categories that have stores. Rows and stores stay the same objects until they change, so a heart redraws one tile. */
export const getHomeRows = createSelector(
  [
    ({ categories }: StoreState) => categories.featuredCategoryIds,
    getCategoryItems,
    getCategoriesStoresJoining,
    getStoreItems,
    getRecommendedStores,
  ],
  (ids, categories, joins, stores, recommended): HomeRow[] => {
    const joinedStores = ({ topStoresCategories }: CategoryRecord) =>
      inOrder(topStoresCategories).flatMap(({ id }) => {
        const join = joins[id];
        const store = join && stores[join.storeId];
        return join && store ? withPictureOf(join, store) : [];
      });
    // A random choice stands in the category alone.
    const recommendedStores = ({ topStores }: CategoryRecord) =>
      recommended.length ? recommended : inOrder(topStores).flatMap(({ id }) => stores[id] ?? []);
    return ids
      .flatMap((id) => categories[id] ?? [])
      .filter(({ topStores }) => inOrder(topStores).length > 0)
      .map((category) =>
        rowOf(
          category,
          category.id === RECOMMENDED_CATEGORY_ID
            ? recommendedStores(category)
            : joinedStores(category),
        ),
      );
  },
);

const rows = new WeakMap<CategoryRecord, HomeRow>();

function rowOf(category: CategoryRecord, stores: readonly StoreRecord[]) {
  const known = rows.get(category);
  if (known && shallowEqual(known.stores, stores)) return known;
  const row = { category, stores };
  rows.set(category, row);
  return row;
}
