import { createSelector } from 'reselect';
import { inOrder } from '../../base/responseNormalizers';
import { getNavigationV3Enabled } from '../../services/flags/store/selectors';
import {
  byPosition,
  type CategoryRecord,
  type CategoryWithChildren,
  isCategory,
  type Keyed,
} from './records';

export const getCategoryItems = ({ categories }: StoreState) => categories.items;
export const getNavigationItems = ({ categories }: StoreState) => categories.navigationItems;
export const getCategoriesStoresJoining = ({ categories }: StoreState) =>
  categories.categoriesStoresJoining;
export const getCategoriesErrorMessage = ({ categories }: StoreState) => categories.errorMessage;

/** The featured categories don't count. */
export const getIsFetching = ({ categories }: StoreState) =>
  categories.isFetching || categories.isFetchingRecommended;

const childrenOf = ({ children }: CategoryRecord, type: string, records: Keyed<CategoryRecord>) =>
  inOrder(children).flatMap((child) => (child.type === type && records[child.id]) || []);

// Once there is a recommended category, the lists of ids name every record and not only those at the top.

export const getSortedCategoriesWithChildren = createSelector(
  [({ categories }: StoreState) => categories.fetchedIds, getCategoryItems],
  (ids, items): CategoryWithChildren[] => {
    const children = Object.values(items).flatMap((item) => childrenOf(item, 'categories', items));
    return ids
      .flatMap((id) => items[id] ?? [])
      .filter((item) => isCategory(item) && !children.includes(item))
      .map((item) => ({ ...item, children: childrenOf(item, 'categories', items) }))
      .sort(byPosition);
  },
);

const byRowThenNewest = (a: CategoryRecord, b: CategoryRecord) =>
  byPosition(a, b) || (b.updatedAt ?? '').localeCompare(a.updatedAt ?? '');

export const getCategoriesNavigationWithChildren = createSelector(
  [({ categories }: StoreState) => categories.fetchedIdsV3, getNavigationItems],
  (ids, items): CategoryWithChildren[] =>
    ids
      .flatMap((id) => items[id] ?? [])
      .filter((item) => inOrder(item.children).length > 0 || !item.parentId)
      .map((item) => ({
        ...item,
        children: childrenOf(item, 'navigation_items', items).sort(byRowThenNewest),
      }))
      .sort(byRowThenNewest),
);

export const getCategories = (state: StoreState) =>
  getNavigationV3Enabled(state)
    ? getCategoriesNavigationWithChildren(state)
    : getSortedCategoriesWithChildren(state);
