import { getHttpCorrelationId, getSearchQuery } from '../store/searchSelectors';
import { getTotalSearchResults } from '../store/selectors';
import { getSearchVersion } from './getSearchVersion';

/** Of a submitted search, and of a press on a suggested store. */
export const searchEventFields = (state: StoreState) => ({
  context: 'search',
  searchTerm: getSearchQuery(state),
  httpCorrelationId: getHttpCorrelationId(state),
  resultsCount: getTotalSearchResults(state),
  searchVersion: getSearchVersion(state),
});
