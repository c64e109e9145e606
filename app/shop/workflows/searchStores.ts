/*
 * Asks the directory for stores that match a text, and for the further pages of that answer. The
 * first page goes out as a request action whose answer arrives by itself; a further page is
 * fetched and awaited here. Request numbers mark which results an answer belongs to, as a slow one
 * may arrive after a newer search.
 */
import { call, put, select, takeLatest } from 'typed-redux-saga';
import { guarded } from '../../base/workflows/guarded';
import { untilSignOut } from '../../base/workflows/untilSignOut';
import { getFavorites } from '../../favourites/store/selectors';
import { withFavorites } from '../../favourites/withFavorites';
import { doSearchStores, doSearchStoresPaginate } from '../../services/api/stores';
import { getFeatureFlag } from '../../services/flags/store/selectors';
import { shopDirectoryRequest } from '../../services/requestActions';
import {
  SEARCH_STORES_AUTOCOMPLETE_SUCCESS,
  SEARCH_STORES_FAILURE,
  SEARCH_STORES_PAGINATE,
  SEARCH_STORES_REQUEST,
  SEARCH_STORES_SUCCESS,
  searchStoresSuccess,
} from '../store/actions';
import type { DirectoryDocument } from '../store/documents';
import { FULL_SEARCH, nextRequestNumber } from '../store/requestNumbers';
import { getHttpCorrelationId } from '../store/searchSelectors';
import { getActiveFilters, getActiveSort } from '../store/selectors';

interface StoreSearch {
  type: typeof SEARCH_STORES_REQUEST;
  query: string;
  autocomplete: boolean;
  applyFilters: boolean;
}

function* searchStores({ query, autocomplete, applyFilters }: StoreSearch) {
  const flag = yield* select(getFeatureFlag, 'search-bar-version');
  // Typing and a full search succeed with different actions. Without `applyFilters` an empty list
  // is sent in place of the active filters, while the sort is sent either way.
  yield* put({
    ...shopDirectoryRequest(
      doSearchStores,
      [
        autocomplete ? SEARCH_STORES_AUTOCOMPLETE_SUCCESS : SEARCH_STORES_SUCCESS,
        SEARCH_STORES_FAILURE,
      ],
      query,
      Boolean(flag?.enabled),
      flag?.version,
      autocomplete,
      applyFilters ? yield* select(getActiveFilters) : [],
      yield* select(getActiveSort),
      yield* select(getHttpCorrelationId),
    ),
    successArgs: withFavorites({ query, autocomplete, requestNumber: nextRequestNumber() }),
    failureArgs: { query, autocomplete },
  });
}

/**
 * The saga is over once the request is put, so takeLatest can't hold back a slow answer. The
 * query, `autocomplete` and the number sent along make it recognisable.
 */
export const watchSearchStores = guarded(takeLatest, SEARCH_STORES_REQUEST, searchStores);

function* loadNextPage() {
  const { searchLinksNext, shownAnswers } = yield* select(({ store }: StoreState) => store);
  // After the last page there is no link, and the request passes without an answer or an error.
  if (!searchLinksNext) return;
  try {
    const page = (yield* call(doSearchStoresPaginate, searchLinksNext)) as DirectoryDocument;
    // The page sets the hearts of all results, so it takes the favourites as they are by now.
    const favorites = yield* select(getFavorites);
    // It is as old as the results that it continues.
    yield* put({
      ...searchStoresSuccess(page, favorites, true),
      requestNumber: shownAnswers[FULL_SEARCH],
    });
  } catch (error) {
    // No query goes with this failure, so a combined search that is under way does not take it for
    // its own.
    yield* put({ type: SEARCH_STORES_FAILURE, error, pagination: true });
  }
}

export const watchSearchStoresPaginate = guarded(
  takeLatest,
  SEARCH_STORES_PAGINATE,
  untilSignOut(loadNextPage),
);
