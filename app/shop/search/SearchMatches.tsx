/*
 * Lists the stores and then the categories that match the typed text, and opens the one pressed.
 * Both kinds of press report an event, navigate and then remember the search, in that order. The
 * lists are selected from the store so that they follow it, while the handlers read the state only
 * when pressed, so the events carry the values of that moment.
 */
import { Text, TouchableOpacity, View } from 'react-native';
import { useSelector, useStore } from 'react-redux';
import { inside, plain } from '../../base/navigation/navigationActions';
import { useNavigation } from '../../base/navigation/useNavigation';
import { isAndroid } from '../../base/platformHelpers';
import { inOrder } from '../../base/responseNormalizers';
import { t } from '../../i18n/translator';
import { dismissKeyboard } from '../../platform/keyboard';
import { ProductAnalytics } from '../../services/analytics/ProductAnalytics';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';
import { useHeaderSearch } from '../header/useHeaderSearch';
import type { CategorySearchResult, StoreRecord } from '../store/records';
import { saveRecentSearch, trackSuccessfulSearch } from '../store/searchActions';
import { getHttpCorrelationId, getSearchQuery } from '../store/searchSelectors';
import { PanelHeading } from './PanelHeading';
import { PanelRow } from './PanelRow';
import { searchEventFields } from './searchEventFields';

/** The stores and categories that fit what was typed. */
export function SearchMatches() {
  const { dispatch, getState } = useStore<StoreState>();
  const navigation = useNavigation();
  const stores = useSelector(({ store }: StoreState) => store.searchAutocompleteResults);
  const categories = useSelector(({ categories }: StoreState) => categories.searchResults);
  // A next link alone is not enough for the "see more" line: it also needs at least one store
  // above it.
  const hasMore = useSelector(({ store }: StoreState) => Boolean(store.searchLinksNext));
  const { doExplicitSearch } = useHeaderSearch(navigation);
  const fromSearch = { context: 'search', backText: t('search.search') };

  function openStore(selectedStore: StoreRecord) {
    ProductAnalytics.logEventWithProps(
      'ShopDirectory - Search Term - Click',
      searchEventFields(getState()),
    );
    const page = plain('storeDetailModal', {
      ...fromSearch,
      selectedStore,
      // The page sits inside `shopModalStack`, so going back dismisses the modal instead of
      // leading to a page before it.
      backAction: (modal) => modal.dismiss(),
    });
    navigation.dispatch(inside('shopModalStack', page));
    rememberSearch();
  }

  function openCategory(selectedCategory: CategorySearchResult) {
    ProductAnalytics.logEventWithProps('ShopDirectory - Category List - View', {
      categoryName: selectedCategory.name,
      httpCorrelationId: getHttpCorrelationId(getState()),
      categoryId: selectedCategory.id,
      context: 'search',
    });
    navigation.navigate('categoryStoresList', { ...fromSearch, selectedCategory });
    rememberSearch();
  }

  // Saves the search as a recent one and reports it as successful, which happens only when a match
  // is opened and not while typing. On Android the keyboard is closed here as well.
  function rememberSearch() {
    dispatch(saveRecentSearch());
    dispatch(trackSuccessfulSearch(getSearchQuery(getState()), getHttpCorrelationId(getState())));
    if (isAndroid) dismissKeyboard();
  }

  return (
    <>
      {stores.map((store) => (
        <PanelRow key={store.id} onPress={() => openStore(store)}>
          {highlightedName(store)}
        </PanelRow>
      ))}
      {stores.length > 0 && hasMore && (
        <TouchableOpacity accessibilityRole="button" style={atoms.pv2} onPress={doExplicitSearch}>
          <TLText italic I18nId="search.seeMoreResults" style={[atoms.f6, atoms.gray40]} />
        </TouchableOpacity>
      )}
      {categories.length > 0 && (
        <View style={stores.length > 0 && atoms.mt3}>
          <PanelHeading I18nId="search.categories" />
          {categories.map((category) => (
            <PanelRow key={category.id} onPress={() => openCategory(category)}>
              {fullName(category)}
            </PanelRow>
          ))}
        </View>
      )}
    </>
  );
}

/**
 * `highlight` is a list of pairs of text and match: [["Ot", true], ["ter", false]] gives "Otter"
 * with a bold "Ot". Without such a list the plain name is shown.
 */
const highlightedName = ({ name, highlight }: StoreRecord) =>
  Array.isArray(highlight)
    ? highlight.map(([text, isMatch], place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a fragment is its place
        <Text key={place} style={isMatch && atoms.b}>
          {text}
        </Text>
      ))
    : name;

/**
 * Shoes under Fashion reads "Fashion - Shoes". If it has children of its own, the translated word
 * for "all" goes before its name, after the parent's.
 */
const fullName = ({ name = '', parent, children }: CategorySearchResult) =>
  (parent ? `${parent.name} - ` : '') +
  (inOrder(children).length ? `${t('search.all')} ` : '') +
  name;
