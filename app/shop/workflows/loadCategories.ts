/*
 * Asks the store directory for the menu's categories and for the featured ones. Both sagas read a
 * feature flag, put a request action built from it and end there; the answer comes later as a
 * success or failure action.
 */
import { put, select, takeLatest } from 'typed-redux-saga';
import { guarded } from '../../base/workflows/guarded';
import { withFavorites } from '../../favourites/withFavorites';
import { doFetchCategories, doFetchFeaturedCategories } from '../../services/api/stores';
import {
  getNavigationV3Enabled,
  getShopRecommendedCategoriesEnabled,
} from '../../services/flags/store/selectors';
import {
  shopDirectoryAuthorizedRequest,
  shopDirectoryRequest,
} from '../../services/requestActions';
import * as categories from '../store/categoryActions';

function* requestCategories() {
  // The flag is read once, so that the answer is handled as the kind that was asked for:
  // 'navigation_items' goes with true, 'categories' with false.
  const isNavigationV3 = yield* select(getNavigationV3Enabled);
  yield* put({
    ...shopDirectoryRequest(
      doFetchCategories,
      [categories.LIST_CATEGORIES_SUCCESS, categories.LIST_CATEGORIES_FAILURE],
      isNavigationV3 ? 'navigation_items' : 'categories',
    ),
    successArgs: { isNavigationV3 },
  });
}

export const watchListCategories = guarded(
  takeLatest,
  categories.LIST_CATEGORIES_REQUEST,
  requestCategories,
);

function* requestFeaturedCategories() {
  // The request is an authorized one, and the flag turns 'featured' into 'recommended'.
  yield* put({
    ...shopDirectoryAuthorizedRequest(
      doFetchFeaturedCategories,
      [categories.LIST_FEATURED_CATEGORIES_SUCCESS, categories.LIST_FEATURED_CATEGORIES_FAILURE],
      (yield* select(getShopRecommendedCategoriesEnabled)) ? 'recommended' : 'featured',
    ),
    successArgs: withFavorites(),
  });
}

export const watchListFeaturedCategories = guarded(
  takeLatest,
  categories.LIST_FEATURED_CATEGORIES_REQUEST,
  requestFeaturedCategories,
);
