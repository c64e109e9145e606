/*
 * Adds a made-up category of recommended stores to the menu once the lists that it depends on have
 * arrived. The watcher loops for as long as the app runs: it gathers the three successes, builds
 * the category and starts gathering again.
 */
import { all, call, put, race, select, take } from 'typed-redux-saga';
import { RECOMMENDED_CATEGORY_ID } from '../../base/constants/limits';
import { guard } from '../../base/workflows/guarded';
import { SIGNED_OUT } from '../../login/store/actions';
import {
  getNavigationV3Enabled,
  getShopRecommendedStoresEnabled,
  getShopRecommendedStoresFlag,
} from '../../services/flags/store/selectors';
import { LIST_RECOMMENDED_STORES_SUCCESS } from '../store/actions';
import {
  getRecommendedCategory,
  LIST_CATEGORIES_SUCCESS,
  LIST_FEATURED_CATEGORIES_SUCCESS,
} from '../store/categoryActions';
import type { StoreRecord } from '../store/records';
import { getRandomStores, getRecommendedStores } from '../store/selectors';

/**
 * Ids are compared as texts, so 12 in the flag matches '12' on a store. A store without a merchant
 * id stays in.
 */
const without = (merchantIds: readonly unknown[], stores: readonly StoreRecord[]) =>
  stores.filter(
    ({ merchantId }) => !merchantIds.some((id) => String(id) === merchantId?.toString()),
  );

function* buildRecommendedCategory() {
  if (!(yield* select(getShopRecommendedStoresEnabled))) return;
  const flag = (yield* select(getShopRecommendedStoresFlag)) ?? {};
  // Random stores are taken as they are; the exclusions apply to the recommended ones alone.
  const topStores =
    flag.source === 'random'
      ? yield* select(getRandomStores)
      : without(flag['excluded-merchant-ids'] ?? [], yield* select(getRecommendedStores));
  // Without stores there is no row, rather than an empty one.
  if (!topStores.length) return;
  const category = {
    id: RECOMMENDED_CATEGORY_ID,
    highlighted: true,
    name: flag['category-name'],
    position: flag.position,
    topStores,
  };
  yield* put(getRecommendedCategory(category, yield* select(getNavigationV3Enabled)));
}

/** The category is made anew each time all three lists have come, for one and the same consumer. */
export function* watchRecommendedCategoryDependencies(): Generator {
  while (true) {
    // The three may come in any order, and a repeat of one does not stand in for another. Signing
    // out drops what has been gathered, so one consumer's lists are not mixed with the next one's.
    const { lists } = yield* race({
      lists: all([
        take(LIST_FEATURED_CATEGORIES_SUCCESS),
        take(LIST_CATEGORIES_SUCCESS),
        take(LIST_RECOMMENDED_STORES_SUCCESS),
      ]),
      signedOut: take(SIGNED_OUT),
    });
    if (lists) yield* call(guard(buildRecommendedCategory));
  }
}
