/*
 * Reads the consumer's favourites and then requests the stores behind them. The second request
 * waits for the first answer, because the store ids are taken from the favourites in the state.
 * Newly listed stores start the same run as a direct request does.
 */
import { put, select, takeLatest } from 'typed-redux-saga';
import { guarded } from '../../base/workflows/guarded';
import { untilSignOut } from '../../base/workflows/untilSignOut';
import { doFetchFavoriteStores } from '../../services/api/stores';
import { shopDirectoryAuthorizedRequest } from '../../services/requestActions';
import { answerTo } from '../../services/workflows/answerTo';
import {
  FETCH_STORES_FAILURE,
  FETCH_STORES_SUCCESS,
  LIST_CATEGORY_STORES_SUCCESS,
} from '../../shop/store/actions';
import { LIST_FEATURED_CATEGORIES_SUCCESS } from '../../shop/store/categoryActions';
import { LIST_LOCATIONS_SUCCESS } from '../../shop/store/locationsActions';
import { getStoreItems } from '../../shop/store/selectors';
import {
  FETCH_FAVORITES_FAILURE,
  FETCH_FAVORITES_REQUEST,
  FETCH_FAVORITES_SUCCESS,
} from '../store/actions';
import { getFavorites } from '../store/selectors';
import { withFavorites } from '../withFavorites';
import { doFetchLatestFavorites } from './doFetchLatestFavorites';

/** All favourites, then the stores that they point to. */
function* fetchFavourites() {
  const { isSuccess, data } = yield* answerTo(
    shopDirectoryAuthorizedRequest(doFetchLatestFavorites, [
      FETCH_FAVORITES_SUCCESS,
      FETCH_FAVORITES_FAILURE,
    ]),
  );
  // A failed answer, or one without a list, ends the run before any store is asked for.
  if (!isSuccess || !Array.isArray(data?.data)) return;
  const favorites = yield* select(getFavorites);
  const stores = yield* select(getStoreItems);
  // A favourite of type SHOP is the store itself; the others name theirs in `shopId`. An empty id
  // becomes [], which flatMap drops.
  const named = Object.values(favorites).flatMap(
    ({ type, entity }) => (type === 'SHOP' ? entity.id : entity.shopId) || [],
  );
  // As strings, 7 and '7' count once and match the keys of `stores`. From 7, '7' and 9, with store
  // 9 already held, only '7' is left.
  const missing = [...new Set(named.map(String))].filter((id) => !stores[id]);
  yield* put({
    ...shopDirectoryAuthorizedRequest(
      doFetchFavoriteStores,
      [FETCH_STORES_SUCCESS, FETCH_STORES_FAILURE],
      missing,
    ),
    successArgs: withFavorites(),
  });
}

/** Stores that have just been listed get their hearts from the answer. */
export const watchFetchFavorites = guarded(
  takeLatest,
  [
    FETCH_FAVORITES_REQUEST,
    LIST_LOCATIONS_SUCCESS,
    LIST_FEATURED_CATEGORIES_SUCCESS,
    LIST_CATEGORY_STORES_SUCCESS,
  ],
  untilSignOut(fetchFavourites),
);
