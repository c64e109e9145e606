export const address = {
  searching: 'Searching...',
  noMatchesFound: 'No matches found',
  searchInput: {
    placeholder: 'Start typing your address',
  },
  blueLink: {
    manual: 'Enter manually instead',
    search: 'Search for an address instead',
  },
  searchContainer: {
    errors: {
      search: 'Sorry, we couldn’t search for that address. Please try again.',
      fetch: 'Sorry, we couldn’t load that address. Please try again or pick another one.',
    },
  },
  validator: {
    description: 'Sorry we do not accept PO Box addresses',
  },
};
