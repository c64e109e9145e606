/*
 * Starts the watchers behind the shop's categories side by side. Each is forked, so one that waits
 * does not hold up the others.
 */
import { all, fork } from 'typed-redux-saga';
import { watchListCategories, watchListFeaturedCategories } from './loadCategories';
import { watchRecommendedCategoryDependencies } from './recommendedCategory';
import { watchSearchCategories } from './searchCategories';

export function* categoriesRootSaga(): Generator {
  yield* all(
    [
      watchListCategories,
      watchListFeaturedCategories,
      watchSearchCategories,
      watchRecommendedCategoryDependencies,
    ].map((watch) => fork(watch)),
  );
}
