import type { FavoritesMap } from '../../favourites/store/records';
import { EventTracker } from '../../services/analytics/EventTracker';
import type { DirectoryDocument } from './documents';
import type { CategoryRecord } from './records';

export const PRELOAD_STORES = 'store/PRELOAD_STORES';
export const LIST_CATEGORY_STORES_REQUEST = 'store/LIST_CATEGORY_STORES_REQUEST';
export const LIST_CATEGORY_STORES_SUCCESS = 'store/LIST_CATEGORY_STORES_SUCCESS';
export const LIST_CATEGORY_STORES_FAILURE = 'store/LIST_CATEGORY_STORES_FAILURE';
export const LIST_CATEGORY_FEATURED_STORES_REQUEST = 'store/LIST_CATEGORY_FEATURED_STORES_REQUEST';
export const LIST_CATEGORY_FEATURED_STORES_SUCCESS = 'store/LIST_CATEGORY_FEATURED_STORES_SUCCESS';
export const LIST_CATEGORY_FEATURED_STORES_FAILURE = 'store/LIST_CATEGORY_FEATURED_STORES_FAILURE';
export const LIST_RECOMMENDED_STORES_REQUEST = 'store/LIST_RECOMMENDED_STORES_REQUEST';
export const LIST_RECOMMENDED_STORES_SUCCESS = 'store/LIST_RECOMMENDED_STORES_SUCCESS';
export const LIST_RECOMMENDED_STORES_FAILURE = 'store/LIST_RECOMMENDED_STORES_FAILURE';
export const SEARCH_STORES_REQUEST = 'store/SEARCH_STORES_REQUEST';
export const SEARCH_STORES_SUCCESS = 'store/SEARCH_STORES_SUCCESS';
export const SEARCH_STORES_AUTOCOMPLETE_SUCCESS = 'store/SEARCH_STORES_AUTOCOMPLETE_SUCCESS';
export const SEARCH_STORES_FAILURE = 'store/SEARCH_STORES_FAILURE';
export const SEARCH_STORES_PAGINATE = 'store/SEARCH_STORES_PAGINATE';
export const FETCH_STORES_SUCCESS = 'store/FETCH_STORES_SUCCESS';
export const FETCH_STORES_FAILURE = 'store/FETCH_STORES_FAILURE';
export const TOGGLE_FILTER = 'store/TOGGLE_FILTER';
export const CLEAR_FILTERS = 'store/CLEAR_FILTERS';
export const SET_SORT_ORDER = 'store/SET_SORT_ORDER';
export const STORE_TAB_SELECTED = 'store/STORE_TAB_SELECTED';

export const preloadStores = () => ({ type: PRELOAD_STORES }) as const;

export const listCategoryStores = (category: CategoryRecord, pagination = false) =>
  ({ type: LIST_CATEGORY_STORES_REQUEST, category, pagination }) as const;

export const searchStoresSuccess = (
  data: DirectoryDocument,
  favorites: FavoritesMap,
  pagination = false,
) => ({ type: SEARCH_STORES_SUCCESS, data, favorites, pagination }) as const;
export const searchStoresPaginate = () => ({ type: SEARCH_STORES_PAGINATE }) as const;

export const toggleFilter = (filter: string) => ({ type: TOGGLE_FILTER, filter }) as const;
export const clearFilters = () => ({ type: CLEAR_FILTERS }) as const;
export const setSortOrder = (order: string) => ({ type: SET_SORT_ORDER, order }) as const;

/** Each call is an event, too. */
export function storeTabSelected(tab: string) {
  EventTracker.trackEvent('tab_change_stores', { tab });
  return { type: STORE_TAB_SELECTED, tab } as const;
}
