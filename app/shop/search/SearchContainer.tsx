/*
 * Shows one of four things below the search header: a spinner, the history with the trending
 * searches, a message, or the matches. The choice comes from the search state in the store, which
 * the header's field and this panel share. When the panel is focused and the suggestions belong to
 * another text than the submitted one, it asks for new ones itself.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useSelector, useStore } from 'react-redux';
import { useIsFocused } from '../../base/navigation/useIsFocused';
import { isAndroid, isIOS } from '../../base/platformHelpers';
import { t } from '../../i18n/translator';
import { device } from '../../platform/device';
import { dismissKeyboard } from '../../platform/keyboard';
import { useScrollEvents } from '../../platform/useScrollEvents';
import { useKeyboardHeight } from '../../ui/inputs/useKeyboardHeight';
import { TLActivityIndicator } from '../../ui/loading/TLActivityIndicator';
import { TLText } from '../../ui/text/TLText';
import { getStatusBarOffset } from '../../ui/theme/statusBarOffset';
import { atomSizes, atoms } from '../../ui/theme/theme';
import { search } from '../store/searchActions';
import { SearchMatches } from './SearchMatches';
import { SearchHistory, TrendingSearches } from './SearchSuggestions';

/** Under the header while the consumer searches. The text field is the header's. */
export function SearchContainer() {
  const covered = useKeyboardHeight();
  // The keyboard covers the tab bar first, and the panel's own margin.
  const [roomBelow, setRoomBelow] = useState(0);
  // With 300 covered, 80 of room below and a margin of 16, 204 is left to pad. With nothing
  // covered the difference is negative, and `Math.max` makes it 0.
  const paddingBottom = Math.max(covered - roomBelow - atomSizes.ma3, 0);
  const paddingTop = getStatusBarOffset() + 2.1 * atomSizes.mt5;
  return (
    <View
      style={[atoms.flx_i, atoms.bg_white, { paddingTop, paddingBottom }]}
      onLayout={({ nativeEvent }) => setRoomBelow(device.height - nativeEvent.layout.height)}
    >
      <Content />
    </View>
  );
}

const getHasMatches = ({ store, categories }: StoreState) =>
  store.searchAutocompleteResults.length > 0 || categories.searchResults.length > 0;

/** While the consumer types, the suggestions for the text before stay. Once it is submitted, only its own count. */
const getLacksSuggestions = ({ search, store }: StoreState) =>
  search.submittedQuery !== null && search.submittedQuery !== store.suggestionsFor;

/** Whoever comes back from the results finds the suggestions for the text that stands in the field. */
function useOwnSuggestions() {
  const { dispatch, getState } = useStore<StoreState>();
  const lacksSuggestions = useSelector(getLacksSuggestions);
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused || !lacksSuggestions) return;
    // Read at the moment of asking rather than selected, so typing does not run the effect again.
    // If no suggestions arrive, the dependencies stay as they are, and it asks again only after
    // the focus has changed.
    const { searchQuery, httpCorrelationId } = getState().search;
    dispatch(search({ searchQuery, httpCorrelationId, autocomplete: true, applyFilters: false }));
  }, [isFocused, lacksSuggestions, dispatch, getState]);
  return !lacksSuggestions;
}

function Content() {
  const hasOwnSuggestions = useOwnSuggestions();
  const isFetchingSearch = useSelector(({ search }: StoreState) => search.isFetchingSearch);
  const hasDoneSearch = useSelector(({ search }: StoreState) => search.hasDoneSearch);
  const searchError = useSelector(({ search }: StoreState) => search.searchError);
  const hasMatches = useSelector(getHasMatches);

  // The second half covers the moment before the effect's request has begun; without it the "no
  // results" message would show briefly.
  if (isFetchingSearch || (hasDoneSearch && !hasOwnSuggestions && !searchError))
    return <TLActivityIndicator style={[atoms.asc, atoms.mt3]} />;
  if (!hasDoneSearch) {
    // The two panels have different keys, so React mounts a new one and the scroll position is not
    // carried over.
    return (
      <Panel key="suggestions">
        <SearchHistory />
        <TrendingSearches />
      </Panel>
    );
  }
  // Suggestions for another text get this far only with an error, so the old matches are not shown
  // under it.
  if (!hasMatches || !hasOwnSuggestions) {
    return (
      <TLText style={[atoms.f5, atoms.gray40, atoms.ph3]}>
        {searchError ?? t('search.noResults')}
      </TLText>
    );
  }
  return (
    <Panel key="matches">
      <SearchMatches />
    </Panel>
  );
}

function Panel({ children }: { children: ReactNode }) {
  // Android closes the keyboard through this handler, since its `keyboardDismissMode` below is
  // "none"; iOS does it through the mode.
  const scrolling = useScrollEvents({ onScrollBeginDrag: isAndroid ? dismissKeyboard : undefined });
  return (
    <ScrollView
      {...scrolling}
      testID="searchPanel"
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode={isIOS ? 'on-drag' : 'none'}
      style={atoms.mb3}
      contentContainerStyle={atoms.ph3}
    >
      {children}
    </ScrollView>
  );
}
