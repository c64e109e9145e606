/*
 * Holds the text of the store search, its progress, its error and the recent searches, but not the
 * results. A change of text sets the correlation id and forgets the submitted query, a request
 * starts the progress, and success or failure ends it. Clearing the search or navigating to the
 * store directory empties the text and leaves the recent searches alone.
 */
import { NAVIGATE } from '../../base/navigation/records';
import { sceneKeyFromAction } from '../../base/navigation/sceneKeyFromAction';
import { t } from '../../i18n/translator';
import { randomUuid } from '../../platform/randomUuid';
import { type FailureAction, failureText } from '../../services/errorHelpers';
import * as search from './searchActions';

interface SearchState {
  searchQuery: string;
  /** Whose results were asked for in full, until the text changes. */
  submittedQuery: string | null;
  /**
   * Random from the start, so there is an id before the first change of text.
   */
  httpCorrelationId: string;
  /** Newest first. */
  recentSearches: readonly string[];
  /** Only for a search that asked for the spinner. */
  isFetchingSearch: boolean;
  /**
   * True after a failed search too, provided that there is still text.
   */
  hasDoneSearch: boolean;
  searchError: string | null;
}

declare global {
  interface StoreState {
    search: SearchState;
  }
}

interface SearchAction extends FailureAction {
  query?: string;
  httpCorrelationId?: string;
  showSpinner?: boolean;
  autocomplete?: boolean;
  recentSearches?: readonly string[];
}

const initialState: SearchState = {
  searchQuery: '',
  submittedQuery: null,
  httpCorrelationId: randomUuid(),
  recentSearches: [],
  isFetchingSearch: false,
  hasDoneSearch: false,
  searchError: null,
};

/**
 * Does not include `isFetchingSearch`, which falls when the answer comes.
 */
const cleared = { searchQuery: '', submittedQuery: null, hasDoneSearch: false };
/** An answer may come after its text was cleared. */
const ended = ({ searchQuery }: SearchState) => ({
  isFetchingSearch: false,
  hasDoneSearch: searchQuery !== '',
});

export function searchReducer(state = initialState, action: SearchAction): SearchState {
  // An action without a correlation id keeps the present one.
  const { query = '', httpCorrelationId = state.httpCorrelationId, recentSearches = [] } = action;
  switch (action.type) {
    case search.SEARCH_REQUEST:
      // Only a full search counts as submitted, so suggestions fetched during typing do not pass
      // for one. The earlier error goes in both cases.
      return {
        ...state,
        submittedQuery: action.autocomplete ? state.submittedQuery : query,
        isFetchingSearch: Boolean(action.showSpinner),
        searchError: null,
      };
    case search.SEARCH_SUCCESS:
      return { ...state, ...ended(state), searchError: null };
    case search.SEARCH_FAILURE:
      return {
        ...state,
        ...ended(state),
        searchError: failureText(action.error, t('search.searchError')),
      };

    case search.SEARCH_QUERY_CHANGED:
      // `hasDoneSearch` and `searchError` outlast the typing, and the next request clears the
      // error.
      return { ...state, searchQuery: query, submittedQuery: null, httpCorrelationId };
    case search.CLEAR_SEARCH_RESULTS:
      return { ...state, ...cleared };
    case NAVIGATE:
      return sceneKeyFromAction(action) === 'storeDirectory' ? { ...state, ...cleared } : state;

    case search.RECENT_SEARCHES_LOADED:
      return { ...state, recentSearches };
    case search.CLEAR_RECENT_SEARCHES:
      return { ...state, recentSearches: [] };
    case search.SAVE_RECENT_SEARCH:
      // A Set keeps the first of equal entries, so a repeated text moves to the front: 'b' saved
      // onto ['a', 'b'] gives ['b', 'a']. Texts that differ in case stay separate.
      return {
        ...state,
        recentSearches: [...new Set([state.searchQuery, ...state.recentSearches])],
      };

    default:
      return state;
  }
}
