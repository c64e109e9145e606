/*
 * Starts what belongs to the search screen: the search itself, the recent texts, the reset of the
 * tab and the tracking of searches. The two small watchers are written here; the others come from
 * their own modules. All are forked together and run side by side.
 */
import { all, call, fork, put, takeLatest } from 'typed-redux-saga';
import { RESET_TAB } from '../../base/navigation/navigationActions';
import { guarded } from '../../base/workflows/guarded';
import { EventTracker } from '../../services/analytics/EventTracker';
import {
  clearSearchResults,
  TRACK_SEARCH_SUCCESS,
  type trackSuccessfulSearch,
} from '../store/searchActions';
import { watchSearch } from './combinedSearch';
import {
  watchClearRecentSearches,
  watchPreloadSuccess,
  watchSaveRecentSearch,
} from './recentSearches';

/** A press on whichever tab is open. */
const watchTabRest = guarded(takeLatest, RESET_TAB, function* clearSearch() {
  yield* put(clearSearchResults());
});

const watchSuccessfulSearch = guarded<ReturnType<typeof trackSuccessfulSearch>>(
  takeLatest,
  TRACK_SEARCH_SUCCESS,
  function* trackSearch({ query, httpCorrelationId }) {
    // The correlation id is the action's own, not read from the state, so the event names the
    // search that it was dispatched for.
    yield* call(EventTracker.trackEvent, 'search_stores', { query, httpCorrelationId });
  },
);

export function* searchRootSaga(): Generator {
  yield* all(
    [
      watchSearch,
      watchPreloadSuccess,
      watchSaveRecentSearch,
      watchClearRecentSearches,
      watchTabRest,
      watchSuccessfulSearch,
    ].map((watch) => fork(watch)),
  );
}
