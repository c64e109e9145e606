import { put, takeLatest } from 'typed-redux-saga';
import { guarded } from '../../base/workflows/guarded';
import { doFetchFavoritesRequest } from '../../services/api/favourites';
import {
  type RequestAction,
  SHOP_DIRECTORY_AUTHORIZED_REQUEST,
} from '../../services/requestActions';

function* fetchFavourites() {
  yield* put<RequestAction>({
    type: SHOP_DIRECTORY_AUTHORIZED_REQUEST,
    successType: 'favorites/FETCH_FAVORITES_SUCCESS',
    failureType: 'favorites/FETCH_FAVORITES_FAILURE',
    apiFunction: doFetchFavoritesRequest,
  });
}

export const watchFavourites = guarded(
  takeLatest,
  'favorites/FETCH_FAVORITES_REQUEST',
  fetchFavourites,
);
