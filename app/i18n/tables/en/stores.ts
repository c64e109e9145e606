/**
 * Holds the English text for the store directory, its search grid with sorting and filters, and
 * the offer and map labels. In inStoreMap, the singular and plural nouns are separate entries that
 * fit the {{location}} slot: "locations" gives "in-store locations nearby". That sentence has no
 * slot for a number, so a count has to be shown outside it. Some keys differ from their wording,
 * as featuredStoresTab reads "All Stores".
 */
export const stores = {
  inStoreBadge: 'In-Store',
  commissionLabel: '{{appName}} may get a commission.',
  directory: {
    featuredStoresTab: 'All Stores',
    inStoreTab: 'In-Store',
  },
  grid: {
    topProducts: 'Top Products',
    stores: 'Stores',
    noResults: 'No results found.',
    sortPickerTitle: 'Sort by',
    sortRelevanceOptionLabel: 'Relevance',
    sortNewestOptionLabel: 'Newest',
    sortMostPopularOptionLabel: 'Most Popular',
    offerFilterTitle: 'Offers',
    instoreFilterTitle: 'In-Store',
    instoreMapButton: 'In-Store Map',
    filterResetButton: 'Reset',
  },
  detail: {
    back: 'Search',
    title: '1 Result',
  },
  offer: {
    visitSite: 'Visit site',
  },
  inStoreMap: {
    inStoreLocationNearby: 'in-store {{location}} nearby',
    location: 'location',
    locations: 'locations',
  },
  featuresStores: {
    getItNow: 'Get it now',
    learnMore: 'Learn more',
  },
  offerBadge: {
    default: 'See Offer',
  },
  products: {
    seeMore: 'See more at {{merchantName}}',
  },
};
