/**
 * Reads three fields of the search slice straight from the state.
 */
export const getSearchQuery = ({ search }: StoreState) => search.searchQuery;
export const getHttpCorrelationId = ({ search }: StoreState) => search.httpCorrelationId;
export const getRecentSearches = ({ search }: StoreState) => search.recentSearches;
