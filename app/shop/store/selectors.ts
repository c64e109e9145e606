declare global {
  interface StoreState {
    store: { selectedStoreTab?: string };
    search: { searchQuery?: string };
  }
}

export const getSelectedStoreTab = ({ store }: StoreState) =>
  store.selectedStoreTab ?? 'featuredStores';
export const getSearchQuery = ({ search }: StoreState) => search.searchQuery ?? '';
