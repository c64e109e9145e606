import { shallowEqual } from 'react-redux';
import type { StoreLocation, StoreLocationRecord } from '../store/records';

/** What the map and the list share. */
export interface Selection {
  selectedStoreLocation?: StoreLocation;
  setSelectedStoreLocation: (location: StoreLocation) => void;
}

/** Field by field: each reply makes new records. */
export const isSelectedLocation = (store?: StoreLocationRecord, selected?: StoreLocation) =>
  selected !== undefined && shallowEqual(store?.location, selected);
