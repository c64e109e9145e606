/*
 * Builds the actions of the store search, from typing to the list of recent searches.
 * `searchQueryChanged` draws a new correlation id with each change of text, and `search` and
 * `trackSuccessfulSearch` take an id from their caller. Apart from drawing that id, the builders
 * just wrap their arguments.
 */
import { randomUuid } from '../../platform/randomUuid';

export const SEARCH_REQUEST = 'search/SEARCH_REQUEST';
export const SEARCH_SUCCESS = 'search/SEARCH_SUCCESS';
export const SEARCH_FAILURE = 'search/SEARCH_FAILURE';
export const SEARCH_QUERY_CHANGED = 'search/SEARCH_QUERY_CHANGED';
export const CLEAR_SEARCH_RESULTS = 'search/CLEAR_SEARCH_RESULTS';
export const RECENT_SEARCHES_LOADED = 'search/RECENT_SEARCHES_LOADED';
export const CLEAR_RECENT_SEARCHES = 'search/CLEAR_RECENT_SEARCHES';
export const SAVE_RECENT_SEARCH = 'search/SAVE_RECENT_SEARCH';
export const TRACK_SEARCH_SUCCESS = 'search/TRACK_SEARCH_SUCCESS';

interface Search {
  searchQuery: string;
  httpCorrelationId?: string;
  /**
   * Without it a new search also lowers a spinner that an earlier one raised.
   */
  showSpinner?: boolean;
  /**
   * Such a search leaves `submittedQuery` in the state as it was.
   */
  autocomplete?: boolean;
  applyFilters?: boolean;
}

/**
 * Left to its defaults this is a full search with filters and without a spinner.
 */
export const search = ({
  searchQuery,
  httpCorrelationId,
  showSpinner = false,
  autocomplete = false,
  applyFilters = true,
}: Search) =>
  ({
    type: SEARCH_REQUEST,
    query: searchQuery,
    httpCorrelationId,
    showSpinner,
    autocomplete,
    applyFilters,
  }) as const;

/** The searches and events of one text share the id that is made here. */
export const searchQueryChanged = (query: string) =>
  ({ type: SEARCH_QUERY_CHANGED, query, httpCorrelationId: randomUuid() }) as const;

/**
 * Empties the search text and the submitted query as well, but keeps the recent searches.
 */
export const clearSearchResults = () => ({ type: CLEAR_SEARCH_RESULTS }) as const;

/**
 * Replaces the recent searches in the state and does not add to them.
 */
export const recentSearchesLoaded = (recentSearches: readonly string[]) =>
  ({ type: RECENT_SEARCHES_LOADED, recentSearches }) as const;
export const clearRecentSearchTerms = () => ({ type: CLEAR_RECENT_SEARCHES }) as const;
/** Saves the text that stands in the search bar. */
export const saveRecentSearch = () => ({ type: SAVE_RECENT_SEARCH }) as const;

export const trackSuccessfulSearch = (query: string, httpCorrelationId: string) =>
  ({ type: TRACK_SEARCH_SUCCESS, query, httpCorrelationId }) as const;
