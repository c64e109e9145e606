import { stateFromResponse } from '../../base/responseNormalizers';
import { t } from '../../i18n/translator';
import { LIST_PROMO_EVENTS_SUCCESS } from '../../instore/store/promoEventsActions';
import * as categories from './categoryActions';
import { shapeCategoryOrNavigationItem, shapeCategoryStoreJoin } from './categoryReplies';
import { byId, includedIn, type Resource, resourcesOf } from './documents';
import { type Failure, failureOf, noFailure } from './failures';
import {
  byPosition,
  type CategoryRecord,
  type CategorySearchResult,
  type CategoryStoreJoin,
  type Keyed,
} from './records';
import type { ShopAction } from './ShopAction';
import { isJoin } from './storeReplies';

type Records = Keyed<CategoryRecord>;

interface CategoriesState extends Failure {
  /** Categories and sub-categories, the recommended one, and a record for each promotional event. */
  items: Records;
  navigationItems: Records;
  fetchedIds: readonly string[];
  fetchedIdsV3: readonly string[];
  featuredCategoryIds: readonly string[];
  categoriesStoresJoining: Keyed<CategoryStoreJoin>;
  searchResults: readonly CategorySearchResult[];
  searchError: string | null;
  isFetching: boolean;
  isFetchingFeatured: boolean;
  isFetchingSearch: boolean;
  isFetchingRecommended: boolean;
  hasDoneFirstFetch: boolean;
}

declare global {
  interface StoreState {
    categories: CategoriesState;
  }
}

interface CategoriesAction extends ShopAction {
  isNavigationV3?: boolean;
  searchResults?: readonly CategorySearchResult[];
}

export const initialState: CategoriesState = {
  items: {},
  navigationItems: {},
  fetchedIds: [],
  fetchedIdsV3: [],
  featuredCategoryIds: [],
  categoriesStoresJoining: {},
  searchResults: [],
  searchError: null,
  isFetching: false,
  isFetchingFeatured: false,
  isFetchingSearch: false,
  isFetchingRecommended: false,
  hasDoneFirstFetch: false,
  ...noFailure,
};

export function categoriesReducer(state = initialState, action: CategoriesAction): CategoriesState {
  switch (action.type) {
    case categories.LIST_CATEGORIES_REQUEST:
      return { ...state, ...noFailure, isFetching: true };
    case categories.LIST_CATEGORIES_SUCCESS:
      return { ...state, ...listed(state, action), isFetching: false, hasDoneFirstFetch: true };
    case categories.LIST_CATEGORIES_FAILURE:
      return { ...state, ...failureOf(action, 'errors.default2'), isFetching: false };

    case categories.LIST_FEATURED_CATEGORIES_REQUEST:
      return { ...state, ...noFailure, isFetchingFeatured: true };
    case categories.LIST_FEATURED_CATEGORIES_SUCCESS:
      return { ...state, ...featured(state, action), isFetchingFeatured: false };
    case categories.LIST_FEATURED_CATEGORIES_FAILURE:
      // Where the list has failed as well, its text stays.
      return { ...state, ...(!state.errorMessage && failureOf(action)), isFetchingFeatured: false };

    case categories.SEARCH_CATEGORIES_REQUEST:
      return { ...state, isFetchingSearch: true };
    case categories.SEARCH_CATEGORIES_SUCCESS:
      return { ...state, searchResults: action.searchResults ?? [], isFetchingSearch: false };
    case categories.SEARCH_CATEGORIES_FAILURE:
      return { ...state, searchError: t('search.searchError'), isFetchingSearch: false };

    case categories.GET_RECOMMENDED_CATEGORY:
      return { ...state, isFetchingRecommended: true };
    case categories.GET_RECOMMENDED_CATEGORY_SUCCESS:
      return { ...addRecommendedCategory(state, action), isFetchingRecommended: false };
    case categories.GET_RECOMMENDED_CATEGORY_FAILURE:
      return { ...state, isFetchingRecommended: false };

    case LIST_PROMO_EVENTS_SUCCESS:
      return { ...state, items: withEvents(state.items, resourcesOf(action.data)) };

    default:
      return state;
  }
}

const idsOf = (records: readonly { id: string }[]) => records.map(({ id }) => id);

const merged = (records: Records, resources: readonly Resource[]) =>
  stateFromResponse(resources.map(shapeCategoryOrNavigationItem), records).items;

function listed(state: CategoriesState, { data, isNavigationV3 }: CategoriesAction) {
  const ids = idsOf(resourcesOf(data));
  const resources = [...resourcesOf(data), ...includedIn(data)];
  return isNavigationV3
    ? {
        navigationItems: merged(state.navigationItems, resources),
        fetchedIdsV3: ids,
        fetchedIds: [],
      }
    : { items: merged(state.items, resources), fetchedIds: ids, fetchedIdsV3: [] };
}

const featured = ({ items }: CategoriesState, { data }: CategoriesAction) => ({
  items: merged(items, resourcesOf(data)),
  featuredCategoryIds: idsOf(resourcesOf(data)),
  categoriesStoresJoining: byId(includedIn(data).filter(isJoin).map(shapeCategoryStoreJoin)),
});

/** What is stored under an event's id wins over the event. */
function withEvents(items: Records, events: readonly Resource[]): Records {
  const stored = events.flatMap(({ id }) => items[id] ?? []);
  return { ...items, ...stateFromResponse(stored, merged({}, events)).items };
}

function addRecommendedCategory(
  state: CategoriesState,
  { data }: CategoriesAction,
): CategoriesState {
  const category = data as CategoryRecord;
  const items = { ...state.items, [category.id]: category };
  const navigationItems = { ...state.navigationItems, [category.id]: category };
  const fetchedIds = idsOf(Object.values(items).sort(byPosition));
  return {
    ...state,
    items,
    navigationItems,
    fetchedIds,
    fetchedIdsV3: idsOf(Object.values(navigationItems).sort(byPosition)),
    featuredCategoryIds: fetchedIds.filter(
      (id) => id === category.id || state.featuredCategoryIds.includes(id),
    ),
  };
}
