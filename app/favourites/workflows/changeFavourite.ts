import { put, select, takeEvery } from 'typed-redux-saga';
import { guarded } from '../../base/workflows/guarded';
import { getIsAuthenticated } from '../../login/store/selectors';
import { doAddFavoriteRequest, doRemoveFavoriteRequest } from '../../services/api/favourites';
import { shopDirectoryAuthorizedRequest } from '../../services/requestActions';
import * as favorites from '../store/actions';
import { favoriteErrorSnackBar } from '../store/favoriteErrorSnackBar';

export const watchAddFavoriteRequest = guarded<ReturnType<typeof favorites.addFavoriteRequest>>(
  takeEvery,
  favorites.ADD_FAVORITE_REQUEST,
  function* add({ payload }) {
    yield* put({
      ...shopDirectoryAuthorizedRequest(
        doAddFavoriteRequest,
        [favorites.ADD_FAVORITE_SUCCESS, favorites.ADD_FAVORITE_FAILURE],
        payload,
      ),
      failureArgs: { addFavoriteRequestPayload: payload },
    });
  },
);

export const watchAddFavoriteFromUrlRequest = guarded<
  ReturnType<typeof favorites.addFavoriteFromUrlRequest>
>(takeEvery, favorites.ADD_FAVORITE_FROM_URL_REQUEST, function* addFromPage({ payload }) {
  yield* put(
    shopDirectoryAuthorizedRequest(
      doAddFavoriteRequest,
      [favorites.ADD_FAVORITE_FROM_URL_SUCCESS, favorites.ADD_FAVORITE_FROM_URL_FAILURE],
      payload,
    ),
  );
});

/** One message for each refusal, however many adds are under way. */
export const watchAddFavoriteFailure = guarded<{ type: string; error?: unknown }>(
  takeEvery,
  [favorites.ADD_FAVORITE_FAILURE, favorites.ADD_FAVORITE_FROM_URL_FAILURE],
  function* sayWhy({ error }) {
    if (yield* select(getIsAuthenticated)) yield* put(favoriteErrorSnackBar(error));
  },
);

export const watchRemoveFavoriteRequest = guarded<
  ReturnType<typeof favorites.removeFavoriteRequest>
>(takeEvery, favorites.REMOVE_FAVORITE_REQUEST, function* remove({ favorite, inAppBrowser }) {
  yield* put({
    ...shopDirectoryAuthorizedRequest(
      doRemoveFavoriteRequest,
      [favorites.REMOVE_FAVORITE_SUCCESS, favorites.REMOVE_FAVORITE_FAILURE],
      favorite,
    ),
    successArgs: { favorite, inAppBrowser },
    failureArgs: { favorite },
  });
});
