import type { StoreRecord } from './store/records';

/** With these parameters `storeLocationsModal` shows one store's locations. */
export const locationsOfStore = ({ id, name }: StoreRecord) => ({
  filters: [`by_store[store_id]=${encodeURIComponent(id)}`],
  nearbyCopy: name,
});
