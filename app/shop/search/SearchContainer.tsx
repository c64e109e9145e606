import { type ReactNode, useEffect, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useSelector } from 'react-redux';
import { isAndroid, isIOS } from '../../base/platformHelpers';
import { t } from '../../i18n/translator';
import { device } from '../../platform/device';
import { dismissKeyboard, onKeyboard } from '../../platform/keyboard';
import { useScrollEvents } from '../../platform/useScrollEvents';
import { TLActivityIndicator } from '../../ui/loading/TLActivityIndicator';
import { TLText } from '../../ui/text/TLText';
import { getStatusBarOffset } from '../../ui/theme/statusBarOffset';
import { atomSizes, atoms } from '../../ui/theme/theme';
import { SearchMatches } from './SearchMatches';
import { SearchHistory, TrendingSearches } from './SearchSuggestions';

/** Under the header while the consumer searches. The text field is the header's. */
export function SearchContainer() {
  const [keyboardHeight, setKeyboardHeight] = useState(0);
  useEffect(() => onKeyboard('didShow', setKeyboardHeight), []);
  useEffect(() => onKeyboard('didHide', setKeyboardHeight), []);
  // The keyboard covers the tab bar first, and the panel's own margin.
  const [roomBelow, setRoomBelow] = useState(0);
  const paddingBottom = Math.max(keyboardHeight - roomBelow - atomSizes.ma3, 0);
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

function Content() {
  const isFetchingSearch = useSelector(({ search }: StoreState) => search.isFetchingSearch);
  const hasDoneSearch = useSelector(({ search }: StoreState) => search.hasDoneSearch);
  const searchError = useSelector(({ search }: StoreState) => search.searchError);
  const hasMatches = useSelector(getHasMatches);

  if (isFetchingSearch) return <TLActivityIndicator style={[atoms.asc, atoms.mt3]} />;
  if (!hasDoneSearch) {
    return (
      <Panel key="suggestions">
        <SearchHistory />
        <TrendingSearches />
      </Panel>
    );
  }
  if (!hasMatches) {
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
