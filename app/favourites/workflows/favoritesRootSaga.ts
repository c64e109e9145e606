import { all, fork } from 'typed-redux-saga';
import { watchAddFavoriteFromUrlSuccess, watchRemoveFavoriteRequestSuccess } from './browserEvents';
import {
  watchAddFavoriteFromUrlRequest,
  watchAddFavoriteRequest,
  watchRemoveFavoriteRequest,
} from './changeFavourite';
import { watchLeavingWishlist } from './endBudgeting';
import { watchFetchFavorites } from './fetchFavourites';
import { watchLookUps } from './lookUps';
import {
  watchLoadFavoritesNotificationState,
  watchUpdateShowFavoritesIntroTooltip,
} from './tooltips';

export function* favoritesRootSaga(): Generator {
  yield* all(
    [
      watchFetchFavorites,
      watchLoadFavoritesNotificationState,
      watchAddFavoriteRequest,
      watchAddFavoriteFromUrlRequest,
      watchAddFavoriteFromUrlSuccess,
      watchRemoveFavoriteRequest,
      watchRemoveFavoriteRequestSuccess,
      watchUpdateShowFavoritesIntroTooltip,
      watchLeavingWishlist,
      watchLookUps,
    ].map((watch) => fork(watch)),
  );
}
