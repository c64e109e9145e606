/*
 * Fetches ahead what the shop's home needs: categories, featured categories, recommended stores
 * and, behind a flag, product collections. The preload dispatches the requests without waiting for
 * their answers, and other watchers take them up. The recommended stores are listed here too, with
 * an empty answer where the directory is not to be asked.
 */
import { call, put, select, takeEvery, takeLatest } from 'typed-redux-saga';
import { guarded } from '../../base/workflows/guarded';
import { untilSignOut } from '../../base/workflows/untilSignOut';
import { withFavorites } from '../../favourites/withFavorites';
import { doFetchRecommendedStores } from '../../services/api/stores';
import {
  getProductCollectionShopHomeEnabled,
  getShopRecommendedStoresEnabled,
  getShopRecommendedStoresFlag,
} from '../../services/flags/store/selectors';
import { shopDirectoryAuthorizedRequest } from '../../services/requestActions';
import { preloadOrvanelHook } from '../../services/typed/preloadOrvanelHook';
import {
  LIST_RECOMMENDED_STORES_FAILURE,
  LIST_RECOMMENDED_STORES_REQUEST,
  LIST_RECOMMENDED_STORES_SUCCESS,
  PRELOAD_STORES,
} from '../store/actions';
import {
  LIST_CATEGORIES_REQUEST,
  LIST_FEATURED_CATEGORIES_REQUEST,
} from '../store/categoryActions';

/** Asks for all that the shop's home shows. */
function* preload() {
  yield* put({ type: LIST_CATEGORIES_REQUEST });
  yield* put({ type: LIST_FEATURED_CATEGORIES_REQUEST });
  yield* put({ type: LIST_RECOMMENDED_STORES_REQUEST });
  // This comes last because it waits for an import and a fetch, which must not delay the requests
  // above.
  if (yield* select(getProductCollectionShopHomeEnabled)) yield* preloadCollections();
}

/**
 * The client is imported when first needed. A failure of the import or of the fetch is dropped, as
 * this is merely a head start.
 */
function* preloadCollections() {
  try {
    // Its schemas are heavy, and most consumers never need them.
    const { getRecommendedCollection, withTopProducts } = yield* call(
      () => import('../../services/typed/recommendedCollectionsClient'),
    );
    yield* call(preloadOrvanelHook(getRecommendedCollection, [], withTopProducts));
  } catch {
    // The home asks again when it draws the row.
  }
}

export const watchPreloadStores = guarded(takeLatest, PRELOAD_STORES, untilSignOut(preload));

function* listRecommendedStores() {
  const isEnabled = yield* select(getShopRecommendedStoresEnabled);
  const flag = yield* select(getShopRecommendedStoresFlag);
  // With source 'random', or with no flag at all, nothing is requested. The empty success still
  // counts as one of the three lists that the recommended category waits for.
  if (!isEnabled || flag?.source !== 'aws') {
    // The recommended category waits for this answer, wherever its stores come from.
    yield* put({
      type: LIST_RECOMMENDED_STORES_SUCCESS,
      data: { data: [] },
      meta: 'An empty placeholder',
    });
    return;
  }
  yield* put({
    ...shopDirectoryAuthorizedRequest(doFetchRecommendedStores, [
      LIST_RECOMMENDED_STORES_SUCCESS,
      LIST_RECOMMENDED_STORES_FAILURE,
    ]),
    successArgs: withFavorites(),
  });
}

export const watchListRecommendedStores = guarded(
  takeEvery,
  LIST_RECOMMENDED_STORES_REQUEST,
  listRecommendedStores,
);
