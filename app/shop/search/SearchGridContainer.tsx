/*
 * Connects the store's full search to the list of stores that shows it. The text, the results and
 * the state of the request are read from the store, and the list's callbacks dispatch a new search
 * or the next page. A first page in progress counts as fetching for the whole list, while a
 * further page is handed over separately, so the stores already there can stay.
 */
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { ScreenProps } from '../../base/navigation/table';
import { t } from '../../i18n/translator';
import { ProductAnalytics } from '../../services/analytics/ProductAnalytics';
import { handleOfferPress } from '../handleOfferPress';
import { searchStoresPaginate } from '../store/actions';
import { FULL_SEARCH } from '../store/requestNumbers';
import { search } from '../store/searchActions';
import { getListRequest, getTotalSearchResults } from '../store/selectors';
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
  const request = useSelector(getListRequest(FULL_SEARCH));
  const hasNextPage = useSelector(({ store }: StoreState) => Boolean(store.searchLinksNext));
  const totalResults = useSelector(getTotalSearchResults);
  const searchVersion = useSelector(getSearchVersion);
  // A total of 0 is a count too and reads "0 results"; only null means that there is none yet.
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

  // Repeats the search with the same text and correlation id. Trying again after an error asks for
  // the spinner, a changed filter does not.
  const searchAgain = (showSpinner: boolean) =>
    dispatch(search({ searchQuery, httpCorrelationId, showSpinner }));

  // The title is the searched text after an error, else the count once it is known ("1 result", "2
  // results"), else the searching text. At the last page `hasNextPage` is false, and
  // `fetchNextPage` dispatches nothing.
  return (
    <StoreCollection
      stores={stores}
      context="search"
      titleText={
        searchError
          ? searchQuery
          : hasCount
            ? `${totalResults} ${totalResults === 1 ? 'result' : 'results'}`
            : t('search.searching')
      }
      backText={t('search.search')}
      backAction={navigation.dismiss}
      isFetching={isFetchingSearch || Boolean(request?.isFetching && !request.isFurtherPage)}
      failure={
        searchError ? { message: searchError, onTryAgain: () => searchAgain(true) } : undefined
      }
      furtherPage={request?.isFurtherPage ? request : undefined}
      displayStoreListControls
      mapModalProps={{
        filters: [`/search?q=${encodeURIComponent(searchQuery)}`],
        nearbyCopy: `"${searchQuery}"`,
      }}
      fetchNextPage={() => hasNextPage && dispatch(searchStoresPaginate())}
      onFilterChange={() => searchAgain(false)}
      onOfferPress={(store) => handleOfferPress(navigation, store)}
    />
  );
}
