/*
 * Runs one search over stores and categories and reports it as a single outcome. It dispatches a
 * request for each half, then waits until both have succeeded or one has failed. The halves are
 * worked by other watchers, so the actions in the Redux store are the sole link between them.
 */
import type { Action } from 'redux';
import { all, put, race, take, takeLatest } from 'typed-redux-saga';
import { guarded } from '../../base/workflows/guarded';
import { untilSignOut } from '../../base/workflows/untilSignOut';
import type { FailureAction } from '../../services/errorHelpers';
import {
  SEARCH_STORES_AUTOCOMPLETE_SUCCESS,
  SEARCH_STORES_FAILURE,
  SEARCH_STORES_REQUEST,
  SEARCH_STORES_SUCCESS,
} from '../store/actions';
import {
  SEARCH_CATEGORIES_FAILURE,
  SEARCH_CATEGORIES_REQUEST,
  SEARCH_CATEGORIES_SUCCESS,
} from '../store/categoryActions';
import {
  SEARCH_FAILURE,
  SEARCH_REQUEST,
  SEARCH_SUCCESS,
  type search,
} from '../store/searchActions';

/** Searches stores and categories for one text. */
function* combinedSearch({
  query,
  httpCorrelationId,
  autocomplete,
  applyFilters,
}: ReturnType<typeof search>) {
  // Answers to earlier texts may still be on their way.
  const ownAnswer =
    (type: string) => (answer: Action & { query?: string; autocomplete?: boolean }) =>
      answer.type === type && answer.query === query && answer.autocomplete === autocomplete;

  // The keys are started in order, so the takes listen before the puts go out. The category search
  // has no network to wait for, and its answer could be missed if `outcome` came last.
  const { outcome } = yield* all({
    outcome: race({
      found: all([
        take(ownAnswer(autocomplete ? SEARCH_STORES_AUTOCOMPLETE_SUCCESS : SEARCH_STORES_SUCCESS)),
        take(SEARCH_CATEGORIES_SUCCESS),
      ]),
      failed: take<FailureAction>([ownAnswer(SEARCH_STORES_FAILURE), SEARCH_CATEGORIES_FAILURE]),
    }),
    stores: put({
      type: SEARCH_STORES_REQUEST,
      query,
      httpCorrelationId,
      autocomplete,
      applyFilters,
    }),
    categories: put({ type: SEARCH_CATEGORIES_REQUEST, query }),
  });
  const { failed } = outcome;
  // Success carries no results: they came with the answers of the two halves.
  yield* put(failed ? { type: SEARCH_FAILURE, error: failed.error } : { type: SEARCH_SUCCESS });
}

export const watchSearch = guarded(takeLatest, SEARCH_REQUEST, untilSignOut(combinedSearch));
