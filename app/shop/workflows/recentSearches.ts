/*
 * Keeps the recent search texts on the phone, one list for each consumer. The list is read when
 * the preload has succeeded, written whole on each save and removed when cleared. The state holds
 * the working copy, and the storage follows it.
 */
import { call, put, select, takeLatest } from 'typed-redux-saga';
import { PRELOAD_SUCCESS } from '../../base/launch/actions';
import { guarded } from '../../base/workflows/guarded';
import { untilSignOut } from '../../base/workflows/untilSignOut';
import { getItem, removeItems, setItem } from '../../platform/storage';
import { getEmail } from '../../profile/store/consumerSelectors';
import {
  CLEAR_RECENT_SEARCHES,
  recentSearchesLoaded,
  SAVE_RECENT_SEARCH,
} from '../store/searchActions';
import { getRecentSearches } from '../store/searchSelectors';

/** Each consumer of the phone has a list. */
const getKey = (state: StoreState) => `RECENT_SEARCHES:${getEmail(state)}`;

/** Nothing for what can't be read as a list of texts. */
async function readList(key: string) {
  // A missing entry is read as null and '[1, 2]' fails the check of its entries, so both give
  // undefined; '[]' is a proper, empty list.
  try {
    const list: unknown = JSON.parse((await getItem(key)) ?? 'null');
    return Array.isArray(list) && list.every((entry) => typeof entry === 'string')
      ? list
      : undefined;
  } catch {
    return undefined;
  }
}

export const watchPreloadSuccess = guarded(
  takeLatest,
  PRELOAD_SUCCESS,
  untilSignOut(function* loadRecentSearches() {
    const list = yield* call(readList, yield* select(getKey));
    if (list) yield* put(recentSearchesLoaded(list));
  }),
);

export const watchSaveRecentSearch = guarded(
  takeLatest,
  SAVE_RECENT_SEARCH,
  function* saveRecentSearches() {
    // The reducers have run before a saga sees the action, so the list written here already holds
    // the new text.
    yield* call(setItem, yield* select(getKey), JSON.stringify(yield* select(getRecentSearches)));
  },
);

export const watchClearRecentSearches = guarded(
  takeLatest,
  CLEAR_RECENT_SEARCHES,
  function* removeRecentSearches() {
    yield* call(removeItems, yield* select(getKey));
  },
);
