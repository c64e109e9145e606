import type { CategoryRecord, StoreRecord } from './records';

export const LIST_CATEGORIES_REQUEST = 'categories/LIST_CATEGORIES_REQUEST';
export const LIST_CATEGORIES_SUCCESS = 'categories/LIST_CATEGORIES_SUCCESS';
export const LIST_CATEGORIES_FAILURE = 'categories/LIST_CATEGORIES_FAILURE';
export const LIST_FEATURED_CATEGORIES_REQUEST = 'categories/LIST_FEATURED_CATEGORIES_REQUEST';
export const LIST_FEATURED_CATEGORIES_SUCCESS = 'categories/LIST_FEATURED_CATEGORIES_SUCCESS';
export const LIST_FEATURED_CATEGORIES_FAILURE = 'categories/LIST_FEATURED_CATEGORIES_FAILURE';
export const SEARCH_CATEGORIES_REQUEST = 'categories/SEARCH_CATEGORIES_REQUEST';
export const SEARCH_CATEGORIES_SUCCESS = 'categories/SEARCH_CATEGORIES_SUCCESS';
export const SEARCH_CATEGORIES_FAILURE = 'categories/SEARCH_CATEGORIES_FAILURE';
export const GET_RECOMMENDED_CATEGORY = 'categories/GET_RECOMMENDED_CATEGORY';
export const GET_RECOMMENDED_CATEGORY_SUCCESS = 'categories/GET_RECOMMENDED_CATEGORY_SUCCESS';
export const GET_RECOMMENDED_CATEGORY_FAILURE = 'categories/GET_RECOMMENDED_CATEGORY_FAILURE';

interface RecommendedCategory extends CategoryRecord {
  topStores: readonly StoreRecord[];
}

export const getRecommendedCategory = (data: RecommendedCategory, isNavigationV3: boolean) =>
  ({ type: GET_RECOMMENDED_CATEGORY_SUCCESS, data, isNavigationV3 }) as const;
