import { useEffect } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { ScreenProps } from '../../base/navigation/table';
import { t } from '../../i18n/translator';
import { ProductAnalytics } from '../../services/analytics/ProductAnalytics';
import { TLErrorText } from '../../ui/text/TLErrorText';
import { atoms } from '../../ui/theme/theme';
import { handleOfferPress } from '../handleOfferPress';
import { searchStoresPaginate } from '../store/actions';
import { search } from '../store/searchActions';
import { getTotalSearchResults } from '../store/selectors';
import { StoreCollection } from '../store-list/StoreCollection';
import { getSearchVersion } from './getSearchVersion';

declare global {
  interface RouteParameters {
    /** The page itself reads the text from the store. */
    searchGridContainerModal: { searchQuery?: string };
  }
}

export function SearchGridContainer({ navigation }: ScreenProps<'searchGridContainerModal'>) {
  const dispatch = useDispatch();
  const { searchQuery, httpCorrelationId, isFetchingSearch, searchError } = useSelector(
    (state: StoreState) => state.search,
  );
  const stores = useSelector(({ store }: StoreState) => store.searchResults);
  const hasNextPage = useSelector(({ store }: StoreState) => Boolean(store.searchLinksNext));
  const totalResults = useSelector(getTotalSearchResults);
  const searchVersion = useSelector(getSearchVersion);
  const hasCount = !isFetchingSearch && totalResults !== null;

  useEffect(() => {
    if (!hasCount || searchError) return;
    ProductAnalytics.logEventWithProps('ShopDirectory - Search Results - View', {
      searchTerm: searchQuery,
      totalResults,
      httpCorrelationId,
      searchVersion,
    });
  });

  if (searchError) {
    return (
      <View style={[atoms.flx_i, atoms.aic, atoms.jcc, atoms.ph3]}>
        <TLErrorText style={atoms.tc}>{searchError}</TLErrorText>
      </View>
    );
  }
  return (
    <StoreCollection
      stores={stores}
      context="search"
      titleText={
        hasCount
          ? `${totalResults} ${totalResults === 1 ? 'result' : 'results'}`
          : t('search.searching')
      }
      backText={t('search.search')}
      backAction={navigation.dismiss}
      isFetchingInitially={isFetchingSearch}
      displayStoreListControls
      mapModalProps={{
        filters: [`/search?q=${encodeURIComponent(searchQuery)}`],
        nearbyCopy: `"${searchQuery}"`,
      }}
      fetchNextPage={() => hasNextPage && dispatch(searchStoresPaginate())}
      onFilterChange={() => dispatch(search({ searchQuery, httpCorrelationId }))}
      onOfferPress={(store) => handleOfferPress(navigation, store)}
    />
  );
}
