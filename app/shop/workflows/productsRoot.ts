/*
 * Fetches the products of a category on request. The saga puts one request action and sends the
 * category along with the success, so that answers for several categories can be told apart.
 */
import { fork, put, takeEvery } from 'typed-redux-saga';
import { guarded } from '../../base/workflows/guarded';
import { withFavorites } from '../../favourites/withFavorites';
import { doFetchCategoryProducts } from '../../services/api/stores';
import { shopDirectoryRequest } from '../../services/requestActions';
import {
  LIST_CATEGORY_PRODUCTS_FAILURE,
  LIST_CATEGORY_PRODUCTS_REQUEST,
  LIST_CATEGORY_PRODUCTS_SUCCESS,
  type listCategoryProducts,
} from '../store/productActions';

/**
 * A category without a slug is asked for with an empty text.
 */
function* requestCategoryProducts({ category }: ReturnType<typeof listCategoryProducts>) {
  yield* put({
    ...shopDirectoryRequest(
      doFetchCategoryProducts,
      [LIST_CATEGORY_PRODUCTS_SUCCESS, LIST_CATEGORY_PRODUCTS_FAILURE],
      category.slug ?? '',
    ),
    successArgs: withFavorites({ category }),
  });
}

const watchListCategoryProducts = guarded(
  takeEvery,
  LIST_CATEGORY_PRODUCTS_REQUEST,
  requestCategoryProducts,
);

export function* productsRoot(): Generator {
  // The watcher is forked, so the root goes on without waiting for it.
  yield* fork(watchListCategoryProducts);
}
