/*
 * Draws the consumer's recent search terms and the trending ones as rows that can be pressed. Both
 * lists read their terms through the selectors at the top and share one row component, which runs
 * its term as a search and logs the list it came from. The trending flag ties the two together:
 * while enabled, it supplies the trending terms and also cuts the history short.
 */
import { TouchableOpacity, View } from 'react-native';
import { shallowEqual, useDispatch, useSelector, useStore } from 'react-redux';
import { MagnifyingGlassIcon } from '../../icons/IconIndex';
import { ProductAnalytics } from '../../services/analytics/ProductAnalytics';
import { getShopTrendingSearches } from '../../services/flags/store/selectors';
import { TLText } from '../../ui/text/TLText';
import { TouchArea } from '../../ui/theme/TouchArea';
import { atoms, palette } from '../../ui/theme/theme';
import { clearRecentSearchTerms, search, searchQueryChanged } from '../store/searchActions';
import { getHttpCorrelationId, getRecentSearches } from '../store/searchSelectors';
import { PanelHeading } from './PanelHeading';
import { PanelRow } from './PanelRow';

/** The history leaves room for the trending terms. */
function getShownHistory(state: StoreState) {
  // With the flag enabled but no limit in it, six recent terms become the first four. A limit of 0
  // is kept by `??` and shows none. Without the flag the end is undefined, so `slice` returns them
  // all.
  const flag = getShopTrendingSearches(state);
  return getRecentSearches(state).slice(
    0,
    flag?.enabled ? (flag.searchHistoryDisplayLimit ?? 4) : undefined,
  );
}

function getTrendingTerms(state: StoreState): string[] {
  const flag = getShopTrendingSearches(state);
  // Anything but a list in the flag counts as no terms, so callers can read `length` and map
  // without a check.
  return flag?.enabled && Array.isArray(flag.trendingSearches) ? flag.trendingSearches : [];
}

export function SearchHistory() {
  const dispatch = useDispatch();
  // `slice` builds a new array on each call, so comparing by reference would redraw the list after
  // every store update. `shallowEqual` compares the terms themselves.
  const terms = useSelector(getShownHistory, shallowEqual);
  return (
    <View style={atoms.mb3}>
      <View style={[atoms.flx_row, atoms.aic, atoms.jcsb]}>
        <PanelHeading I18nId="search.history" />
        {terms.length > 0 && (
          <TouchableOpacity
            accessibilityRole="button"
            onPress={() => dispatch(clearRecentSearchTerms())}
          >
            <TouchArea hitSlop={5} />
            <TLText I18nId="search.clearRecent" style={[atoms.f6, atoms.underline]} />
          </TouchableOpacity>
        )}
      </View>
      {!terms.length && (
        <TLText italic I18nId="search.noRecent" style={[atoms.f6, atoms.gray40, atoms.pv2]} />
      )}
      {terms.map((term) => (
        <SearchSuggestion key={term} suggestion={term} context="Search History" />
      ))}
    </View>
  );
}

export function TrendingSearches() {
  const terms = useSelector(getTrendingTerms, shallowEqual);
  if (!terms.length) return null;
  return (
    <View>
      <PanelHeading I18nId="search.trending" />
      {terms.map((term) => (
        <SearchSuggestion key={term} suggestion={term} context="Trending Search" />
      ))}
    </View>
  );
}

interface Suggestion {
  suggestion: string;
  context: 'Search History' | 'Trending Search';
}

function SearchSuggestion({ suggestion: searchQuery, context }: Suggestion) {
  const { dispatch, getState } = useStore<StoreState>();

  function searchIt() {
    // Read at the press rather than through a selector, so a new id does not redraw the rows. It
    // is taken before either dispatch.
    const httpCorrelationId = getHttpCorrelationId(getState());
    dispatch(search({ searchQuery, httpCorrelationId, autocomplete: true }));
    dispatch(searchQueryChanged(searchQuery));
    ProductAnalytics.logEventWithProps(`ShopDirectory - ${context} - Click`, { searchQuery });
  }

  return (
    <PanelRow
      icon={<MagnifyingGlassIcon size={16} color={palette.gray40} style={atoms.mr3} />}
      onPress={searchIt}
    >
      {searchQuery}
    </PanelRow>
  );
}
