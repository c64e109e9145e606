/*
 * Loads the stores of one category, either its first page or the one after the last that came. If
 * the category has an address for featured stores, those are requested as well. The address of a
 * further page comes from the links kept in the state, so a page can follow only what has been
 * answered before.
 */
import { put, select, takeEvery } from 'typed-redux-saga';
import { RECOMMENDED_CATEGORY_ID } from '../../base/constants/limits';
import { guarded } from '../../base/workflows/guarded';
import { withFavorites } from '../../favourites/withFavorites';
import { doFetchCategoryFeaturedStores, doFetchCategoryStores } from '../../services/api/stores';
import {
  shopDirectoryAuthorizedRequest,
  shopDirectoryRequest,
} from '../../services/requestActions';
import * as stores from '../store/actions';
import { listOfCategory, nextRequestNumber } from '../store/requestNumbers';

function* loadCategoryStores({
  category,
  pagination,
}: ReturnType<typeof stores.listCategoryStores>) {
  // The recommended category is asked for with the authorized request, both for its featured
  // stores and for its list.
  const request =
    category.id === RECOMMENDED_CATEGORY_ID ? shopDirectoryAuthorizedRequest : shopDirectoryRequest;

  if (category.featuredStoresUrl) {
    yield* put({ type: stores.LIST_CATEGORY_FEATURED_STORES_REQUEST });
    yield* put({
      ...request(
        doFetchCategoryFeaturedStores,
        [
          stores.LIST_CATEGORY_FEATURED_STORES_SUCCESS,
          stores.LIST_CATEGORY_FEATURED_STORES_FAILURE,
        ],
        category.featuredStoresUrl,
      ),
      successArgs: withFavorites({ category }),
    });
  }

  const {
    links,
    shownAnswers,
    activeFilters: filters,
    activeSort: sort,
  } = yield* select(({ store }: StoreState) => store);
  // Without links a further page falls back to the category's first address. With links but no
  // `next` there is no address at all, and the request ends as a failure below.
  const lastLinks = pagination ? links[category.id] : undefined;
  const url = lastLinks ? lastLinks.next : category.storesUrl;
  if (!url) {
    yield* put({
      type: stores.LIST_CATEGORY_STORES_FAILURE,
      error: new Error('The list has no address.'),
      category,
      pagination,
    });
    return;
  }
  // A further page is as old as the list that it continues.
  const requestNumber = lastLinks ? shownAnswers[listOfCategory(category.id)] : nextRequestNumber();
  // The filters and sort travel with the answer, which may come after the consumer has changed
  // them.
  yield* put({
    ...request(
      doFetchCategoryStores,
      [stores.LIST_CATEGORY_STORES_SUCCESS, stores.LIST_CATEGORY_STORES_FAILURE],
      url,
      filters,
      sort,
    ),
    successArgs: withFavorites({ category, pagination, filters, sort, requestNumber }),
    failureArgs: { category, pagination },
  });
}

/**
 * Lists of several categories may load side by side, so a new request does not cancel an earlier
 * one.
 */
export const watchListCategoryStore = guarded(
  takeEvery,
  stores.LIST_CATEGORY_STORES_REQUEST,
  loadCategoryStores,
);
