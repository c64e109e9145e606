export const locations = {
  storeLocationsList: {
    noStoresMatch:
      'No stores matching your search nearby. Try widening your search by zooming out the map.',
  },
  storeLocationCardRow: {
    payInStore: 'Pay in-store',
  },
  storeLocationsModal: {
    nearbyCopy: 'stores',
  },
  nearbySearch: {
    loading: 'Loading...',
    searchThisArea: 'Search this area',
  },
  reducer: {
    defaultError: "Sorry, we couldn't process your request",
  },
  inStore: {
    setupCard: {
      title: 'Need it today? Use the {{appName}} Card',
      subtitle: 'Add the digital Card to shop in stores.',
      button: 'Set up now',
    },
  },
};
