import type { PagingLinks } from './documents';
import { type Failure, noFailure } from './failures';
import type { ListRequests } from './listRequests';
import type { Keyed, StoreRecord } from './records';
import type { ShownAnswers } from './requestNumbers';

interface ListChoice {
  filters: readonly string[];
  sort: string;
}

export interface StoresState extends Failure {
  /** Every store received so far. */
  items: Keyed<StoreRecord>;

  // By category.
  fetchedIds: Keyed<readonly string[]>;
  links: Keyed<PagingLinks>;
  hasDoneFirstFetch: Keyed<ListChoice>;
  featuredCategoryStores: Keyed<Keyed<StoreRecord>>;

  recommendedStores: readonly StoreRecord[];
  searchResults: readonly StoreRecord[];
  searchAutocompleteResults: readonly StoreRecord[];
  searchResultsCount: number | null;
  searchLinksNext: string | null;
  /** Whose text `searchAutocompleteResults` answers. */
  suggestionsFor: string | null;
  shownAnswers: ShownAnswers;
  listRequests: ListRequests;

  // Of whichever list was asked for last; `listRequests` tells of each.
  isFetching: boolean;
  isFetchingFeatured: boolean;
  isFetchingRecommended: boolean;
  isFetchingSearch: boolean;
  isFetchingPagination: boolean;

  /** Shared by all categories and the full search. Each change makes a new list, and lists are told apart by that. */
  activeFilters: readonly string[];
  activeSort: string;
  selectedStoreTab: string;
}

declare global {
  interface StoreState {
    store: StoresState;
  }
}

export const initialState: StoresState = {
  items: {},
  fetchedIds: {},
  links: {},
  hasDoneFirstFetch: {},
  featuredCategoryStores: {},
  recommendedStores: [],
  searchResults: [],
  searchAutocompleteResults: [],
  searchResultsCount: null,
  searchLinksNext: null,
  suggestionsFor: null,
  shownAnswers: {},
  listRequests: {},
  isFetching: false,
  isFetchingFeatured: false,
  isFetchingRecommended: false,
  isFetchingSearch: false,
  isFetchingPagination: false,
  activeFilters: [],
  activeSort: 'relevance',
  selectedStoreTab: 'featuredStores',
  ...noFailure,
};
