import { useEffect, useRef } from 'react';
import { useStore } from 'react-redux';
import { inside, plain } from '../../base/navigation/navigationActions';
import type { NavigationOf } from '../../base/navigation/table';
import { ProductAnalytics } from '../../services/analytics/ProductAnalytics';
import { searchEventFields } from '../search/searchEventFields';
import {
  clearSearchResults,
  saveRecentSearch,
  search,
  searchQueryChanged,
  trackSuccessfulSearch,
} from '../store/searchActions';
import { shouldTrackSearch } from './shouldTrackSearch';

const AUTOCOMPLETE_DELAY = 350;

/** What typing into the header's field does, and submitting it. */
export function useHeaderSearch(navigation: NavigationOf) {
  const { dispatch, getState } = useStore<StoreState>();
  const previousSearch = useRef('');
  const searchDebounce = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(searchDebounce.current), []);

  function onSearchTextChanged(text: string) {
    dispatch(searchQueryChanged(text));
    clearTimeout(searchDebounce.current);
    if (text) searchDebounce.current = setTimeout(doAutoCompleteSearch, AUTOCOMPLETE_DELAY);
    else dispatch(clearSearchResults());
  }

  function doAutoCompleteSearch() {
    const { searchQuery, submittedQuery, httpCorrelationId } = getState().search;
    // A button may have emptied the field or submitted it meanwhile.
    if (!searchQuery || submittedQuery) return;
    dispatch(search({ searchQuery, httpCorrelationId, autocomplete: true, applyFilters: false }));
  }

  function doExplicitSearch() {
    const { searchQuery, httpCorrelationId } = getState().search;
    if (!searchQuery) return;
    ProductAnalytics.logEventWithProps(
      'ShopDirectory - Search Bar - Click',
      searchEventFields(getState()),
    );
    dispatch(saveRecentSearch());
    if (shouldTrackSearch(searchQuery, previousSearch.current)) {
      dispatch(trackSuccessfulSearch(searchQuery, httpCorrelationId));
    }
    dispatch(search({ searchQuery, httpCorrelationId, showSpinner: true }));
    navigation.dispatch(
      inside('shopModalStack', plain('searchGridContainerModal', { searchQuery })),
    );
    previousSearch.current = searchQuery;
  }

  return { onSearchTextChanged, doExplicitSearch };
}
