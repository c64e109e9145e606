import { all, fork } from 'typed-redux-saga';
import { watchListCategoryStore } from './loadCategoryStores';
import { watchListRecommendedStores, watchPreloadStores } from './preloadStores';
import { watchSearchStores, watchSearchStoresPaginate } from './searchStores';

export function* storesRootSaga(): Generator {
  yield* all(
    [
      watchPreloadStores,
      watchListCategoryStore,
      watchListRecommendedStores,
      watchSearchStores,
      watchSearchStoresPaginate,
    ].map((watch) => fork(watch)),
  );
}
